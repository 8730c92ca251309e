import { existsSync, readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import sharp from 'sharp';

import type { ContentImage } from '../../contract/contentShared';
import type { Call } from '../http/Call';
import type { PictureStore } from './pictureStore';

const PREVIEW_WIDTH = 300;

/** A picture in the bucket and its smaller rendition. `name` has no extension. */
export function contentImage({ origin }: Pick<Call, 'origin'>, name: string): ContentImage {
  const url = `${origin}/bucket/${name}.webp`;
  const preview = `${origin}/resized/${encodeURIComponent(url)}?w=${PREVIEW_WIDTH}&fm=webp`;
  return { url, preview };
}

const FOLDER = join(__dirname, '../../assets/remote');
const MAX_WIDTH = 2000;

/** A picture of the bucket, as "folder/name.webp". */
function readRemotePicture(name: string): Buffer | undefined {
  const path = join(FOLDER, name);
  return /^([\w-]+\/)*[\w-]+\.webp$/.test(name) && existsSync(path)
    ? readFileSync(path)
    : undefined;
}

/** As the resizing service does it: `w` is the width, never above the stored one, `blur` a radius. */
function rendition(picture: Buffer, query: URLSearchParams): Promise<Buffer> {
  const width = Math.min(Number(query.get('w')) || MAX_WIDTH, MAX_WIDTH);
  const resized = sharp(picture).resize({ width, withoutEnlargement: true });
  const blur = Number(query.get('blur'));
  return (blur ? resized.blur(Math.min(blur, 100)) : resized).webp().toBuffer();
}

interface Request {
  path: string;
  query: URLSearchParams;
}

/** Uploaded photos are under /photos, the app's remote pictures in the bucket. */
function readStored(path: string, photos: PictureStore): Buffer | undefined {
  const [, place, name = ''] = /^\/(photos|bucket)\/(.+)$/.exec(path) ?? [];
  return place === 'photos' ? photos.read(name) : readRemotePicture(name);
}

/** The resizing service takes the whole percent-encoded address of a stored picture. */
async function readResized(address: string, query: URLSearchParams, photos: PictureStore) {
  const picture = readStored(new URL(decodeURIComponent(address)).pathname, photos);
  return picture && rendition(picture, query);
}

const RESIZED = '/resized/';

async function read(photos: PictureStore, { path, query }: Request) {
  try {
    return path.startsWith(RESIZED)
      ? await readResized(path.slice(RESIZED.length), query, photos)
      : readStored(path, photos);
  } catch {
    return undefined;
  }
}

const isPicture = (path: string) => /^\/(photos|bucket|resized)\//.test(path);

/** Serves the path if it is a picture, and returns whether it was. Pictures need no token. */
export function servePicture(photos: PictureStore, request: Request, response: ServerResponse) {
  if (!isPicture(request.path)) return false;
  const type = request.path.endsWith('.jpg') ? 'image/jpeg' : 'image/webp';
  void (async () => {
    const picture = await read(photos, request);
    if (picture) response.writeHead(200, { 'content-type': type, 'cache-control': 'max-age=3600' });
    else response.writeHead(404);
    response.end(picture);
  })();
  return true;
}
