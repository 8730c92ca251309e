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

// The welcome page doesn't wait for the code of the pages after it.
export const Login = lazyPage('Login', pages => pages.Login);
// Unnamed, so that analytics report its pages and not itself.
export const OnboardingScreens = lazyPage(undefined, pages => pages.OnboardingScreens);
export const ResetPassword = lazyPage('ResetPassword', pages => pages.ResetPassword);
export const Signup = lazyPage('Signup', pages => pages.Signup);
