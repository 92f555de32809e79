export { AppColors } from './colors';
export { AppFonts, facesOf, type Faces } from './fonts';
export { lifted } from './lifted';
export * from './scale';
