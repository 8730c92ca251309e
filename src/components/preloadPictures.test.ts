import { Image } from 'expo-image';

import { logError } from '@/core/logging';

import { ImageSources } from './pictures';
import { preloadAppImages, preloadImages, preloadOnboardingImages } from './preloadPictures';

jest.mock('@/core/logging', () => ({ logError: jest.fn() }));
const prefetch = jest.spyOn(Image, 'prefetch');

beforeEach(() => jest.clearAllMocks());

test('ignores pictures without an address', async () => {
  await preloadImages([undefined, null, {}]);
  expect(prefetch).not.toHaveBeenCalled();
});

test.each([
  ['refuses', () => Promise.reject(new Error('offline'))],
  ['answers no', () => Promise.resolve(false)],
])('logs one error if the cache %s', async (_case, answer) => {
  prefetch.mockImplementation(answer);
  await preloadAppImages();
  expect(logError).toHaveBeenCalledTimes(1);
  expect(logError).toHaveBeenCalledWith(expect.any(Error), 'error preloading images');
});

test('resolves when the first onboarding picture has loaded', async () => {
  prefetch.mockImplementation(uri =>
    uri === ImageSources.ONBOARDING_0.uri ? Promise.resolve(true) : new Promise(() => undefined),
  );
  await preloadOnboardingImages();
  expect(prefetch).toHaveBeenCalledTimes(8);
});
