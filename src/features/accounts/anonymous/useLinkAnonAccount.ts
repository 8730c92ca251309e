import { useCallback } from 'react';

import { link } from '@/core/identity';
import { logError } from '@/core/logging';
import { answerOr, registerUser, reloginServices, setEmail } from '@/core/outsideServices';
import { useProfile } from '@/core/profile';
import { findBestAvailableLanguage } from '@/core/texts';
import { useFeatures, useFetchExperimentVariants } from '@/core/toggles';

import { useRefreshUser } from '../session/useRefreshUser';

/** Turns the anonymous identity into an account; all data of the user stays. */
export function useLinkAnonAccount() {
  const { hasLocalisation } = useFeatures();
  const fetchVariants = useFetchExperimentVariants();
  const { updateProfile } = useProfile();
  const refreshUser = useRefreshUser();

  return useCallback(
    async (email: string, password: string) => {
      const result = await link(email, password);
      if (!result.success) return result;
      const { userId } = result;
      const steps = [
        async () => {
          const language = findBestAvailableLanguage(hasLocalisation);
          const unknown = { crmExperiments: {} };
          const variants = answerOr(unknown, fetchVariants(userId), 'fetchVariants');
          await registerUser(userId, email, language, (await variants).crmExperiments);
        },
        () => updateProfile({ userId, hasAccount: true }, true),
        () => setEmail(email),
        () => reloginServices(userId, email),
        () => refreshUser(),
      ];
      for (const step of steps) {
        // The account exists by now: the next start repeats what fails here.
        await step().catch(error => logError(error, 'Could not finish the new account'));
      }
      return result;
    },
    [hasLocalisation, fetchVariants, updateProfile, refreshUser],
  );
}
