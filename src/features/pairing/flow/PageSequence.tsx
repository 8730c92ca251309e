import { useState } from 'react';

import { Swiper, type PageEvent } from '@/components';

import { keepPairingDraft, readPairingDraft } from '../usePairingDraft';
import type { InnerFlowProps } from './flowProps';
import { pageElement, type PageLook } from './pageElement';
import type { PageName } from './pageSequences';

type Props = PageLook & {
  flow: InnerFlowProps;
  names: PageName[];
  /** The first page that leads back, counted from 0. */
  backFrom?: number;
};

/** Pages one after the other; to go on from the last one ends the flow. */
export function PageSequence({ flow, names, backFrom = 1, ...look }: Props) {
  // Over another screen nothing is left of the flow after a restart: there it begins afresh.
  const resumes = !flow.canExit;
  const [reached] = useState(() => (resumes ? readPairingDraft().page : undefined));

  const onPageSelected = ({ index, outOfBound }: PageEvent) => {
    if (outOfBound === 'next') flow.onFinished();
    else if (resumes && index !== undefined) keepPairingDraft({ page: names[index] });
  };

  return (
    <Swiper
      initialIndex={Math.max(
        names.findIndex(name => name === reached),
        0,
      )}
      // The way back from the success would lead to pairing once more.
      hasBackButton={index => index >= backFrom && names[index] !== 'complete'}
      onPageSelected={onPageSelected}
    >
      {names.map(name => pageElement(name, flow, look))}
    </Swiper>
  );
}
