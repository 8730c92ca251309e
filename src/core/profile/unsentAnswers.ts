import { ProfileApi, UserApi } from '@/core/api';
import type { ApiResult } from '@/core/requests';
import { getItem, ItemKeys, setItem } from '@/core/settings';
import type { ProfileRecord } from '@contract/profile';

type Answers = Partial<Pick<ProfileRecord, 'attribution' | 'topics'>>;

/** Answers of the onboarding that the service doesn't know yet; `consent`: marketing may write. */
type Unsent = Answers & { consent?: true };

const KEY = ItemKeys.unsentAnswers;
const read = () => getItem<Unsent>(KEY) ?? {};

const forget = (name: string) =>
  setItem(KEY, Object.fromEntries(Object.entries(read()).filter(([other]) => other !== name)));

/** What no refresh of the profile may overwrite. */
export function unsentAnswers(): Answers {
  const { consent: _, ...answers } = read();
  return answers;
}

/** A newer value of these fields has reached the service in another way. */
export const forgetUnsent = (fields: string[]) =>
  fields.filter(field => field in read()).forEach(forget);

/** Without a session, or under too many requests, it says nothing about the answer. */
const isRefused = ({ status = 0 }: ApiResult) =>
  status >= 400 && status < 500 && ![401, 408, 429].includes(status);

const send = ([name, value]: [string, unknown]) =>
  name === 'consent' ? UserApi.consent(true) : ProfileApi.update({ [name]: value });

/** True when the service has refused one of them: then the profile has to be read again. */
async function sendAll(onTaken: () => void) {
  let wasRefused = false;
  for (;;) {
    const [next] = Object.entries(read());
    if (!next) return wasRefused;
    const result = await send(next);
    if (result.error && !isRefused(result)) return wasRefused;
    if (result.error) wasRefused = true;
    else onTaken();
    // Unless the user has changed it meanwhile.
    const [name, value] = next;
    if (JSON.stringify(read()[name as keyof Unsent]) === JSON.stringify(value)) forget(name);
  }
}

let sending: Promise<boolean> | undefined;

/** `onTaken` is called for each that has arrived. */
export const sendUnsentAnswers = (onTaken: () => void) =>
  (sending ??= sendAll(onTaken).finally(() => {
    sending = undefined;
  }));

/** Remembers answers until the service has them, over restarts too. */
export const keepUnsent = (answers: Unsent) => setItem(KEY, { ...read(), ...answers });
