/** "denied" may still be asked for, "blocked" only changes in the system's settings. */
export type PermissionStatus = 'granted' | 'blocked' | 'denied' | 'limited' | 'unavailable';

export type Permission = 'notifications' | 'faceId';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the prompt of the system where it may. */
  request(permission: Permission): Promise<PermissionStatus>;
  /** The app's own page in the settings of the system. */
  openSettings(): Promise<void>;
}
