export { TextInputWithShadow as TextInputRound } from './TextInputWithShadow';
