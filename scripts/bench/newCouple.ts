import type { Addresses } from '../../e2e/addresses';
import { storedSession } from '../../e2e/storedSession';
import { signUp, type NewAccount } from '../../server/sampleAccounts';
import { member } from '../../server/testing/visitor';

async function enter(addresses: Addresses, name: string) {
  const email = `${name}-${Date.now()}-${Math.random()}@example.com`;
  const account = (await signUp(addresses.accounts, email)) as NewAccount;
  return { account, service: await member(addresses, account.localId, name, account.idToken) };
}

/** Two partners, Ann and Ben, and what the browser of Ann has stored. */
export async function newCouple(addresses: Addresses) {
  const [ann, ben] = [await enter(addresses, 'ann'), await enter(addresses, 'ben')];
  await ann.service.call('POST', '/pairing', { pairingCode: ben.service.pairingCode });
  return { ann, ben, stored: storedSession(ann.account, await ann.service.profile()) };
}
