import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { RealtimeNotificationsStreamProvider, type ChatEvent } from '@/core/realtime';
import { defaultSettings, SettingsProvider } from '@/core/settings';
import { chatConnection } from '@tests/chatConnection';

import { useChatUnreadCount } from './useChatUnreadCount';

const connection = chatConnection(3);
const emit = (event: Partial<ChatEvent>) =>
  act(() => connection.emit({ type: 'message.new', ...event }));

const count = (hasChannels: boolean) => {
  const coupleBackfillData = hasChannels ? { coupleId: 'ben:ann' } : undefined;
  const settings = { ...defaultSettings, coupleBackfillData };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SettingsProvider initialState={settings}>
      <RealtimeNotificationsStreamProvider connection={connection}>
        {children}
      </RealtimeNotificationsStreamProvider>
    </SettingsProvider>
  );
  return renderHook(useChatUnreadCount, { wrapper }).result;
};

test('shows the chat’s number of unread messages, without messages about completed conversations', () => {
  const result = count(true);
  expect(result.current).toBe(3);
  emit({ total_unread_count: 5 });
  emit({});
  expect(result.current).toBe(5);

  const message = { type: 'system', text: 'Conversation completed by Ann' };
  emit({ total_unread_count: 6, message });
  expect(result.current).toBe(5);
  emit({ total_unread_count: 0 });
  expect(result.current).toBe(0);
  emit({ type: 'health.check', me: { total_unread_count: 2 } });
  expect(result.current).toBe(2);
});

test('shows 0 until the couple’s conversations have been copied into the chat', () => {
  expect(count(false).current).toBe(0);
});
