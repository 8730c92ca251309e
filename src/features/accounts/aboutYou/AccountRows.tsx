import { IconButton } from '@/components';
import { useCurrentEmail } from '@/core/identity';
import { useProfile } from '@/core/profile';
import { useScreenNavigation } from '@/navigation/routes';

/** How the user signs in, or the offer of an account to those who have none. */
export function AccountRows() {
  const { hasAccount, isSsoUser } = useProfile().profile;
  const email = useCurrentEmail();
  const { goToCreateAccount, goToSettingsResetPassword } = useScreenNavigation();

  if (!hasAccount)
    return (
      <IconButton
        tr="settings.about_you_create_account"
        onPress={() => goToCreateAccount('settings')}
      />
    );
  return (
    <>
      <IconButton tr="settings.about_you_email" secondaryText={email ?? undefined} />
      {isSsoUser ? null : (
        <IconButton onlyBottom tr="settings.reset_password" onPress={goToSettingsResetPassword} />
      )}
    </>
  );
}
