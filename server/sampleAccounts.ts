import type { RunningServices } from './startServices';
import { member } from './testing/visitor';

export const SAMPLE_PASSWORD = 'Together1';

export const SAMPLES = [
  { name: 'Ann', email: 'ann@example.com' },
  { name: 'Ben', email: 'ben@example.com' },
];

/** The fields of the accounts' answer that we need. */
export interface NewAccount {
  localId: string;
  email: string;
  idToken: string;
  refreshToken: string;
}

/** Creates an account as the app's sign-up does; undefined where the address has one. */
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

/** Creates two users who can sign in and aren't linked yet. */
export async function makeSampleAccounts(services: RunningServices) {
  for (const { name, email } of SAMPLES) {
    const account = await signUp(services.accounts.url, email);
    if (account) await member(services.service, account.localId, name, account.idToken);
  }
}
