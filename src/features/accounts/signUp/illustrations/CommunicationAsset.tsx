import { memo } from 'react';

import scene from '@assets/registration/communication.json';

import { RegistrationScene } from './RegistrationScene';

export const CommunicationAsset = memo(function CommunicationAsset() {
  return <RegistrationScene name="communication" scene={scene} />;
});
