import { buildSettings } from './buildSettings';
import { android, dev } from './platform';

/** A development build that talks to the services on this machine. */
export const usesLocalServices = dev() && buildSettings.USE_LOCAL === 'true';

/** The Android emulator reaches the machine it runs on under an address of its own. */
export const localHost = () => `http://${android() ? '10.0.2.2' : '127.0.0.1'}`;

/**
 * Developers and tests may steer the stand-ins for outside services, and open links as if from
 * outside. A build for users is never given this.
 */
export const isSteerable = dev() || buildSettings.IS_STEERABLE === 'true';
