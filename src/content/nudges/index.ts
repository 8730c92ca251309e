export { useNudge } from './useNudge';
