import { useParams, useScreenNavigation } from '@/navigation/routes';

import { CreateAccountAnon } from './CreateAccountAnon';

export function AnonCreateAccountScreen() {
  const { source = '' } = useParams<'CreateAccount'>();
  const { dismiss } = useScreenNavigation();
  return <CreateAccountAnon source={source} onDismiss={dismiss} />;
}
