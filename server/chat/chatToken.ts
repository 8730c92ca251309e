import { createHmac, timingSafeEqual } from 'node:crypto';
import { z } from 'zod';

import { ChatError } from './ChatError';

const Claims = z.object({
  /** The person the token stands for; absent in the tokens of the app's own servers. */
  user_id: z.string().optional(),
  server: z.boolean().optional(),
  /** Seconds since 1970. */
  exp: z.number().optional(),
  iat: z.number().optional(),
});
export type TokenClaims = z.infer<typeof Claims>;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

const signature = (secret: string, signed: string) =>
  createHmac('sha256', secret).update(signed).digest('base64url');

export function makeChatToken(secret: string, claims: TokenClaims): string {
  const signed = `${HEADER}.${encode(claims)}`;
  return `${signed}.${signature(secret, signed)}`;
}

export function readChatToken(secret: string, token: string | null | undefined): TokenClaims {
  const [header, payload = '', given = '', ...rest] = (token ?? '').split('.');
  const expected = Buffer.from(signature(secret, `${header}.${payload}`));
  const actual = Buffer.from(given);
  if (rest.length || actual.length !== expected.length || !timingSafeEqual(actual, expected))
    throw new ChatError('badSignature', 'token signature is invalid');

  const claims = Claims.parse(JSON.parse(Buffer.from(payload, 'base64url').toString()));
  if (claims.exp && claims.exp * 1000 < Date.now())
    throw new ChatError('tokenExpired', 'token has expired');
  return claims;
}
