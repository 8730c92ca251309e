import { devicePermissions } from './devicePermissions';
import type { Permissions } from './permissions';

export type { Permission, Permissions, PermissionStatus } from './permissions';

export const permissions: Permissions = devicePermissions;
