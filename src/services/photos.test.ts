import { ImageManipulator } from 'expo-image-manipulator';
import { getPendingResultAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

import { photos } from './photos';

jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: {},
}));
jest.mock('expo-image-picker');

/** How many decoded photos are in memory, now and at most. */
const memory = { now: 0, most: 0 };

beforeEach(() =>
  jest.mocked(ImageManipulator.manipulate).mockImplementation(
    source =>
      ({
        async renderAsync() {
          memory.now += 1;
          memory.most = Math.max(memory.most, memory.now);
          return {
            saveAsync: async () => ({ uri: `${source} drawn`, width: 1, height: 1 }),
            release: () => (memory.now -= 1),
          };
        },
        release: () => undefined,
      }) as never,
  ),
);

const assets = ['a', 'b', 'c'].map(uri => ({ uri, width: 1, height: 1 }));
const uris = async (chosen: Promise<{ uri: string }[]>) => (await chosen).map(({ uri }) => uri);

test('keeps only one decoded photo in memory', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  const chosen = await photos.pickMany('library', 'message');
  expect(await uris(Promise.all(chosen.map(photos.take)))).toEqual([
    'a drawn',
    'b drawn',
    'c drawn',
  ]);
  expect(memory).toEqual({ now: 0, most: 1 });
});

test('returns once what the user chose while Android stopped the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(getPendingResultAsync).mockResolvedValue({ canceled: false, assets });
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise(() => undefined));
  expect(await photos.getInterrupted('message')).toEqual([]);
  void photos.pickMany('library', 'message');
  expect(await photos.getInterrupted('profile')).toEqual([]);
  expect(await uris(photos.getInterrupted('message'))).toHaveLength(3);
  expect(await photos.getInterrupted('message')).toEqual([]);
  void photos.pick('library', 'profile');
  expect(await photos.getInterrupted('profile')).not.toEqual([]);
  jest.replaceProperty(Platform, 'OS', 'ios');
});
