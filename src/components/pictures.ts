import { PICTURES } from '@/lib/config';
import type index from '@assets/remote/index.json';

import type { RemoteImageSource } from './images/Image';

type ObjectName = keyof typeof index;

export const inBucket = (object: string) => `${PICTURES.BUCKET}/${object}.webp`;

const emoji = (name: string): RemoteImageSource => ({
  uri: inBucket(`emoji/${name}`),
  priority: 'low',
});

/** A resized version of a stored picture. The resizing service checks the signature of each address. */
function resized(
  object: ObjectName,
  signature: string,
  { width, format = 'webp' }: { width?: number; format?: 'webp' | null } = {},
): RemoteImageSource {
  const query = [width && `w=${width}`, format && `fm=${format}`, `s=${signature}`];
  return {
    uri: `${PICTURES.CDN}/${encodeURIComponent(inBucket(object))}?${query.filter(Boolean).join('&')}`,
  };
}

const page = (object: Parameters<typeof resized>[0], signature: string) =>
  resized(object, signature, { width: 750 });

/** Pictures too large to ship with the app. Each signature belongs to its address. */
export const ImageSources = {
  AVATAR_1: page('onboarding/avatar-1', '5ac32ef1ce727f77cc9d912184558631'),
  AVATAR_2: page('onboarding/avatar-2', 'cc5979854ea7342af58cd3ed9b3ed1d8'),
  ONBOARDING_0: page('onboarding/welcome', '2a159cd9b54a411ca6fdf3e94482257f'),
  ONBOARDING_1: page('onboarding/conversation', 'eca43c540f34eefea89ddf7d3a19afcf'),
  ONBOARDING_2: page('onboarding/care', 'dca021f91cd9a9ee97e45aa4002bb6e8'),
  ONBOARDING_3: page('onboarding/minutes', 'a3c986f8948ac4c139e100d511a4567e'),
  ONBOARDING_4: page('onboarding/notification', '2413714198227f660acae920c89d6149'),
  MARKETING_CONSENT: resized('onboarding/newsletter', '5108da606ecaf4965000538610676b67'),
  PAIRING_WELCOME: page('pairing/welcome', '520f0d75f32ad777eeb6049f3ce66fb0'),
  PAIRING_CODE: page('pairing/code', '96288230449c0ecfe569f25019c722f5'),
  PAIRING_INVITE: page('pairing/invite', '7facdece5a4bade99e31fb74498878b3'),
  UNSUPPORTED: page('modals/update', '5edf077ccbb0d20a90c3f74d4ee4d361'),
  NOTIFICATION_ASSET: resized('onboarding/answer-waits', 'ab32d2e20b2f75dc6768889bbd12b24d', {
    width: 300,
    format: null,
  }),
  crying: emoji('crying'),
  heart: emoji('heart'),
  scale: emoji('scale'),
  trophy: emoji('trophy'),
} satisfies Record<string, RemoteImageSource>;

export const SharingImageSources = {
  CONFETTI: page('sharing/confetti', '980b4e172cdda770980bd79db138e051'),
} satisfies Record<string, RemoteImageSource>;
