import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { z } from 'zod';

import { Refusal } from './checks';
import { readJson } from './readBody';
import { sendJson } from './serve';

export const CONTENT_PATH = '/content';

const PAGES = ['privacyPolicy', 'termsAndConditions'];

const Query = z.object({ query: z.string() });

const pageOf = (name: string) => ({
  html: readFileSync(join(__dirname, '../content/legal', `${name}.html`), 'utf8'),
});

/**
 * Stands in for the content system's GraphQL address. The app only requests its legal pages, so it is enough
 * to look for their names in the query.
 */
export async function answerContentQuery(request: IncomingMessage, response: ServerResponse) {
  const { data } = Query.safeParse(await readJson(request));
  if (!data) throw new Refusal(400, 'The request has no query');
  const pages = PAGES.filter(name => data.query.includes(name)).map(name => [name, pageOf(name)]);
  const answer = pages.length
    ? { data: { websites: [Object.fromEntries(pages)] } }
    : { errors: [{ message: 'There are only legal pages here' }] };
  sendJson(response, 200, answer);
}
