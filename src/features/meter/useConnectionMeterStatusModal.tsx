import { useCallback } from 'react';

import { useConnectionMeter } from '@/content/meter';
import { lazyPart } from '@/core/lazyParts';
import { useSafeDimensions } from '@/core/theme';
import { useModalManager } from '@/navigation/modals';

const ConnectionMeterStatusModal = lazyPart(() =>
  import('./ConnectionMeterStatusModal').then(module => module.ConnectionMeterStatusModal),
);

export function useConnectionMeterStatusModal() {
  const { data } = useConnectionMeter();
  const { show } = useModalManager();
  const { top } = useSafeDimensions();
  const userScore = data?.userConnectionMeter.score;
  const partnerScore = data?.partnerConnectionMeter.score;

  const showConnectionMeterStatusModal = useCallback(
    () =>
      show(
        <ConnectionMeterStatusModal
          userScore={userScore}
          partnerScore={partnerScore}
          modalInline={`jc:flex-start mt:${top + 20}`}
        />,
      ),
    [show, top, userScore, partnerScore],
  );
  return { showConnectionMeterStatusModal };
}
