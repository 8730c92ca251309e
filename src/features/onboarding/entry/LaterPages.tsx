import { lazy, Suspense } from 'react';

import type { Start } from '../sequence/start';

const load = () => import('../sequence/OnboardingScreens');

const Screens = lazy(async () => ({ default: (await load()).OnboardingScreens }));

/** Has the code at hand before it is needed. What fails is tried again when the pages are shown. */
export const preloadLaterPages = () => void load().catch(() => undefined);

/** The pages after the sign-in. Nobody who sees the first page has to wait for their code. */
export const LaterPages = ({ onboarding, isNewUser }: Start) => (
  <Suspense>
    <Screens onboarding={onboarding} isNewUser={isNewUser} />
  </Suspense>
);
