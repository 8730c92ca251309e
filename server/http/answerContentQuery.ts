import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { json } from 'node:stream/consumers';

export const CONTENT_PATH = '/content';

const PAGES = ['privacyPolicy', 'termsAndConditions'];

const pageOf = (name: string) => ({
  html: readFileSync(join(__dirname, '../content/legal', `${name}.html`), 'utf8'),
});

/**
 * Stands in for the content system's GraphQL address. The app asks it for nothing but its legal
 * pages, each by a field of the first website, so that looking for their names is enough.
 */
export async function answerContentQuery(request: IncomingMessage, response: ServerResponse) {
  const { query = '' } = (await json(request).catch(() => ({}))) as { query?: string };
  const pages = PAGES.filter(name => query.includes(name)).map(name => [name, pageOf(name)]);
  const answer = pages.length
    ? { data: { websites: [Object.fromEntries(pages)] } }
    : { errors: [{ message: 'There are only legal pages here' }] };
  response.writeHead(200, { 'content-type': 'application/json' });
  response.end(JSON.stringify(answer));
}
