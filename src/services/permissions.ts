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

/** The answers of the system, under the names that analytics know. */
export type TrackingConsent =
  'Unavailable' | 'NotAsked' | 'Restricted' | 'Denied' | 'Authorized' | 'Unknown';

/** Whether the user lets the app follow them into other apps, which only some systems ask. */
export interface TrackingConsentService {
  getStatus(): Promise<TrackingConsent>;
  /** Shows the prompt of the system; true when the user allowed it. */
  ask(): Promise<boolean>;
}

/** A browser has no such question. */
export const trackingConsent: TrackingConsentService = {
  getStatus: async () => 'Unavailable',
  ask: async () => false,
};
