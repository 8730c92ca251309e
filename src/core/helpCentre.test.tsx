import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { userToken } from '@/core/identity';
import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { FeaturesContext } from '@/core/toggles';
import { recordedCalls } from '@/services/recording';
import { someFeatures } from '@tests/DataProviders';

import { useZendesk } from './helpCentre';

jest.mock('@/core/identity', () => ({
  useCurrentEmail: () => null,
  userToken: jest.fn(),
}));

let features = someFeatures();

const App = ({ children }: { children: ReactNode }) => (
  <SettingsProvider>
    <Provider store={store}>
      <FeaturesContext.Provider value={features}>{children}</FeaturesContext.Provider>
    </Provider>
  </SettingsProvider>
);
const calls = () =>
  recordedCalls('helpCentre').map(({ operation, inputs }) => [operation, ...inputs]);

test('identifies the user to the help centre by name, or by a token if that is on', async () => {
  const { result, rerender } = renderHook(useZendesk, { wrapper: App });
  const name = expect.stringMatching(/^name not set \| userId \| ios \| .*\/.* \| .+$/);
  expect(calls()).toEqual([['identifyAnonymously', { name, email: undefined }]]);

  jest.mocked(userToken).mockResolvedValue('signed token');
  features = someFeatures({ hasZendeskJWTAuthentication: true });
  rerender({});
  await waitFor(() => expect(calls().at(-1)).toEqual(['identifyByToken', 'signed token']));

  result.current();
  expect(calls().at(-1)).toEqual(['show', { withContact: true }]);
});
