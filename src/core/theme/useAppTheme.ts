import { useMemo } from 'react';

import { darken, withAlpha, Colors } from './colors';
import { type AppDimensions, useAppDimensions } from './dimensions';
import { parseInline } from './inline/parseInline';
import { Styles } from './styles';
import { Typography } from './typography';

const constants = {
  colors: Colors,
  typography: Typography(Colors),
  styles: Styles,
  withAlpha,
  darken,
  parseInline,
};

export type Theme = typeof constants & { dimensions: AppDimensions };

/** The same record until the window or its insets change. */
export const useAppTheme = (): Theme => {
  const dimensions = useAppDimensions();
  return useMemo(() => ({ ...constants, dimensions }), [dimensions]);
};
