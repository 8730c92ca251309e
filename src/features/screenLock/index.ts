export { ScreenLock } from './ScreenLock';
export { ScreenLockLayer } from './ScreenLockLayer';
