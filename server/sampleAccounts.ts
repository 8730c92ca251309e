import type { RunningServices } from './startServices';
import { member } from './testing/visitor';

export const SAMPLE_PASSWORD = 'Together1';

export const SAMPLES = [
  { name: 'Ann', email: 'ann@example.com' },
  { name: 'Ben', email: 'ben@example.com' },
];

/** What the accounts answer, in so far as we need it. */
export interface NewAccount {
  localId: string;
  email: string;
  idToken: string;
  refreshToken: string;
}

/** Makes an account as the sign-up of the app does; gives nothing where the address has one. */
export async function signUp(accountsUrl: string, email: string) {
  const answer = await fetch(
    `${accountsUrl}/identitytoolkit.googleapis.com/v1/accounts:signUp?key=local`,
    {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email, password: SAMPLE_PASSWORD, returnSecureToken: true }),
    },
  );
  return answer.ok ? ((await answer.json()) as NewAccount) : undefined;
}

/** Two people who can sign in at once and have not found each other yet. */
export async function makeSampleAccounts(services: RunningServices) {
  for (const { name, email } of SAMPLES) {
    const account = await signUp(services.accounts.url, email);
    if (account) await member(services.service, account.localId, name, account.idToken);
  }
}
