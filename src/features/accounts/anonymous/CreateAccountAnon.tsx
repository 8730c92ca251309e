import { useCallback, useState } from 'react';

import { useAnalytics } from '@/core/analytics';
import { useTask } from '@/core/hooks';
import { link } from '@/core/identity';
import { logError } from '@/core/logging';
import { replyOr, registerUser, reloginServices, setEmail } from '@/core/outsideServices';
import { useProfile } from '@/core/profile';
import { findBestAvailableLanguage } from '@/core/texts';
import { useFeatures, useFetchExperimentVariants } from '@/core/toggles';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { MarketingConsentModal } from '../consent/MarketingConsentPage';
import { forgetTypedEmail } from '../fields/typedEmail';
import { useRefreshUser } from '../session/UserInitializer';
import { newAccountAlerts, signUpError, useFailureAlert } from '../signIn/signInOutcome';
import { CreateAccountPage } from '../signUp/Signup';

const failures = {
  alerts: newAccountAlerts,
  otherwise: signUpError,
  source: 'create_account',
  missing: 'received no res in anon create account',
};

interface Props {
  onDismiss: () => void;
  source: string;
}

function CreateAccountAnon({ onDismiss, source }: Props) {
  const analytics = useAnalytics();
  const linkAccount = useLinkAnonAccount();
  const showFailure = useFailureAlert(failures);
  const { running, run } = useTask<'link'>();
  const [isAsking, setAsking] = useState(false);

  const commit = (email: string, password: string) =>
    run('link', async () => {
      const result = await linkAccount(email, password);
      if (!result.success) return showFailure(result);
      forgetTypedEmail();
      setAsking(true);
      analytics.track('login_completed', { source, method: 'email' });
    });

  const finish = () => {
    setAsking(false);
    onDismiss();
  };

  return (
    <>
      <CreateAccountPage loading={running !== undefined} commit={commit} />
      <MarketingConsentModal visible={isAsking} close={finish} />
    </>
  );
}

export function AnonCreateAccountScreen() {
  const { source = '' } = useParams<'CreateAccount'>();
  const { dismiss } = useScreenNavigation();
  return <CreateAccountAnon source={source} onDismiss={dismiss} />;
}

/** Turns the anonymous user into one with an account. All data is kept. */
function useLinkAnonAccount() {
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
          const variants = replyOr(unknown, fetchVariants(userId), 'fetchVariants');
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
