import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';

import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { Colors } from '@/core/theme';

import { ComponentGallery, pageNames } from './ComponentGallery';

beforeEach(() =>
  render(
    <Provider store={store}>
      <SettingsProvider>
        <NavigationContainer>
          <ComponentGallery />
        </NavigationContainer>
      </SettingsProvider>
    </Provider>,
  ),
);

test('opens with the list of colours', () => {
  Object.keys(Colors).forEach(name => expect(screen.getByText(name)).toBeTruthy());
});

test.each(pageNames)('renders the page "%s"', name => {
  fireEvent.press(screen.getByRole('tab', { name }));
  expect(screen.getByRole('tab', { name })).toBeSelected();
});

test('each button shows an alert, unless it is disabled', () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  fireEvent.press(screen.getByRole('tab', { name: 'Buttons' }));
  const buttons = screen.getAllByRole('button', { name: "I'm a button" });
  buttons.forEach(button => fireEvent.press(button));
  expect(alert).toHaveBeenCalledTimes(buttons.length - 2);
  expect(alert).toHaveBeenCalledWith('Clicked');
});
