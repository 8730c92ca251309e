import { useCallback, useState, type ReactNode } from 'react';

import { ActionSheetContext, type OpenSheet } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';

const ActionSheet = lazyPart(() => import('./ActionSheet').then(module => module.ActionSheet));

/**
 * Draws the sheets that components inside open with `useShowActionSheet`. If the code that draws them is still
 * loading, the sheet opens as soon as it has loaded.
 */
export function ActionSheets({ children }: { children: ReactNode }) {
  const [sheet, setSheet] = useState<Parameters<OpenSheet>>();
  const openSheet = useCallback<OpenSheet>((...opened) => setSheet(opened), []);
  return (
    <ActionSheetContext value={openSheet}>
      {children}
      {sheet ? <ActionSheet sheet={sheet} /> : null}
    </ActionSheetContext>
  );
}
