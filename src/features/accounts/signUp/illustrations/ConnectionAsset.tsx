import { memo } from 'react';

import scene from '@assets/registration/connection.json';

import { RegistrationScene } from './RegistrationScene';

export const ConnectionAsset = memo(function ConnectionAsset() {
  return <RegistrationScene name="connection" scene={scene} />;
});
