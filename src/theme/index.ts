export { AppColors } from './colors';
export { AppFonts, facesOf, type Faces } from './fonts';
export * from './scale';
