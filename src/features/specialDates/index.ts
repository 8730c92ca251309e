export { AddSpecialDate } from './AddSpecialDate';
export { AllSpecialDates } from './SpecialDates';
export { AddOtherBirthday, AddOtherSpecialDate, SetAnniversary } from './dateEditors';
export { FoldedCorner, HappyAnniversaryCard } from './HappyAnniversaryCard';
export {
  SpecialDatesEmptyCard,
  TIME_UNITS,
  TimeTogetherCard,
  unitOf,
  YourSpecialDates,
} from './usTabCards';
