export { appReview } from './appReview';
