import { ChatApi } from '@/core/api';
import { logError } from '@/core/logging';
import { moveTo } from '@tests/appState';

import { chatClient, logoutChatUser } from './chatClient';
import { chatTokenProvider } from './connectUser';

jest.mock('@/core/logging', () => ({
  ...jest.requireActual('@/core/logging'),
  logError: jest.fn(),
}));

/** A client that connects only while the service is up, and records its calls. */
const mockService = { isUp: true, calls: [] as string[] };
jest.mock('stream-chat', () => ({
  StreamChat: class {
    connectUser = async ({ id }: { id: string }) => {
      mockService.calls.push(`connect ${id}`);
      if (!mockService.isUp) throw new Error('down');
    };
    disconnectUser = async () => void mockService.calls.push('disconnect');
    closeConnection = async () => undefined;
  },
}));

const takeCalls = () => mockService.calls.splice(0);
const count = (call: string) => takeCalls().filter(made => made === call).length;
const settle = () => jest.advanceTimersByTimeAsync(0);
const connect = async (userId: string, onUserConnected = jest.fn()) => {
  chatClient({ userId, name: userId, onUserConnected });
  await settle();
  return onUserConnected;
};

beforeEach(async () => {
  jest.useFakeTimers();
  mockService.isUp = true;
  await logoutChatUser();
  takeCalls();
  jest.mocked(logError).mockClear();
});
afterEach(() => jest.useRealTimers());

test('connects each user once, and disconnects the former one before', async () => {
  expect(await connect('')).not.toHaveBeenCalled();
  expect(await connect('ann')).toHaveBeenCalledTimes(1);
  expect(await connect('ann')).toHaveBeenCalledTimes(1);
  expect(await connect('ben')).toHaveBeenCalledTimes(1);
  expect(takeCalls()).toEqual(['connect ann', 'disconnect', 'connect ben']);
});

test('tries ten times to connect, and again when the app returns to the foreground', async () => {
  mockService.isUp = false;
  const onConnected = await connect('ann');
  await jest.advanceTimersByTimeAsync(250 + 8 * 10_000);
  expect(count('connect ann')).toBe(10);
  expect(logError).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(takeCalls()).toEqual([]);

  moveTo('background', 'active');
  await settle();
  expect(count('connect ann')).toBe(1);
  mockService.isUp = true;
  moveTo('background', 'active');
  await settle();
  expect(onConnected).toHaveBeenCalledTimes(1);
  expect(logError).toHaveBeenCalledTimes(1);
});

test('doesn’t connect after the sign-out', async () => {
  mockService.isUp = false;
  const onConnected = await connect('ann');
  await logoutChatUser();
  mockService.isUp = true;
  takeCalls();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(takeCalls()).toEqual([]);
  expect(onConnected).not.toHaveBeenCalled();
});

test.each([
  ['at once', ['token'], 'token', 0],
  ['after a failure', [undefined, 'token'], 'token', 250],
  ['never', [undefined, undefined, undefined], undefined, 750],
])('gets a token %s', async (_, answers, token, ms) => {
  const ask = jest.spyOn(ChatApi, 'token');
  answers.forEach(userToken =>
    ask.mockResolvedValueOnce({ data: userToken && { userToken } } as never),
  );
  const startedAt = Date.now();
  const found = chatTokenProvider();
  await jest.runAllTimersAsync();
  expect(await found).toBe(token);
  expect(ask).toHaveBeenCalledTimes(answers.length);
  expect(Date.now() - startedAt).toBe(ms);
  ask.mockReset();
});
