import type { ApiFailure } from '@/core/requests';

/** An error as the accounts' library throws it. Only its code says what went wrong. */
export const anError = (code: string) => Object.assign(new Error(code), { code });

/** What a request resolves to when it got no answer. */
export const aFailure = (changes: Partial<ApiFailure> = {}): ApiFailure => ({
  error: 'Network Error',
  notFound: false,
  ...changes,
});
