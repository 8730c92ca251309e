import { useState } from 'react';

import { useAnalytics } from '@/core/analytics';
import { useTask } from '@/core/hooks';
import { FirebaseErrors } from '@/core/identity';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { MarketingConsentModal } from '../consent/MarketingConsentPage';
import {
  accountAlreadyExists,
  invalidEmail,
  signUpError,
  useFailureAlert,
} from '../fields/accountAlerts';
import { CreateAccountPage } from '../fields/CreateAccountPage';
import { useLinkAnonAccount } from './useLinkAnonAccount';

const failures = {
  alerts: {
    [FirebaseErrors.InvalidEmail]: invalidEmail,
    [FirebaseErrors.EmailAlreadyInUse]: accountAlreadyExists,
  },
  otherwise: signUpError,
  source: 'create_account',
  missing: 'received no res in anon create account',
};

interface Props {
  onDismiss: () => void;
  source: string;
}

export function CreateAccountAnon({ onDismiss, source }: Props) {
  const analytics = useAnalytics();
  const linkAccount = useLinkAnonAccount();
  const showFailure = useFailureAlert(failures);
  const { running, run } = useTask<'link'>();
  const [isAsking, setAsking] = useState(false);

  const commit = (email: string, password: string) =>
    run('link', async () => {
      const result = await linkAccount(email, password);
      if (!result.success) return showFailure(result);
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
