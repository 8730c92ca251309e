import { useCallback, useEffect, useState, type ComponentType } from 'react';

import { Swiper, type PageEvent } from '@/components';
import { useConversationPreferencesApi } from '@/content/recommendations';
import { useTask } from '@/core/hooks';
import { hasPushNotificationPermissions } from '@/core/notifications';
import { useProfile } from '@/core/profile';
import { getSetting } from '@/core/settings';
import { useFeatures } from '@/core/toggles';

import { loadProgress, saveProgress, useFinishOnboarding, type Start } from '../progress';
import { pages, type Conditions, type Page } from './pages';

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

/** The page that was reached before a restart; all pages before it are done. */
const placeOf = (name: string | undefined) =>
  Math.max(
    pages.findIndex(({ component }) => component.displayName === name),
    0,
  );

/**
 * The pages to show. Those that the user has passed keep their places, whatever has changed since, so that
 * the current one stays in view; those to come follow the conditions.
 */
function usePageOrder(conditions: Conditions | undefined) {
  const [{ passed, place }, setPosition] = useState(() => ({
    passed: [] as Page[],
    place: placeOf(loadProgress().page),
  }));
  const due = conditions ? pages.slice(place).filter(({ isDue }) => isDue(conditions)) : [];
  const shown = [...passed, ...due];

  const select = ({ index }: PageEvent) => {
    const page = index === undefined ? undefined : shown[index];
    if (!page) return;
    setPosition({ passed: shown.slice(0, index), place: pages.indexOf(page) });
    saveProgress({ page: page.component.displayName });
  };

  return { shown, isOver: conditions !== undefined && due.length === 0, select };
}

/**
 * The conditions that decide which pages are due; undefined while they load. Pages change the profile before
 * they move on, so what it lacks is read only once.
 */
function useConditions({ onboarding, isNewUser }: Start): Conditions | undefined {
  const { profile } = useProfile();
  const features = useFeatures();
  const [lacking] = useState({
    isUnpaired: !profile.pairingCompleted,
    lacksAttribution: !profile.attribution,
    lacksTopics: !profile.topics?.length && !features.hasRecommendedForYou,
  });
  const { data: preferences } = useConversationPreferencesApi({
    isOff: !features.hasRecommendedForYou,
  });

  const [hasPrompted, setPrompted] = useState<boolean>();
  useEffect(() => {
    void hasPushNotificationPermissions().then(permissions => setPrompted(permissions.hasPrompted));
  }, []);
  if (hasPrompted === undefined) return undefined;

  return {
    onboarding,
    isNewUser,
    features,
    ...lacking,
    lacksPreferences: !preferences?.some(({ isSelected }) => isSelected),
    hasPrompted,
  };
}
