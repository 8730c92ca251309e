import { Image } from 'expo-image';

import { logError } from '@/core/logging';

import type { RemoteImageSource } from './images/Image';
import { ImageSources, SharingImageSources } from './pictures';

async function fetchAhead(uri: string) {
  if (!(await Image.prefetch(uri))) throw new Error(`Could not fetch ${uri}`);
}

/** Fills the picture cache. A failure is only logged, since the screen fetches the picture again. */
export async function preloadImages(
  sources: readonly (RemoteImageSource | null | undefined)[],
): Promise<void> {
  const addresses = sources.flatMap(source => source?.uri || []);
  try {
    await Promise.all(addresses.map(fetchAhead));
  } catch (error) {
    logError(error, 'error preloading images');
  }
}

/** Resolves when the first page's picture is there. The others load in the background, in the order of the pages. */
export async function preloadOnboardingImages(): Promise<void> {
  await preloadImages([ImageSources.ONBOARDING_0]);
  void preloadImages([
    ImageSources.MARKETING_CONSENT,
    ImageSources.ONBOARDING_1,
    ImageSources.ONBOARDING_2,
    ImageSources.ONBOARDING_3,
    ImageSources.ONBOARDING_4,
    ImageSources.AVATAR_1,
    ImageSources.AVATAR_2,
  ]);
}

export const preloadAppImages = (): Promise<void> =>
  preloadImages([
    ImageSources.PAIRING_WELCOME,
    ImageSources.PAIRING_CODE,
    ImageSources.MARKETING_CONSENT,
    ...Object.values(SharingImageSources),
  ]);
