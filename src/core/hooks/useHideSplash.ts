import { hide, setOptions } from 'expo-splash-screen';

import { useOnce } from './useOnChange';

const MS_TO_DRAW = 50;

/** Fades the boot splash out once what replaces it has been drawn. */
export const useHideSplash = (): void =>
  useOnce(() => {
    setTimeout(() => {
      setOptions({ fade: true });
      hide();
    }, MS_TO_DRAW);
  });
