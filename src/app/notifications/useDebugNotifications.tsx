import { useCallback } from 'react';
import { AppState } from 'react-native';

import { Filler, HeaderButton, Label, ScrollView } from '@/components';
import { logInfo } from '@/core/logging';
import { useGetSettings } from '@/core/settings';
import { Colors } from '@/core/theme';
import { dev } from '@/lib/config';
import { useModalManager } from '@/navigation/modals';

/** A notification as a handler received it. */
export interface DebugRecord {
  source: 'onesignal' | 'braze' | 'rn-pn';
  payload?: object;
  deeplink?: string;
  other?: object;
}

function Json({ title, value }: { title: string; value?: object }) {
  if (!value) return null;
  return (
    <>
      <Label bold>{title}</Label>
      <Label selectable>{JSON.stringify(value, null, 2)}</Label>
    </>
  );
}

/** Shows a notification's data, for testing on devices without a console. */
export function DebugNotificationsModal({ notification }: { notification: DebugRecord }) {
  const { hide } = useModalManager();
  const { source, deeplink = '', payload, other } = notification;
  return (
    <ScrollView
      style={{ backgroundColor: Colors.backgroundColor }}
      contentContainerStyle={{ padding: 20 }}
    >
      <Label title2Bold>Notification Debug</Label>
      <Label>{`App State: ${AppState.currentState}`}</Label>
      <Label selectable>{`Source: ${source}`}</Label>
      <Label selectable>{`Deeplink: ${deeplink}`}</Label>
      <Json title="Payload" value={payload} />
      <Json title="Other" value={other} />
      <Filler />
      <HeaderButton icon="closeIcon" inline="pos:absolute t:0 r:0" onPress={hide} />
    </ScrollView>
  );
}

/** Shows each notification's data while that is switched on in the debug tools. */
export function useDebugNotifications() {
  const getSettings = useGetSettings();
  const { show } = useModalManager();
  return useCallback(
    (notification: DebugRecord) => {
      if (!getSettings().debugNotifications) return;
      if (dev()) logInfo('Debug Notification', notification);
      else show(<DebugNotificationsModal notification={notification} />);
    },
    [getSettings, show],
  );
}
