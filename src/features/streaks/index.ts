export { StreakModal } from './StreakModal';
export { TodayStreakIcon } from './TodayStreakIcon';
