import { useCallback, useState, type ReactNode } from 'react';
import { flushSync } from 'react-dom';

import { ActionSheetContext, type OpenSheet } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';

import { DialogLoading } from '../loading/DelayedLoading';
import { useBackButton } from '../system/useBackButton';

const ActionSheet = lazyPart(
  () => import('./ActionSheet').then(module => module.ActionSheet),
  DialogLoading,
);

/**
 * Draws the sheets that components inside open with `useShowActionSheet`. If the code that draws them is still
 * loading, the sheet opens as soon as it has loaded.
 */
export function ActionSheets({ children }: { children: ReactNode }) {
  const [sheet, setSheet] = useState<Parameters<OpenSheet>>();
  const openSheet = useCallback<OpenSheet>((options, onChoice) => {
    const choose: typeof onChoice = position => {
      // The sheet returns the focus first. So a dialog or screen that opens now knows where to return it in turn.
      flushSync(() => setSheet(undefined));
      return onChoice(position);
    };
    setSheet([options, choose]);
  }, []);
  useBackButton(sheet !== undefined, () => setSheet(undefined));
  return (
    <ActionSheetContext value={openSheet}>
      {children}
      {sheet ? <ActionSheet sheet={sheet} /> : null}
    </ActionSheetContext>
  );
}
