import { type Directory, File } from 'expo-file-system';
import { Platform, type View } from 'react-native';
import Share from 'react-native-share';
import { captureRef } from 'react-native-view-shot';

jest.mock('expo-file-system', () => ({
  Directory: jest.fn((cache, name) => ({ uri: `${cache}/${name}`, create: jest.fn() })),
  File: Object.assign(
    jest.fn((uri: string) => ({
      uri,
      moveSync(folder: Directory) {
        this.uri = uri.replace(/.*(?=\/)/, folder.uri);
      },
    })),
    { downloadFileAsync: jest.fn() },
  ),
  Paths: { cache: 'file:///cache' },
}));
jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { shareSingle: jest.fn(async () => ({ success: true })) },
  Social: {},
}));
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

const { captureView, shareStory } =
  jest.requireActual<typeof import('./sharePicture')>('./sharePicture.native');

test('shares a story without its background if that can’t be loaded', async () => {
  const story = { sticker: 'file:///sticker.png', background: 'https://pictures.example/us.jpg' };
  jest.mocked(File.downloadFileAsync).mockRejectedValueOnce(new Error('offline'));
  await shareStory(story);
  jest.mocked(File.downloadFileAsync).mockResolvedValueOnce({ uri: 'file:///us.jpg' } as File);
  await shareStory(story);
  const backgrounds = jest
    .mocked(Share.shareSingle)
    .mock.calls.map(([options]) => 'backgroundImage' in options && options.backgroundImage);
  expect(backgrounds).toEqual([undefined, 'file:///us.jpg']);
});

test.each([
  ['android', { width: 900, height: 300 }, 'file:///cache/stories/view.png'],
  ['ios', { width: 450, height: 150 }, 'file:///elsewhere/view.png'],
] as const)('captures a view at three times its size on %s', async (os, size, path) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.mocked(captureRef).mockResolvedValue('file:///elsewhere/view.png');
  const measure = (report: (...frame: number[]) => void) => report(0, 0, 300, 100);
  expect(await captureView({ measure } as unknown as View)).toBe(path);
  expect(captureRef).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining(size));
  jest.replaceProperty(Platform, 'OS', 'ios');
});
