// What the app needs from its start on, apart from the pages, which load when they are shown.
export { beforeSignOut, useResetApp, useSignOut } from './signOut/useSignOut';
export { useAuthStateMonitor } from './useAuthStateMonitor';
export { useRefreshUser } from './useRefreshUser';
export { UserInitializer, useUserRefresh } from './UserInitializer';
