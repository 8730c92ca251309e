// Only what the app needs from the start. The pages are loaded when they are shown.
export { beforeSignOut, useResetApp, useSignOut } from './useSignOut';
export { useAuthStateMonitor } from './useAuthStateMonitor';
export {
  useFollowCouple,
  useRefreshUser,
  UserInitializer,
  useUserRefresh,
} from './UserInitializer';
