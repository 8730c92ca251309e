import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';

import { clearSettings, getSetting, SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { initI18n } from '@/core/texts';

import { reactionEmoji } from './answers/EmojiPicker';
import { PartnerBubbleRow } from './answers/PartnerBubbleRow';
import { UserBubbleRow } from './answers/UserBubbleRow';
import { UserBubble } from './avatars/UserBubble';
import { HighlightLabel } from './HighlightLabel';
import { PrivacyDisclaimer } from './pages/PrivacyDisclaimer';

const Stack = createStackNavigator();

const App = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <SettingsProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Screen">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SettingsProvider>
  </Provider>
);
const show = (element: ReactElement) => render(element, { wrapper: App });

beforeAll(() => initI18n());
beforeEach(() => clearSettings());

describe('UserBubble', () => {
  test.each([
    ['a nameless user', { isUser: true }, 'Me'],
    ['a nameless partner', {}, 'M'],
    ['an accented letter', { name: 'élodie' }, 'É'],
    ['an emoji, whole', { name: '🦊 Ben' }, '🦊'],
    ['a name like the placeholder', { name: 'Me' }, 'Me'],
  ])('shows %s', (_, props, initial) => {
    show(<UserBubble {...props} />);
    expect(screen.getByText(initial)).toBeTruthy();
  });
});

describe('the answers of a couple', () => {
  test('offer a reaction to the partner’s answer only when it is visible', () => {
    const addReaction = jest.fn();
    const row = (isLocked: boolean, reaction?: string) => (
      <PartnerBubbleRow
        answer="Paris"
        {...{ addReaction, reaction }}
        showLocked={isLocked}
        edited
      />
    );
    const view = show(row(true));
    expect(screen.queryByText(/Paris|Add a reaction|Edited/)).toBeNull();

    view.rerender(row(false));
    fireEvent.press(screen.getByText('Add a reaction'));
    view.rerender(row(false, '❤️'));
    fireEvent.press(screen.getByText('You reacted with: ❤️'));
    expect(addReaction).toHaveBeenCalledTimes(2);
  });

  test('show the partner’s reaction to the user’s answer, which isn’t a button', () => {
    show(<UserBubbleRow answer="Rome" partnerName="Ben" reaction="❤️" editable={false} />);
    expect(screen.getByText('Ben reacted with: ❤️')).toBeTruthy();
    expect(screen.queryAllByRole('button')).toEqual([]);
  });

  test('have a list of reactions with one emoji each', () => {
    const { length } = reactionEmoji.filter(
      emoji =>
        [...new Intl.Segmenter('en', { granularity: 'grapheme' }).segment(emoji)].length === 1,
    );
    expect(length).toBe(63);
  });
});

describe('HighlightLabel', () => {
  test.each([
    ['the first occurrence', { children: 'Ann and Ann', highlight: 'Ann' }, 'Ann and Ann'],
    [
      'the place of a token',
      { children: 'So * won', replace: '*', highlight: 'Ann' },
      'So Ann won',
    ],
  ])('highlights %s', (_, props, text) => {
    show(<HighlightLabel {...props} highlightProps={{ testID: 'highlighted' }} />);
    expect(screen.getByText(text)).toBeTruthy();
    expect(screen.getByTestId('highlighted')).toHaveTextContent('Ann');
  });

  test('renders a text without a highlight unchanged', () => {
    show(<HighlightLabel>Plain</HighlightLabel>);
    expect(screen.getByText('Plain')).toBeTruthy();
  });
});

describe('PrivacyDisclaimer', () => {
  const setting = 'seenPrivacyDisclaimerDailyQuestion';
  const note = (shouldShow: boolean) => <PrivacyDisclaimer {...{ shouldShow, setting }} />;
  const isShown = () => screen.queryByText(/Your answers are private/) !== null;

  test('disappears for good after the user has answered', () => {
    const view = show(note(true));
    expect(isShown()).toBe(true);
    view.rerender(note(false));
    expect(getSetting(setting)).toBe(true);
    view.rerender(note(true));
    expect(isShown()).toBe(false);
  });

  test('is shown again if the question was answered before it opened', () => {
    const view = show(note(false));
    view.rerender(note(true));
    expect(isShown()).toBe(true);
    expect(getSetting(setting)).toBe(false);
  });
});
