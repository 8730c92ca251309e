import { memo, useEffect, type ReactNode, useLayoutEffect, useRef } from 'react';

import { useOnboardingPreload } from '@/content/preload';
import { useCacheInvalidate } from '@/core/cache';
import { logError } from '@/core/logging';
import { fetchProfile, useCurrentLanguageTag, useProfile } from '@/core/profile';
import { onOtherTabsState, store } from '@/core/store';
import {
  getCurrentLocale,
  useTranslation,
  changeLanguage,
  findBestAvailableLanguage,
} from '@/core/texts';
import { useFeatures } from '@/core/toggles';
import { ios } from '@/lib/config';
import { useEffectEvent } from '@/lib/hooks';
import { SupportedLanguages } from '@contract/profile';

import { setPageLanguage } from './setPageLanguage';

export const LanguageBootstrap = memo(function LanguageBootstrap({
  children,
}: {
  children: ReactNode;
}) {
  useLanguageSync();
  const t = useTranslation();
  useEffect(() => setPageLanguage(getCurrentLocale()), [t]);
  return children;
});

/** A service that follows the language may fail, but the texts have changed by then. */
const switchTo = (language: Parameters<typeof changeLanguage>[0]) =>
  changeLanguage(language).catch(error => logError(error, 'Could not switch the language'));

/** If another tab has a different language, only the service knows which of the two is the new one. */
const followOtherTabs = () =>
  onOtherTabsState(({ profile: other }) => {
    const { userId, locale } = store.getState().profile;
    if (userId && other?.userId === userId && other.locale?.languageTag !== locale?.languageTag)
      void fetchProfile();
  });

/**
 * Uses the language of the profile, or the device's if the profile has none. On iOS the app's language is
 * part of the device's settings, so there the profile follows the device.
 */
function useLanguageSync() {
  const { hasLocalisation } = useFeatures();
  const languageTag = useCurrentLanguageTag();
  const { updateLocale } = useProfile();
  const invalidate = useCacheInvalidate();
  const preload = useOnboardingPreload();
  const isFirst = useRef(true);

  const syncLanguage = useEffectEvent(async () => {
    const wasFirst = isFirst.current;
    isFirst.current = false;
    const deviceLanguage = findBestAvailableLanguage();

    if (!languageTag) return switchTo(deviceLanguage);
    if (ios()) {
      if (deviceLanguage === languageTag) return;
      await switchTo(deviceLanguage);
      return updateLocale(deviceLanguage);
    }
    if (languageTag === getCurrentLocale()) return;
    await switchTo(languageTag);
    if (wasFirst) return;
    // Cached replies are in the former language.
    invalidate();
    preload();
  });

  // A layout effect, so that nothing shows in the wrong language.
  useLayoutEffect(() => {
    if (hasLocalisation) syncLanguage();
    // The start has chosen the device's language, but without this feature the app is in English.
    else if (!languageTag) switchTo(SupportedLanguages.English);
  }, [hasLocalisation, languageTag]);
  useEffect(followOtherTabs, []);
}
