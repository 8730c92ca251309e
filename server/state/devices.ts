import type { Person } from './Person';

export interface Push {
  title: string;
  body: string;
  additionalData: object;
}

/** The pushes that a device hasn't fetched yet. */
export interface Device {
  userId: string;
  pushes: Push[];
}

interface Devices {
  devices: Record<string, Device>;
}

const MAX_WAITING = 20;

/** Only local builds have such tokens. They fetch their pushes here; real devices don't. */
const isLocal = (token: string) => token.startsWith('local-push-');

/** From now on the device gets only this person's pushes. */
export function registerDevice({ devices }: Devices, { profile }: Person, token: string) {
  if (isLocal(token) && devices[token]?.userId !== profile.userId)
    devices[token] = { userId: profile.userId, pushes: [] };
}

export function unregisterDevice({ devices }: Devices, { profile, device }: Person) {
  const token = device?.pushToken ?? '';
  if (devices[token]?.userId === profile.userId) delete devices[token];
}

/** The person's latest device gets it, at once or when the app is next open. */
export function pushTo({ devices }: Devices, { profile, device }: Person, push: Push) {
  const target = devices[device?.pushToken ?? ''];
  if (target?.userId === profile.userId)
    target.pushes = [...target.pushes, push].slice(-MAX_WAITING);
}
