// What the app needs from its start on, apart from the pages, which load when they are shown.
export { beforeSignOut, useResetApp, useSignOut } from './useSignOut';
export { useAuthStateMonitor } from './useAuthStateMonitor';
export { useRefreshUser, UserInitializer, useUserRefresh } from './UserInitializer';
