export { useGetToday } from './useGetToday';
