import { act, fireEvent, render, screen } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';

import { SettingsProvider } from '@/core/settings';

import { canGreet } from './greeting';
import { SplashOverlay } from './SplashOverlay';

afterEach(() => jest.useRealTimers());

async function start({ isPlayerQuick }: { isPlayerQuick: boolean }) {
  jest.useFakeTimers();
  const end = jest.fn();
  render(<SplashOverlay onCompleted={end} />, { wrapper: SettingsProvider });
  await act(() => jest.advanceTimersByTimeAsync(100));
  const player = screen.UNSAFE_getByType(LottieView);
  if (isPlayerQuick) fireEvent(player, 'animationLoaded');
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(end).toHaveBeenCalled();
}

test('nobody waits twice for a greeting whose player starts too late', async () => {
  await start({ isPlayerQuick: true });
  expect(await canGreet()).toBe(true);
  await start({ isPlayerQuick: false });
  expect(await canGreet()).toBe(false);
});
