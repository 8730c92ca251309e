import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { getItem, ItemKeys } from '@/core/settings';
import { FeaturesContext } from '@/core/toggles';
import { someFeatures, DataProviders } from '@tests/DataProviders';

import { useUserBootstrap } from './useUserBootstrap';

jest.mock('@/core/logging');
jest.mock('./initUser', () => {
  throw new Error('The network is gone');
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <DataProviders>
    <FeaturesContext.Provider value={someFeatures({})}>{children}</FeaturesContext.Provider>
  </DataProviders>
);

test('a sign-up fails if its code can’t be loaded, and can be continued later', async () => {
  const { result } = renderHook(useUserBootstrap, { wrapper });
  const account = {
    success: true,
    isNewUser: true,
    userId: 'ann',
    email: 'ann@example.com',
  } as const;
  await act(async () => expect(await result.current(account)).toEqual({ success: false }));
  expect(getItem(ItemKeys.unfinishedSignUp)).toBe('ann');
});
