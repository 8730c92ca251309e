export { AddSpecialDate } from './AddSpecialDate';
export { AllSpecialDates } from './AllSpecialDates';
export { AddOtherBirthday, AddOtherSpecialDate } from './dateEditors';
export { FoldedCorner } from './FoldedCorner';
export { HappyAnniversaryCard } from './HappyAnniversaryCard';
export { SetAnniversary } from './SetAnniversary';
export {
  SpecialDatesEmptyCard,
  TIME_UNITS,
  TimeTogetherCard,
  unitOf,
  YourSpecialDates,
} from './usTabCards';
