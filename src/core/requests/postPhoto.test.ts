import { restService } from '@tests/restService';

import { post, postPhoto } from '.';

jest.mock('./photoPart', () => jest.requireActual<object>('./photoPart.web'));
const { photoPart } = jest.requireActual<typeof import('./photoPart')>('./photoPart');

const { signIn } = restService();

const PICTURE =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('uploads a photo as a file, and fails without a request if the photo is gone', async () => {
  const ann = await signIn('ann');
  const upload = (uri: string) =>
    postPhoto<object>('/userImages/profile', 'profileImage', uri, 'me.png', 'image/png');
  const { data } = await upload(PICTURE);
  expect(data).toEqual({ url: expect.stringMatching(/^http/), blurHash: expect.any(String) });
  expect((await ann.profile()).userImg).toEqual(data);
  expect(await upload('blob:gone')).toEqual({ error: expect.any(String), notFound: false });
});

test('a photo may take longer than other requests', async () => {
  jest.useFakeTimers();
  const fetching = jest.spyOn(globalThis, 'fetch').mockImplementation((_, { signal } = {}) =>
    // Only the photo's own file is read without a signal.
    signal
      ? new Promise((_resolve, reject) => signal.addEventListener('abort', reject))
      : Promise.resolve(new Response('photo')),
  );
  const ended: string[] = [];
  void post('/questions', {}).then(() => ended.push('answer'));
  const file = ['/photos/me.png', 'me.png', 'image/png'] as const;
  void postPhoto('/userImages/couple', 'coupleImage', ...file).then(() => ended.push('photo'));
  await jest.advanceTimersByTimeAsync(50_000);
  expect(ended).toEqual(['answer']);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(ended).toEqual(['answer', 'photo']);
  fetching.mockRestore();
  jest.useRealTimers();
});

test.each([
  ['/photos/me.png', 'file:///photos/me.png'],
  ['file:///photos/me.png', 'file:///photos/me.png'],
])('on phones %s is read from %s', async (given, uri) => {
  expect(await photoPart(given, 'me.png', 'image/png')).toEqual({
    uri,
    name: 'me.png',
    type: 'image/png',
  });
});
