import type { ComponentType } from 'react';

import { Loading } from '@/components';
import { lazyPart } from '@/core/lazyParts';
import { Colors } from '@/core/theme';

type Pages = typeof import('./pagesBehindWelcome');

const Waiting = () => <Loading contain transparent color={Colors.primaryColor} />;

const lazyPage = <Props extends object>(
  displayName: string | undefined,
  choose: (pages: Pages) => ComponentType<Props>,
) =>
  Object.assign(
    lazyPart(() => import('./pagesBehindWelcome').then(choose), Waiting),
    { displayName },
  );

// Nobody who sees the welcome has to wait for the code of what follows it.
export const Login = lazyPage('Login', pages => pages.Login);
// It has no name to be reported by; its own pages have.
export const OnboardingScreens = lazyPage(undefined, pages => pages.OnboardingScreens);
export const ResetPassword = lazyPage('ResetPassword', pages => pages.ResetPassword);
export const Signup = lazyPage('Signup', pages => pages.Signup);
