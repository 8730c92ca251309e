import type { ProfileRecord } from '../../contract/profile';
import type { RunningService } from '../startService';
import { identityToken } from './identityToken';
import { aSession } from './session';

type Address = Pick<RunningService, 'apiUrl'>;

interface Reply<T> {
  status: number;
  data: T;
}

/** Somebody who calls the service as the app does. */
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

/** Somebody who has just signed up, with a name and a pairing code. */
export async function member(service: Address, userId: string, name = userId, token?: string) {
  const one = visitor(service, userId, token);
  await one.call('POST', '/user/init', { ...aSession(userId), settings: {}, capabilities: {} });
  await one.call('POST', '/pairing/init', { name });
  const { pairingCode } = await one.profile();
  return { ...one, pairingCode };
}

let couples = 0;

/** Two members who are linked; what each does before that comes first. */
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
