import { createReadStream, existsSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';

const FOLDER = join(__dirname, '../../assets/remote/clips');

/** Reads a Range header. Both ends are inclusive; without the last one, everything up to the end counts. */
function partOf(header: string | undefined, size: number) {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(header ?? '') ?? [];
  if (first === undefined) return undefined;
  return { start: Number(first), end: Math.min(last ? Number(last) : size - 1, size - 1) };
}

/**
 * Serves the path if it is a video in the bucket, and returns whether it was. Players
 * request parts, so that they can seek.
 */
export function serveClip(path: string, request: IncomingMessage, response: ServerResponse) {
  const [, name] = /^\/bucket\/clips\/([\w-]+\.mp4)$/.exec(path) ?? [];
  const file = name && join(FOLDER, name);
  if (!file || !existsSync(file)) return false;

  const { size } = statSync(file);
  const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
  const part = partOf(request.headers.range, size);
  if (part && part.start > part.end) {
    response.writeHead(416, { 'content-range': `bytes */${size}` }).end();
  } else if (part) {
    const { start, end } = part;
    const range = `bytes ${start}-${end}/${size}`;
    response.writeHead(206, {
      ...headers,
      'content-range': range,
      'content-length': end - start + 1,
    });
    createReadStream(file, part).pipe(response);
  } else {
    response.writeHead(200, { ...headers, 'content-length': size });
    createReadStream(file).pipe(response);
  }
  return true;
}
