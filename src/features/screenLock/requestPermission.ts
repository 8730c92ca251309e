import { ios } from '@/lib/config';
import { permissions } from '@/services/permissions';

/** iOS asks before an app may use Face ID; whoever refused before still has the code of the device. */
export async function requestPermission() {
  if (!ios() || (await permissions.check('faceId')) !== 'denied') return true;
  return (await permissions.request('faceId')) === 'granted';
}
