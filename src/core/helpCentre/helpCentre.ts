import { ZENDESK } from '@/lib/config';
import { helpCentreService } from '@/services/helpCentre';
import { SupportedLanguages } from '@contract/profile';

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
