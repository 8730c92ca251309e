import { memo } from 'react';

import { NextFrame } from '@/components';
import type { TodayItem } from '@contract/content';

import { TodayFooter } from './TodayFooter';
import { TodayRow } from './TodayRow';

/** They fill a phone, so the first frame needn't wait for the others. */
const PER_FRAME = 2;

interface Props {
  entries: readonly TodayItem[];
  start?: number;
}

/** Renders a few entries in each frame, and then the footer. There are too few for a virtualised list. */
export const TodayEntries = memo(function TodayEntries({ entries, start = 0 }: Props) {
  const end = start + PER_FRAME;
  return (
    <>
      {entries.slice(start, end).map((entry, index) => (
        <TodayRow key={`${entry.type}_${index}`} entry={entry} />
      ))}
      <NextFrame>
        {end < entries.length ? <TodayEntries entries={entries} start={end} /> : <TodayFooter />}
      </NextFrame>
    </>
  );
});
