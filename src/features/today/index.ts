export { TodayTab } from './TodayTab';
