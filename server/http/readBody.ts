import type { IncomingMessage } from 'node:http';

import { checkJson, Refusal } from './checks';

const JSON_LIMIT = 1024 * 1024;
const FILE_LIMIT = 10 * 1024 * 1024;

/** Keeps reading past the limit, because a client only reads the reply after it has sent everything. */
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

/** The value in the body, undefined where there is none. */
export async function readJson(request: IncomingMessage): Promise<unknown> {
  const text = (await readBytes(request, JSON_LIMIT)).toString();
  if (!text) return undefined;
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The request is no JSON');
  }
  checkJson(value);
  return value;
}

export interface SentFile {
  name: string;
  content: Buffer;
}

/** The file in one field of a form. */
export async function readFile(request: IncomingMessage, field: string): Promise<SentFile> {
  const bytes = await readBytes(request, FILE_LIMIT);
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  const form = await new Response(new Uint8Array(bytes), { headers }).formData().catch(() => {
    throw new Refusal(400, 'The request is no form');
  });
  // React Native's types, which apply to the whole project, lack the methods that read a form.
  const file = (form as unknown as { get(name: string): unknown }).get(field);
  if (!(file instanceof File)) throw new Refusal(400, `The form has no file "${field}"`);
  return { name: file.name, content: Buffer.from(await file.arrayBuffer()) };
}
