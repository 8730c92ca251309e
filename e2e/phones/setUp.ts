import { join } from 'node:path';

import { buildPhoneScripts, PHONE_SCRIPTS } from '../../scripts/builds';
import { readAddresses, shareAddresses } from '../addresses';
import { ensureBuilt } from '../ensureBuilt';
import { startTestServices } from '../startApp';
import { closeAtEnd } from '../tearDown';

/** Provides the scripts for phones and one set of services for all tests. */
export default async function setUp() {
  await ensureBuilt(join(PHONE_SCRIPTS, 'metadata.json'), buildPhoneScripts);
  // If flows in browsers run, too, their services do for both.
  if (readAddresses().apiUrl) return;
  const { close, ...addresses } = await startTestServices();
  shareAddresses({ ...addresses, app: '' });
  closeAtEnd(close);
}
