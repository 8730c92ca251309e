import { isSteerable } from '@/lib/config';

import { controls, recording } from './recording';
import { getPlainStore } from './storage';

/** After "denied" the app can ask again. "blocked" can only be changed in the system's settings. */
export type PermissionStatus = 'granted' | 'blocked' | 'denied' | 'limited' | 'unavailable';

export type Permission = 'notifications' | 'faceId';

export interface Permissions {
  /** Whether notifications can reach this device at all. */
  canNotify(): boolean;
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's prompt if that is possible. */
  request(permission: Permission): Promise<PermissionStatus>;
  /** The app's own page in the settings of the system. */
  openSettings(): Promise<void>;
}

const keyOf = (permission: Permission) => `permissions.${permission}`;

/** Stored, since a device also remembers permissions. */
const setStatus = (permission: Permission, status: PermissionStatus) =>
  getPlainStore().set(keyOf(permission), status);

const check = async (permission: Permission) =>
  isSteerable
    ? ((getPlainStore().getString(keyOf(permission)) ?? 'denied') as PermissionStatus)
    : 'unavailable';

const answers: Partial<Record<Permission, PermissionStatus>> = {};

export const permissionControls = controls('permissions', {
  /** Sets the user's answer to the next prompts. By default everything is allowed. */
  answer(permission: Permission, status: PermissionStatus) {
    answers[permission] = status;
  },
  /** Simulates a change in the system's settings. */
  set: setStatus,
});

/** Browsers get no pushes. While developing, the local service delivers them. */
export const permissions: Permissions = recording('permissions', {
  canNotify: () => isSteerable,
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

/** The user's permission to be tracked across apps. Only some systems ask for it. */
export interface TrackingConsentService {
  getStatus(): Promise<TrackingConsent>;
  /** Shows the prompt of the system; true when the user allowed it. */
  ask(): Promise<boolean>;
}

/** Browsers have no such permission. */
export const trackingConsent: TrackingConsentService = {
  getStatus: async () => 'Unavailable',
  ask: async () => false,
};
