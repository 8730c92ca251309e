import { renderHook } from '@testing-library/react-native';

const page = {
  offsetWidth: 390,
  offsetHeight: 844,
  getBoundingClientRect: () => ({ x: 0, y: 0 }),
};
const browserWindow = new EventTarget();

test('knows a new size of the window that no component has heard of', () => {
  Object.assign(globalThis, {
    document: { documentElement: page },
    addEventListener: browserWindow.addEventListener.bind(browserWindow),
    removeEventListener: browserWindow.removeEventListener.bind(browserWindow),
  });
  const { useFrame } = jest.requireActual<typeof import('./useFrame.web')>('./useFrame.web');
  renderHook(useFrame).unmount();
  page.offsetHeight = 600;
  browserWindow.dispatchEvent(new Event('resize'));
  expect(renderHook(useFrame).result.current.height).toBe(600);
});
