// What the app needs from its start on, apart from the pages, which load when they are shown.
export { beforeSignOut } from './signOut/signOutSteps';
export { useAuthStateMonitor } from './useAuthStateMonitor';
export { useRefreshUser } from './useRefreshUser';
export { useResetApp } from './signOut/useResetApp';
export { UserInitializer } from './UserInitializer';
export { useSignOut } from './signOut/useSignOut';
export { useUserRefresh } from './useUserRefresh';
