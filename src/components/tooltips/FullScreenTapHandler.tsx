import { createContext, useContext, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { useTranslation } from '@/core/texts';

import { Pressable } from '../pressing/Pressable';

interface TapHandler {
  /** Passes the next tap, wherever it is, to the callback instead of to the element there. */
  enableFullScreenTapHandler: (callback: () => void) => void;
}

const TapHandlerContext = createContext<TapHandler>({
  enableFullScreenTapHandler: () => undefined,
});

export const useFullScreenTapHandler = () => useContext(TapHandlerContext);

export function FullScreenTapHandlerProvider({ children }: PropsWithChildren) {
  const t = useTranslation();
  const [callback, setCallback] = useState<() => void>();
  const handler = useMemo(
    () => ({ enableFullScreenTapHandler: (next: () => void) => setCallback(() => next) }),
    [],
  );

  return (
    <TapHandlerContext.Provider value={handler}>
      {children}
      {callback ? (
        <Pressable
          noFeedback
          testID="tap_catcher"
          accessibilityLabel={t('misc.continue')}
          inline="@abs z:1"
          onPress={() => {
            setCallback(undefined);
            callback();
          }}
        />
      ) : null}
    </TapHandlerContext.Provider>
  );
}
