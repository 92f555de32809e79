import { pictures } from '@/assets/pictures';

/** The drawings and pictures of the tools, by what they stand for. */
export { default as PREGNANCY_DAY } from './icons/PregnancyDayToolIcon';
export { default as BABY_SIZE } from './icons/BabySizeToolIcon';
export { default as STEP } from './icons/StepToolIcon';
export { default as WATER_DROP } from './icons/WaterToolIcon';
export { default as BABY_BUMP } from './icons/CameraIcon';
export { default as OM } from './icons/OmChantToolIcon';

export const WATER_DROP_IMAGE = pictures.drop;
export const GLASS_IMAGE = pictures.glass;
export const STEP_IMAGE = pictures.step;
export const MAIN_LOGO = pictures.logo_pn;
