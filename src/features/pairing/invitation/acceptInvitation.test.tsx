import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ProfileActions, store } from '@/core/store';
import { renderScreen } from '@tests/renderScreen';
import { rememberSignIn, restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { PairingIntroCommon } from './PairingIntroCommon';

jest.mock('@/core/logging');

const { service } = restService();

test.each([
  { others: [], way: 'onTwained' },
  { others: ['Cleo'], way: 'close' },
])(
  'after accepting an invitation, with $others as a new partner in the meantime, calls `$way`',
  async ({ others, way }) => {
    const userId = `ann-${way}`;
    rememberSignIn(userId);
    const ann = await member(service(), userId);
    const ben = await member(service(), `ben-${way}`, 'Ben');
    store.dispatch({ type: ProfileActions.REPLACE_PROFILE, payload: await ann.profile() });

    const ways: string[] = [];
    const take = (name: string) => () => void ways.push(name);
    renderScreen(() => (
      <PairingIntroCommon
        partnerPairingCode={ben.pairingCode}
        onTwained={take('onTwained')}
        onPairWithSomeoneElse={take('onPairWithSomeoneElse')}
        close={take('close')}
      />
    ));
    const accept = await screen.findByText('Pair with Ben');
    for (const name of others) {
      const { pairingCode } = await member(service(), name, name);
      await ann.call('POST', '/pairing', { pairingCode });
    }
    fireEvent.press(accept);
    await waitFor(() => expect(ways).toEqual([way]));
    const alerts = screen.queryAllByText('There was an error with the request');
    expect(alerts).toHaveLength(others.length);
  },
);
