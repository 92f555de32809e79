// Only ever imported on demand, so that the large numbering plans don't come with the side menu.
export { isValidPhone } from '@/domain/phone';
