import { newAddress } from '@tests/accounts';

import { signUp, type NewAccount } from '../server/sampleAccounts';
import { member } from '../server/testing/visitor';
import { readAddresses } from './addresses';

/** Each flow has its own users, so that all flows can run in parallel. */
export async function newMember(name: string) {
  const email = newAddress(name);
  const account = (await signUp(readAddresses().accounts, email)) as NewAccount;
  const service = await member(readAddresses(), account.localId, name, account.idToken);
  return { email, account, service };
}
