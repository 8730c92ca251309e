import { mapVariantsToFeatures } from '@/core/analytics';
import { ProfileApi, UserApi } from '@/core/api';
import type { AuthSuccess } from '@/core/identity';
import { answerOr, registerUser } from '@/core/outsideServices';
import { findBestAvailableLanguage } from '@/core/texts';
import { generateFeatures, getCapabilities, type useFetchExperimentVariants } from '@/core/toggles';
import { getTimezone } from '@/lib/locale';

import { acceptMarketingConsent } from '../consent/marketingConsent';
import { initUser } from './initUser';

interface Options {
  hasLocalisation: boolean;
  fetchVariants: ReturnType<typeof useFetchExperimentVariants>;
}

/** Registers a new user with the service and the outside services, in the order that they need. */
export async function registerNewUser(
  { userId, email }: AuthSuccess,
  { hasLocalisation, fetchVariants }: Options,
) {
  const { data: location } = await UserApi.getGeoLocalization();
  const { country, region } = location?.geoIp ?? {};
  const properties = {
    ...(location?.geoIp && { geoIpCountry: country, geoIpRegion: region }),
    firstTimeZone: getTimezone(),
  };
  const language = findBestAvailableLanguage(hasLocalisation);
  const { variants, crmExperiments } = await answerOr(
    { variants: {}, crmExperiments: {} },
    fetchVariants(userId, properties),
    'fetchVariants',
  );
  await registerUser(userId, email, language, crmExperiments);

  const capabilities = getCapabilities(generateFeatures(mapVariantsToFeatures(variants)));
  const [{ profile }, { data: onboarding }] = await Promise.all([
    initUser(capabilities),
    ProfileApi.onboarding(),
  ]);
  if (profile && onboarding?.needsMarketingConsent === false) await acceptMarketingConsent('usa');
  return { profile, onboarding };
}
