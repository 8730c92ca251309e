import { newMember } from '../newMember';
import { storedSession } from '../storedSession';

/** Two linked partners. `storeAnn` returns what a phone has stored on which Ann has signed in, and nothing more. */
export async function newCouple() {
  const [ann, ben] = await Promise.all([newMember('Ann'), newMember('Ben')]);
  await ann.service.call('POST', '/pairing', { pairingCode: ben.service.pairingCode });

  async function storeAnn() {
    const stored = new Map<string, Map<string, string>>();
    for (const { name, value } of storedSession(ann.account, await ann.service.profile())) {
      const [key = '', store = 'twained-identity-storage'] = name.split('/').reverse();
      stored.set(store, new Map(stored.get(store)).set(key, value));
    }
    return stored;
  }
  return { partners: [ann.service, ben.service], storeAnn };
}
