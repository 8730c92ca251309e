export { CompleteQuizBanner } from './CompleteQuizBanner';
export { answerToIcon, areaToColor, satisfactionToIcon } from './looks';
export { PartnerQuizCard, type PartnerQuizCardProps } from './PartnerQuizCard';
