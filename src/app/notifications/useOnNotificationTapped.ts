import { useCallback } from 'react';

import { useSettings } from '@/core/settings';
import { useDeeplinkHandler } from '@/navigation/links';
import { useScreenNavigation } from '@/navigation/routes';

import { openPush } from './openPush';
import { tappedDataOf, type PushRecord } from './pushRecord';

export function useOnNotificationTapped() {
  const navigation = useScreenNavigation();
  const openLink = useDeeplinkHandler();
  const { saveSettings } = useSettings();
  return useCallback(
    (push: PushRecord) =>
      openPush(tappedDataOf(push), navigation, {
        openLink,
        askForUpdate: () => saveSettings({ showUnsupportedModal: true }),
      }),
    [navigation, openLink, saveSettings],
  );
}
