// A browser asks nothing of what the app needs to ask.
export { localPermissions as devicePermissions } from './localPermissions';
