import WebSocket from 'ws';

import { ChatApi } from '@/core/api';
import { STREAM } from '@/lib/config';
import { moveTo } from '@tests/appState';
import { reportNetwork } from '@tests/network';

import { chatForTests, until } from '../../../../server/chat/testClients';
import { chatClient, logoutChatUser } from './chatClient';
import { onChatReconnect } from './onChatReconnect';

jest.mock('@/core/logging');

const mockSockets: WebSocket[] = [];
const mockNetwork = { isDown: false };
jest.mock('isomorphic-ws', () => {
  const { WebSocket: Socket } = jest.requireActual('ws');
  return function BrowserSocket(address: string) {
    // Only Node's sockets have this method, those of browsers and phones don't.
    const reached = mockNetwork.isDown ? 'ws://127.0.0.1:1' : address;
    const socket = Object.assign(new Socket(reached), { removeAllListeners: undefined });
    mockSockets.push(socket);
    return socket;
  };
});

const { service, token } = chatForTests();
const countOpen = () => mockSockets.filter(({ readyState }) => readyState <= WebSocket.OPEN).length;
const pass = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

const askToken = jest.spyOn(ChatApi, 'token');
const giveTokens = (lifeInSeconds = 3600) =>
  askToken.mockImplementation(async () => {
    const exp = Math.floor(Date.now() / 1000) + lifeInSeconds;
    return { data: { userToken: token('ann', { exp }) } } as never;
  });

function connect() {
  const onUserConnected = jest.fn();
  const client = chatClient({ userId: 'ann', name: 'Ann', onUserConnected });
  return { client, isConnected: () => onUserConnected.mock.calls.length > 0 };
}

beforeAll(() => Object.assign(STREAM, { API_KEY: 'local', BASE_URL: service().url }));
beforeEach(() => void giveTokens());
afterEach(logoutChatUser);

test('has one connection in the foreground and none in the background', async () => {
  const { client, isConnected } = connect();
  // The user leaves before the first connection is made.
  moveTo('background');
  await pass(300);
  expect(countOpen()).toBe(0);
  moveTo('active');
  await until(isConnected);
  expect(countOpen()).toBe(1);

  moveTo('background');
  reportNetwork(true, 'cellular');
  await pass(300);
  expect(countOpen()).toBe(0);

  const onRecovered = jest.fn();
  client.on('connection.recovered', onRecovered);
  reportNetwork(true, 'wifi');
  moveTo('active');
  reportNetwork(true, 'cellular');
  await until(() => onRecovered.mock.calls.length > 0);
  await pass(300);
  expect(countOpen()).toBe(1);
  expect(onRecovered).toHaveBeenCalledTimes(1);
});

test('reconnects after the token has expired, as soon as there is a new one', async () => {
  giveTokens(1);
  const { client, isConnected } = connect();
  await until(isConnected);
  askToken.mockResolvedValue({ error: 'down' } as never);
  await pass(2000);
  service().dropSockets();
  const asked = client.queryChannels({ cid: 'messaging:none' });
  await pass(2000);
  giveTokens();
  moveTo('background', 'active');
  expect(await asked).toEqual([]);
  await until(() => client.wsConnection?.isHealthy);
  expect(countOpen()).toBe(1);
});

test('loads missed messages after the service couldn’t be reached for a while', async () => {
  const { client, isConnected } = connect();
  await until(isConnected);
  client.channel('messaging', 'one');
  const loadMissed = jest.fn(() => client.queryChannels({ cid: 'messaging:one' }));
  const { unsubscribe } = onChatReconnect(client, loadMissed);

  // The client's first connection is then given up, and it tries again.
  client.defaultWSTimeout = 100;
  mockNetwork.isDown = true;
  moveTo('background', 'active');
  await pass(500);
  mockNetwork.isDown = false;
  await until(() => loadMissed.mock.calls.length > 0);
  unsubscribe();
  expect(await loadMissed.mock.results[0]?.value).toEqual([]);
});
