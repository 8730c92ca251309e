import type { ApiFailure } from '@/core/requests';

/** What the libraries of accounts throw: only its code tells what went wrong. */
export const anError = (code: string) => Object.assign(new Error(code), { code });

/** What a request resolves to that had no answer. */
export const aFailure = (changes: Partial<ApiFailure> = {}): ApiFailure => ({
  error: 'Network Error',
  notFound: false,
  ...changes,
});
