import { useState } from 'react';

import { useTranslation } from '@/core/texts';
import type { TextKey } from '@/core/texts';

const NAMES: TextKey[] = ['packs.unanswered', 'packs.answered'];

/** The tabs for unanswered and answered packs. */
export function usePackTabs(answeredCounter = 0) {
  const t = useTranslation();
  const [selected, onSelected] = useState(0);
  const tabs = NAMES.map((name, index) => ({
    name: t(name),
    counter: index === 1 && answeredCounter > 0 ? answeredCounter : undefined,
  }));
  return { showsAnswered: selected === 1, tabs: { tabs, selected, onSelected, separator: true } };
}
