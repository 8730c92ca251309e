import { DefaultTheme, type Theme } from '@react-navigation/native';
import { useMemo } from 'react';

import { useAppTheme } from '@/core/theme';

export function useNavigationTheme(): Theme {
  const { primaryColor, backgroundColor, textColor } = useAppTheme().colors;
  return useMemo(
    () => ({
      ...DefaultTheme,
      colors: {
        ...DefaultTheme.colors,
        primary: primaryColor,
        background: backgroundColor,
        text: textColor,
      },
    }),
    [primaryColor, backgroundColor, textColor],
  );
}
