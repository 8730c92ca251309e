import { UserApi } from '@/core/api';
import { isRefused, type ApiResult } from '@/core/requests';
import { getItem, ItemKeys, setItem } from '@/core/settings';
import type { ProfileRecord } from '@contract/profile';

type Answers = Partial<Pick<ProfileRecord, 'attribution' | 'topics' | 'name'>>;

/** Answers of the onboarding that the service doesn't have yet. `consent` allows marketing e-mails. */
type Unsent = Answers & { consent?: true };

const KEY = ItemKeys.unsentAnswers;
const read = () => getItem<Unsent>(KEY) ?? {};

const forget = (name: string) =>
  setItem(KEY, Object.fromEntries(Object.entries(read()).filter(([other]) => other !== name)));

/** The unsent answers that belong to the profile. A refresh of the profile must not overwrite them. */
export function unsentAnswers(): Answers {
  const { consent: _, ...answers } = read();
  return answers;
}

/** Call it when a newer value of these fields was sent in another way. */
export const forgetUnsent = (fields: string[]) =>
  fields.filter(field => field in read()).forEach(forget);

/**
 * Resolves to whether the service refused an answer. Then the profile has to be fetched again. Answers that fail for
 * another reason are kept, and don't hold up the others.
 */
async function sendAll(update: (answer: Answers) => Promise<ApiResult>) {
  let wasRefused = false;
  const failed = new Set<string>();
  for (;;) {
    const next = Object.entries(read()).find(([name]) => !failed.has(name));
    if (!next) return wasRefused;
    const [name, value] = next;
    const result = await (name === 'consent' ? UserApi.consent(true) : update({ [name]: value }));
    if (result.error && !isRefused(result)) {
      failed.add(name);
      continue;
    }
    if (result.error) wasRefused = true;
    // Keep it if the user has changed the answer during the request.
    if (JSON.stringify(read()[name as keyof Unsent]) === JSON.stringify(value)) forget(name);
  }
}

let sending: Promise<boolean> | undefined;

export const sendUnsentAnswers = (...update: Parameters<typeof sendAll>) =>
  (sending ??= sendAll(...update).finally(() => {
    sending = undefined;
  }));

/** Stores answers on the device until the service has them. */
export const keepUnsent = (answers: Unsent) => setItem(KEY, { ...read(), ...answers });
