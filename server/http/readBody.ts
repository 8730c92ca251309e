import type { IncomingMessage } from 'node:http';

import { Refusal } from './Refusal';
import type { Route } from './route';

const JSON_LIMIT = 1024 * 1024;
const FILE_LIMIT = 10 * 1024 * 1024;

/** Reads on past the limit: who is still sending doesn't hear an answer. */
async function readBytes(request: IncomingMessage, limit: number): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size <= limit) chunks.push(chunk);
  }
  if (size > limit) throw new Refusal(413, 'The request is too large');
  return Buffer.concat(chunks);
}

async function readFile(request: IncomingMessage, field: string): Promise<Buffer> {
  const bytes = await readBytes(request, FILE_LIMIT);
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  const form = await new Response(new Uint8Array(bytes), { headers }).formData().catch(() => {
    throw new Refusal(400, 'The request is no form');
  });
  // The types of React Native, which hold everywhere in this project, have forms to write only.
  const file = (form as unknown as { get(name: string): Blob | string | null }).get(field);
  if (!file || typeof file === 'string') throw new Refusal(400, `The form has no file "${field}"`);
  return Buffer.from(await file.arrayBuffer());
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The request is no JSON');
  }
}

/** What the route asked for: a checked record, the content of a file, or nothing. */
export async function readBody(request: IncomingMessage, route: Route): Promise<unknown> {
  if (route.file) return readFile(request, route.file);
  const bytes = await readBytes(request, JSON_LIMIT);
  if (!route.body) return undefined;
  const { success, data, error } = route.body.safeParse(parse(bytes.toString()));
  if (success) return data;
  const [issue] = error.issues;
  throw new Refusal(400, `${issue?.path.join('.') || 'The request'}: ${issue?.message}`);
}
