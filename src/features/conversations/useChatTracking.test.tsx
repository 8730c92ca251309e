import { act, renderHook } from '@testing-library/react-native';
import type { Channel, Event } from 'stream-chat';

import { analytics } from '@/core/analytics';
import { ProfileActions, store } from '@/core/store';
import { aQuestion } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';

import { useChatTracking } from './useChatTracking';

/** Like the chat client, this channel adds a message before it sends the event. */
function aChannel() {
  const listeners = new Map<string, (event: Event) => void>();
  const messages: object[] = [];
  return {
    state: { messages },
    on(type: string, listener: (event: Event) => void) {
      listeners.set(type, listener);
      return { unsubscribe: () => listeners.delete(type) };
    },
    write(userId: string, silent = false) {
      const text = silent ? 'system_silent_message' : 'Hi';
      const message = { type: 'regular', user: { id: userId }, text, silent };
      messages.push(message);
      listeners.get('message.new')?.({ type: 'message.new', message } as unknown as Event);
    },
  };
}

test.each([
  ['the user begins', ['ann', 'ben', 'ann'], ['sent', 'continued', 'sent']],
  ['the partner begins', ['ben', 'ann'], ['sent']],
])('reports the right events if %s the chat', (_, writers, expected) => {
  store.dispatch({ type: ProfileActions.UPDATE_PROFILE, payload: { userId: 'ann' } });
  const track = jest.spyOn(analytics, 'track').mockResolvedValue();
  track.mockClear();
  const channel = aChannel();
  const chat = { channel: channel as unknown as Channel, item: aQuestion(), type: 'question' } as const; // prettier-ignore
  renderHook(() => useChatTracking(chat), { wrapper: AlertingProviders });
  act(() => {
    channel.write('ann', true);
    writers.forEach(writer => channel.write(writer));
  });
  expect(track.mock.calls.map(([name]) => name.split('_').at(-1))).toEqual(expected);
});
