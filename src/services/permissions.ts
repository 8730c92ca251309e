import { controls, recording } from './recording';
import { getPlainStore } from './storage';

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

const keyOf = (permission: Permission) => `permissions.${permission}`;

/** Kept over restarts, as a device keeps them. */
const setStatus = (permission: Permission, status: PermissionStatus) =>
  getPlainStore().set(keyOf(permission), status);

const check = async (permission: Permission) =>
  (getPlainStore().getString(keyOf(permission)) ?? 'denied') as PermissionStatus;

const answers: Partial<Record<Permission, PermissionStatus>> = {};

export const permissionControls = controls('permissions', {
  /** What the user answers when asked; they allow everything otherwise. */
  answer(permission: Permission, status: PermissionStatus) {
    answers[permission] = status;
  },
  /** The user changes it in the settings of the system. */
  set: setStatus,
});

export const permissions: Permissions = recording('permissions', {
  check,
  async request(permission) {
    if ((await check(permission)) === 'denied') {
      setStatus(permission, answers[permission] ?? 'granted');
    }
    return check(permission);
  },
  async openSettings() {},
});
