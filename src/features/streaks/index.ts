export { StreakCalendar } from './calendar/StreakCalendar';
export { StreakModal } from './StreakModal';
export { TodayStreakIcon } from './TodayStreakIcon';
