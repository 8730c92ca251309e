import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Label } from '@/components';
import { SupportedLanguages } from '@contract/profile';
import { wipeDevice } from '@tests/device';
import { renderScreen } from '@tests/renderScreen';

import { useShowInclusivityDisclaimerModal } from './useShowInclusivityDisclaimerModal';

jest.mock('@/core/logging');

const { English, French, German } = SupportedLanguages;

function Languages() {
  const showDisclaimer = useShowInclusivityDisclaimerModal();
  return [English, French, German].map(language => (
    <Label key={language} onPress={() => showDisclaimer(language)}>
      {language}
    </Label>
  ));
}

const choose = (language: SupportedLanguages) => fireEvent.press(screen.getByText(language));
const notice = () => screen.queryByText('About Inclusive Writing');

test('shows the notice in some languages, until the user has confirmed it', async () => {
  wipeDevice();
  renderScreen(Languages);
  await screen.findByText(English);
  choose(English);
  expect(notice()).toBeNull();

  choose(German);
  fireEvent.press(await screen.findByText('I understand'));
  await waitFor(() => expect(notice()).toBeNull());
  choose(French);
  expect(notice()).toBeNull();
});
