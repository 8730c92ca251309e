const load = (isSteerable: boolean) => {
  jest.resetModules();
  jest.doMock('@/lib/config', () => ({ isSteerable }));
  return jest.requireActual<typeof import('./recording')>('./recording');
};

const inReach = () => ['recordedCalls', 'localServices'].filter(name => name in globalThis);

test('records calls and offers controls, except in a build for users', () => {
  for (const isSteerable of [false, true]) {
    const { controls, recordedCalls, recording } = load(isSteerable);
    controls('mail', { receive() {} });
    const mail = recording('mail', { send: (to: string) => `sent to ${to}` });
    expect(mail.send('ann@example.org')).toBe('sent to ann@example.org');

    const call = { service: 'mail', operation: 'send', inputs: ['ann@example.org'] };
    expect(recordedCalls()).toEqual(isSteerable ? [call] : []);
    expect(inReach()).toEqual(isSteerable ? ['recordedCalls', 'localServices'] : []);
  }
});
