import { memo } from 'react';

import scene from '@assets/registration/intimacy.json';

import { RegistrationScene } from './RegistrationScene';

export const IntimacyAsset = memo(function IntimacyAsset() {
  return <RegistrationScene name="intimacy" scene={scene} />;
});
