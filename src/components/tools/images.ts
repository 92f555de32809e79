/*
 * Gathers the tool artwork in one module: six drawings passed on from the default exports of their
 * own modules, and four entries of the `pictures` table. The `_IMAGE` endings keep `WATER_DROP`
 * and `STEP` apart from the table's pictures.
 */
import { pictures } from '@/assets/pictures';

/** The drawings and pictures of the tools, by what they stand for. */
export { default as PREGNANCY_DAY } from '@/components/illustrations/PregnancyDayToolIcon';
export { default as BABY_SIZE } from '@/components/illustrations/BabySizeToolIcon';
export { default as STEP } from '@/components/illustrations/StepToolIcon';
export { default as WATER_DROP } from '@/components/illustrations/WaterToolIcon';
export { default as BABY_BUMP } from '@/components/illustrations/CameraIcon';
export { default as OM } from '@/components/illustrations/OmChantToolIcon';

export const WATER_DROP_IMAGE = pictures.drop;
export const GLASS_IMAGE = pictures.glass;
export const STEP_IMAGE = pictures.step;
export const MAIN_LOGO = pictures.logo_pn;
