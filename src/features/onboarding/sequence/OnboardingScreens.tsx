import { useCallback, useEffect, type ComponentType } from 'react';

import { Swiper, type PageEvent } from '@/components';
import { useTask } from '@/core/hooks';
import { getSetting } from '@/core/settings';

import type { Start } from '../progress';
import { useFinishOnboarding } from '../useFinishOnboarding';
import { useConditions } from './useConditions';
import { usePageOrder } from './usePageOrder';

/** The pages between the sign-in and the app, as far as this user needs them. */
export function OnboardingScreens({ onboarding, isNewUser }: Start) {
  const conditions = useConditions({ onboarding, isNewUser });
  const { shown, isOver, select } = usePageOrder(conditions);

  const { run } = useTask<'finish'>();
  const finishOnboarding = useFinishOnboarding();
  const finish = useCallback(
    () =>
      void run('finish', async () => {
        // The last page may ask for this more than once.
        if (!getSetting('onboardingFinished')) await finishOnboarding();
      }),
    [run, finishOnboarding],
  );
  useEffect(() => {
    if (isOver) finish();
  }, [isOver, finish]);

  const onPageSelected = (event: PageEvent) => {
    if (event.outOfBound === 'next') finish();
    else select(event);
  };

  if (!conditions) return null;
  return (
    <Swiper onPageSelected={onPageSelected}>
      {shown.map(({ component }) => {
        // The pager adds the props of its own.
        const Page = component as ComponentType<Start>;
        return <Page key={component.displayName} onboarding={onboarding} isNewUser={isNewUser} />;
      })}
    </Swiper>
  );
}
