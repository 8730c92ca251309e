import type { ServerResponse } from 'node:http';

import type { PictureStore } from './pictureStore';
import { readRemotePicture, resize } from './remotePictures';

type Reader = (
  rest: string,
  query: URLSearchParams,
  photos: PictureStore,
) => Promise<Buffer | undefined> | Buffer | undefined;

const lastPartAfter = (text: string, separator: string) => text.split(separator).at(-1) ?? '';

/**
 * Pictures have no identity token to show. The bucket holds the app's remote pictures; the resizing
 * service takes the whole percent-encoded address of one of them, and its width as `w`.
 */
const READERS: Record<string, Reader> = {
  photos: (name, _query, photos) => photos.read(name),
  bucket: name => readRemotePicture(name),
  resized: async (address, query) => {
    const picture = readRemotePicture(lastPartAfter(decodeURIComponent(address), '/bucket/'));
    return picture && resize(picture, query.get('w'));
  },
};

const typeOf = (path: string) => (path.endsWith('.jpg') ? 'image/jpeg' : 'image/webp');

/** Whether the path is a picture's; then the answer is on its way. */
export function servePicture(
  photos: PictureStore,
  { path, query }: { path: string; query: URLSearchParams },
  response: ServerResponse,
): boolean {
  const [, place = '', rest = ''] = /^\/(\w+)\/(.+)$/.exec(path) ?? [];
  const read = Object.hasOwn(READERS, place) ? READERS[place] : undefined;
  if (!read) return false;
  void (async () => {
    const picture = await Promise.resolve(read(rest, query, photos)).catch(() => undefined);
    if (picture)
      response.writeHead(200, {
        'content-type': typeOf(path),
        'cache-control': 'max-age=3600',
      });
    else response.writeHead(404);
    response.end(picture);
  })();
  return true;
}
