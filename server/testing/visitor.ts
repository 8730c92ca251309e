import type { ProfileRecord } from '../../contract/profile';
import type { RefreshSessionRequest } from '../../contract/user';
import type { RunningService } from '../startService';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** A token like those of the accounts emulator, for tests that run without it. */
export const identityToken = (userId: string, claims: object = {}) => {
  const now = Math.floor(Date.now() / 1000);
  const payload = {
    iss: 'https://securetoken.google.com/demo-twained',
    aud: 'demo-twained',
    sub: userId,
    user_id: userId,
    iat: now,
    exp: now + 3600,
    ...claims,
  };
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(payload)}.`;
};

/** Under this token, the user's device fetches its pushes from the local service. */
export const pushTokenOf = (userId: string) => `local-push-${userId}`;

/** What the app sends about the user and their device whenever it starts. */
export const aSession = (userId: string): RefreshSessionRequest => ({
  device: {
    uniqueId: 'u',
    deviceId: 'd',
    appVersion: '1.0.0',
    osVersion: '1',
    pushToken: pushTokenOf(userId),
    platform: 'ios',
    countryCode: 'US',
    languageCode: 'en',
  },
  user: { userId, timezone: 'Europe/Berlin', timezoneOffset: -60 },
});

type Address = Pick<RunningService, 'apiUrl'>;

interface Reply<T> {
  status: number;
  data: T;
}

/** A user who calls the service as the app does. */
export function visitor(service: Address, userId: string, token = identityToken(userId)) {
  const call = async <T>(method: string, path: string, body?: unknown): Promise<Reply<T>> => {
    const answer = await fetch(`${service.apiUrl}${path}`, {
      method,
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await answer.text();
    return { status: answer.status, data: (text ? JSON.parse(text) : undefined) as T };
  };
  return {
    userId,
    token,
    call,
    profile: async () => (await call<ProfileRecord>('GET', '/profile')).data,
  };
}

/** A user who has just signed up, with a name and a pairing code. */
export async function member(service: Address, userId: string, name = userId, token?: string) {
  const one = visitor(service, userId, token);
  await one.call('POST', '/user/init', { ...aSession(userId), settings: {}, capabilities: {} });
  await one.call('POST', '/pairing/init', { name });
  const { pairingCode } = await one.profile();
  return { ...one, pairingCode };
}

let couples = 0;

/** Two linked users; `before` runs for each of them first. */
export async function couple(
  service: Address,
  { before }: { before?: (one: Awaited<ReturnType<typeof member>>) => Promise<void> } = {},
) {
  const number = (couples += 1);
  const ann = await member(service, `ann-${number}`, 'Ann');
  const ben = await member(service, `ben-${number}`, 'Ben');
  await before?.(ann);
  await before?.(ben);
  await ann.call('POST', '/pairing', { pairingCode: ben.pairingCode });
  return { ann, ben };
}
