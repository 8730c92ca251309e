const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** What the accounts' emulator would issue, for tests that run without it. */
export const identityToken = (userId: string, claims: object = {}) => {
  const now = Math.floor(Date.now() / 1000);
  const payload = {
    iss: 'https://securetoken.google.com/demo-twained',
    aud: 'demo-twained',
    sub: userId,
    user_id: userId,
    iat: now,
    exp: now + 3600,
    ...claims,
  };
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(payload)}.`;
};
