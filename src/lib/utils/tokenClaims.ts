interface Claims {
  user_id?: string;
  /** Seconds since the epoch. */ exp?: number;
}

/** What a JSON Web Token says, without asking whether it is true. */
export function tokenClaims(token: string): Claims {
  const [, payload = ''] = token.split('.');
  return JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/')));
}
