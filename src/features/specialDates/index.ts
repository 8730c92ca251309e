export { AddSpecialDate } from './AddSpecialDate';
export { AllSpecialDates } from './SpecialDates';
export { AddOtherBirthday, AddOtherSpecialDate, SetAnniversary } from './dateEditors';
export { FoldedCorner } from './FoldedCorner';
export { HappyAnniversaryCard } from './HappyAnniversaryCard';
export { TIME_UNITS, unitOf } from './timeUnits';
export { SpecialDatesEmptyCard, TimeTogetherCard, YourSpecialDates } from './usTabCards';
