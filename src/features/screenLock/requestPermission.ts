import { ios } from '@/lib/config';
import { biometrics } from '@/services/biometrics';
import { permissions } from '@/services/permissions';

/** iOS asks before an app may use Face ID; whoever refused before still has the code of the device. */
export async function requestPermission() {
  if (!ios()) return true;
  const status = await permissions.check('faceId');
  // The system asks when Face ID is first used: that had better be now.
  if (status === 'unavailable') return (await biometrics.authenticate()).success;
  return status !== 'denied' || (await permissions.request('faceId')) === 'granted';
}
