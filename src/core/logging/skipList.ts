import { STREAM } from '@/lib/config';

const chatAddress = STREAM.BASE_URL;

/** Noise that the chat client and its offline store make while they are starting or offline. */
const fragments = [
  'Both secret and user tokens are not set',
  ...(chatAddress ? [`${chatAddress}/sync`, `${chatAddress}/hi`] : []),
  'SQL execution error: no such table: userSyncStatus',
  'timeout of 9876ms exceeded',
  'initial WS connection could not be established',
];

export const isKnownNoise = (text: string | undefined): boolean =>
  text !== undefined && fragments.some(fragment => text.includes(fragment));
