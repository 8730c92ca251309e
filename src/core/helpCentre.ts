import { nativeBuildVersion } from 'expo-application';
import { useCallback, useEffect } from 'react';
import { Platform } from 'react-native';

import { useCurrentEmail, userToken } from '@/core/identity';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { useFeatures } from '@/core/toggles';
import { ZENDESK } from '@/lib/config';
import { getTimezone } from '@/lib/locale';
import { appVersion } from '@/lib/utils';
import { helpCentreService } from '@/services/helpCentre';
import { SupportedLanguages } from '@contract/profile';

/** A name that shows the support team who is writing and from which device. */
const anonymousName = (name?: string | null, userId?: string | null) =>
  [
    name || 'name not set',
    userId || 'userId',
    Platform.OS,
    `${appVersion()}/${nativeBuildVersion ?? ''}`,
    getTimezone(),
  ].join(' | ');

/** Identifies the user to the help centre; returns a function that opens it. */
export function useZendesk() {
  const { name, userId } = useProfile().profile;
  const { zendeskEmail } = useSettings().settings;
  const { hasZendeskJWTAuthentication } = useFeatures();
  const email = useCurrentEmail() || zendeskEmail;

  useEffect(() => {
    if (!hasZendeskJWTAuthentication) {
      helpCentreService.identifyAnonymously({ name: anonymousName(name, userId), email });
      return undefined;
    }
    let isCurrent = true;
    // The partner knows the user's id: only the token proves who asks.
    userToken().then(token => {
      if (isCurrent && token) helpCentreService.identifyByToken(token);
    });
    return () => {
      isCurrent = false;
    };
  }, [name, userId, email, hasZendeskJWTAuthentication]);

  return useCallback(() => helpCentreService.show({ withContact: true }), []);
}

const LOCALES = {
  [SupportedLanguages.English]: 'en-gb',
  [SupportedLanguages.French]: 'fr',
  [SupportedLanguages.German]: 'de',
};

export const init = () =>
  helpCentreService.start({
    appId: ZENDESK.APP_ID,
    url: ZENDESK.URL,
    clientId: ZENDESK.CLIENT_ID,
  });

export const changeZendeskLocale = (language: SupportedLanguages) =>
  helpCentreService.setLocale(LOCALES[language]);
