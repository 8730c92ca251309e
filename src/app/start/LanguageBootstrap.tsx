import { memo, useEffect, type ReactNode, useLayoutEffect, useRef } from 'react';

import { useOnboardingPreload } from '@/content/preload';
import { useCacheInvalidate } from '@/core/cache';
import { logError } from '@/core/logging';
import { useCurrentLanguageTag, useProfile } from '@/core/profile';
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

import { tellLanguage } from './tellLanguage';

export const LanguageBootstrap = memo(function LanguageBootstrap({
  children,
}: {
  children: ReactNode;
}) {
  useLanguageInStep();
  const t = useTranslation();
  useEffect(() => tellLanguage(getCurrentLocale()), [t]);
  return children;
});

/** Services that follow the language may fail; the texts have switched by then. */
const switchTo = (language: Parameters<typeof changeLanguage>[0]) =>
  changeLanguage(language).catch(error => logError(error, 'Could not switch the language'));

/**
 * Speaks the language of the profile, or of the device where there is none. On iOS the device's
 * settings hold the app's language as well, so there the profile follows the device.
 */
function useLanguageInStep() {
  const { hasLocalisation } = useFeatures();
  const languageTag = useCurrentLanguageTag();
  const { updateLocale } = useProfile();
  const invalidate = useCacheInvalidate();
  const preload = useOnboardingPreload();
  const isFirst = useRef(true);

  const keepInStep = useEffectEvent(async () => {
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
    // What is cached was written in the other language.
    invalidate();
    preload();
  });

  // Before anything is seen in the wrong language.
  useLayoutEffect(() => {
    if (hasLocalisation) keepInStep();
    // The start has chosen the device's language.
    else if (!languageTag) switchTo(SupportedLanguages.English);
  }, [hasLocalisation, languageTag]);
}
