import { z } from 'zod';

import { isInherited } from '../http/checks';
import { Refusal } from '../http/Refusal';

const Claims = z.object({
  iss: z.string(),
  aud: z.string(),
  sub: z
    .string()
    .min(1)
    .refine(id => !isInherited(id)),
  exp: z.number(),
  email: z.string().optional(),
});

export interface Identity {
  userId: string;
  email?: string;
}

const decode = (part = ''): unknown => {
  try {
    return JSON.parse(Buffer.from(part, 'base64url').toString());
  } catch {
    return undefined;
  }
};

/**
 * The local accounts are an emulator's, whose tokens carry no signature. So this service accepts them from
 * one project only, which exists only on this machine.
 */
export function readToken(token: string, projectId: string): Identity {
  const [header, payload] = token.split('.').map(decode);
  const isUnsigned = z.object({ alg: z.literal('none') }).safeParse(header).success;
  const { data: claims } = Claims.safeParse(payload);
  if (
    !isUnsigned ||
    claims?.aud !== projectId ||
    claims.iss !== `https://securetoken.google.com/${projectId}`
  )
    throw new Refusal(401, 'The identity token is not one of the local accounts');
  if (claims.exp * 1000 <= Date.now()) throw new Refusal(401, 'The identity token has expired');
  return { userId: claims.sub, email: claims.email };
}
