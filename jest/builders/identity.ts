import type { Identity } from '@/services/identity';

/** An account with an address and a password. */
export const anIdentity = (changes: Partial<Identity> = {}): Identity => ({
  uid: 'ann',
  email: 'ann@example.com',
  isAnonymous: false,
  providerIds: ['password'],
  ...changes,
});

let addresses = 0;

/** One that has no account yet. */
export const newAddress = (name = 'somebody') =>
  `${name}-${process.pid}-${Date.now()}-${++addresses}@example.com`.toLowerCase();
