import type { ComponentType } from 'react';

import { lazyPart } from '@/core/lazyParts';

type Pages = typeof import('./pagesBehindWelcome');

const lazyPage = <Props extends object>(
  displayName: string,
  choose: (pages: Pages) => ComponentType<Props>,
) =>
  Object.assign(
    lazyPart(() => import('./pagesBehindWelcome').then(choose)),
    { displayName },
  );

// Nobody who sees the welcome has to wait for the code of what follows it.
export const Login = lazyPage('Login', pages => pages.Login);
export const OnboardingScreens = lazyPage('OnboardingScreens', pages => pages.OnboardingScreens);
export const ResetPassword = lazyPage('ResetPassword', pages => pages.ResetPassword);
export const Signup = lazyPage('Signup', pages => pages.Signup);
