import { useMemo } from 'react';

import { createOrSignIn, signIn } from '@/core/identity';

import * as apple from '../providers/apple';
import * as google from '../providers/google';
import { useUserBootstrap } from './useUserBootstrap';

/** Every way to sign in, with the bootstrap that follows it. */
export function useSignUpOrSignIn() {
  const bootstrap = useUserBootstrap();
  return useMemo(
    () => ({
      signInWithEmail: async (email: string, password: string) =>
        bootstrap(await signIn(email, password)),
      signUpOrSignInWithEmail: async (email: string, password: string) =>
        bootstrap(await createOrSignIn(email, password)),
      signUpOrSignInWithApple: async () => bootstrap(await apple.signIn()),
      signUpOrSignInWithGoogle: async () => bootstrap(await google.signIn()),
    }),
    [bootstrap],
  );
}
