import { HeaderButton } from '@/components';
import { useScreenNavigation } from '@/navigation/routes';

import { ResetPasswordBase } from './ResetPasswordBase';

/** The form as a screen of its own. */
export function ResetPassword() {
  const { goBack } = useScreenNavigation();
  return (
    <ResetPasswordBase
      onCompleted={goBack}
      headerButton={<HeaderButton atop icon="backIcon" onPress={goBack} />}
    />
  );
}
