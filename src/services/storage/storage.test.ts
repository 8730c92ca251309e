import { Platform } from 'react-native';

import { openEncryptedStore } from '.';
import { openStore } from './openStore';

const mockBuild = { development: false };
jest.mock('@/lib/config', () => ({ dev: () => mockBuild.development }));
jest.mock('./openStore', () => ({ openStore: jest.fn() }));

const KEY = 'k'.repeat(32);

test.each([
  ['a release build for phones', { development: false, os: 'android' }, undefined, 'refused'],
  ['a release build for phones', { development: false, os: 'ios' }, 'short', 'refused'],
  ['a release build for phones', { development: false, os: 'ios' }, KEY, [KEY]],
  ['a development build', { development: true, os: 'ios' }, undefined, []],
  ['the browser', { development: false, os: 'web' }, undefined, []],
] as const)('%s %j with the key %s: %j', (_, { development, os }, key, expected) => {
  mockBuild.development = development;
  jest.replaceProperty(Platform, 'OS', os);
  const open = () => openEncryptedStore('store', key);
  if (expected === 'refused') {
    expect(open).toThrow('needs a key of 32 characters');
    return;
  }
  open();
  expect(openStore).toHaveBeenLastCalledWith('store', ...expected);
});
