import { Container, IconButton, Label, Toolbar } from '@/components';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import { useScreenLockSettings } from './useScreenLockSettings';

/** The settings screen of the lock. */
export function ScreenLock() {
  const { dismiss } = useScreenNavigation();
  const { isScreenLockEnabled, toggleScreenLock } = useScreenLockSettings();
  return (
    <Container fill>
      <Toolbar tr="settings.screen_lock_title" back={dismiss} inline="mb:30" />
      <IconButton
        onlyBottom
        tr="settings.screen_lock_toggler"
        toggle={{
          toggled: isScreenLockEnabled,
          onToggle: toggleScreenLock,
          color: Colors.secondaryColor,
        }}
        inline="mb:8"
      />
      <Label
        caption2
        tr="settings.screen_lock_warning"
        color={Colors.textColorLightest}
        inline="ph:20"
      />
    </Container>
  );
}
