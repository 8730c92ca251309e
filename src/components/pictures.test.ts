import { Image } from 'expo-image';

import { logError } from '@/core/logging';

import { ImageSources, preloadAppImages, preloadImages, preloadOnboardingImages } from './pictures';

jest.mock('@/core/logging', () => ({ logError: jest.fn() }));
const prefetch = jest.spyOn(Image, 'prefetch');

beforeEach(() => jest.clearAllMocks());

test('asks for no picture without an address', async () => {
  await preloadImages([undefined, null, {}]);
  expect(prefetch).not.toHaveBeenCalled();
});

test.each([
  ['refuses', () => Promise.reject(new Error('offline'))],
  ['answers no', () => Promise.resolve(false)],
])('goes on after one line in the log when the cache %s', async (_case, answer) => {
  prefetch.mockImplementation(answer);
  await preloadAppImages();
  expect(logError).toHaveBeenCalledTimes(1);
  expect(logError).toHaveBeenCalledWith(expect.any(Error), 'error preloading images');
});

test('answers once the first onboarding picture is there, before the others are', async () => {
  prefetch.mockImplementation(uri =>
    uri === ImageSources.ONBOARDING_0.uri ? Promise.resolve(true) : new Promise(() => undefined),
  );
  await preloadOnboardingImages();
  expect(prefetch).toHaveBeenCalledTimes(8);
});
