import { controls, recording } from '../recording';
import { getPlainStore } from '../storage';
import type { Permission, Permissions, PermissionStatus } from './permissions';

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

export const localPermissions: Permissions = recording('permissions', {
  check,
  async request(permission) {
    if ((await check(permission)) === 'denied') {
      setStatus(permission, answers[permission] ?? 'granted');
    }
    return check(permission);
  },
  async openSettings() {},
});
