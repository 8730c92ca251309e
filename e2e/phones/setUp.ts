import { join } from 'node:path';

import { buildPhoneScripts, PHONE_SCRIPTS } from '../../scripts/builds';
import { shareAddresses } from '../addresses';
import { ensureBuilt } from '../ensureBuilt';
import { startTestServices } from '../startApp';

/** Provides the scripts for phones and one set of services for all tests. */
export default async function setUp() {
  await ensureBuilt(join(PHONE_SCRIPTS, 'metadata.json'), buildPhoneScripts);
  const { close, ...addresses } = await startTestServices();
  shareAddresses({ ...addresses, app: '' });
  Object.assign(globalThis, { endFlows: close });
}
