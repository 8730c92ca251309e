import { z } from 'zod';

import { Refusal, isInherited } from '../http/checks';

interface AccountsSettings {
  projectId: string;
  /** Address of the accounts emulator. Without it, tokens are only decoded and accounts can't be changed. */
  url?: string;
}

/** Client for the users' accounts, with the rights of the app's own servers. */
export function accountsClient({ projectId, url }: AccountsSettings) {
  const call = (operation: string, body: object, headers: Record<string, string> = {}) =>
    fetch(`${url}/identitytoolkit.googleapis.com/v1/${operation}?key=local`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(body),
    }).catch(() => {
      throw new Refusal(503, 'The accounts do not answer');
    });

  /** The emulator accepts this token as the project's own credentials. */
  const callAsOwner = (operation: string, body: object) =>
    call(`projects/${projectId}/${operation}`, body, { authorization: 'Bearer owner' });

  /** A token outlives its account: only the accounts know who was deleted or signed out. */
  const isStillValid = async (idToken: string) => {
    const answer = await call('accounts:lookup', { idToken });
    return answer.ok;
  };

  return {
    /** The user who sends a request; refused with status 401 without a valid token. */
    async identify(authorization: string | undefined): Promise<Identity> {
      const [, token] = /^Bearer (\S+)$/.exec(authorization ?? '') ?? [];
      if (!token) throw new Refusal(401, 'The request has no identity token');
      const identity = readToken(token, projectId);
      if (url && !(await isStillValid(token)))
        throw new Refusal(401, 'The account is gone or its session was ended');
      return identity;
    },

    async remove(userId: string) {
      if (url) await callAsOwner('accounts:delete', { localId: userId });
    },

    /** Disables or enables an account. Disabling ends all its sessions. */
    async disable(email: string, disableUser: boolean) {
      const answer = await callAsOwner('accounts:lookup', { email: [email] });
      const { users = [] } = (await answer.json()) as { users?: { localId: string }[] };
      if (!users[0]) throw new Refusal(404, `There is no account of ${email}`);
      await callAsOwner('accounts:update', { localId: users[0].localId, disableUser });
    },
  };
}

export type Accounts = ReturnType<typeof accountsClient>;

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
function readToken(token: string, projectId: string): Identity {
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
