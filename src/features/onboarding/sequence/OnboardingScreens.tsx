import { useCallback, useEffect, useState, type ComponentType } from 'react';

import { ActionSheets, Swiper, type PageEvent } from '@/components';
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
        // The last page may call this more than once.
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
    <ActionSheets>
      <Swiper onPageSelected={onPageSelected}>
        {shown.map(({ component }) => {
          // The pager adds its own props.
          const Page = component as ComponentType<Start>;
          return <Page key={component.displayName} onboarding={onboarding} isNewUser={isNewUser} />;
        })}
      </Swiper>
    </ActionSheets>
  );
}

/** The index of the page that was shown before a restart. All pages before it are done. */
const placeOf = (name: string | undefined) =>
  Math.max(
    pages.findIndex(({ component }) => component.displayName === name),
    0,
  );

/**
 * The pages to show. Those already passed stay in the list even if their conditions change, so that the
 * current page keeps its index. The conditions apply only to the following ones.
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
 * The conditions that decide which pages are shown; undefined while they load. Missing fields of the profile
 * are determined only once, because the pages themselves fill them in.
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
