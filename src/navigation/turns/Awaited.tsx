import { useEffect } from 'react';

import { useEffectEvent } from '@/lib/hooks';

interface Props {
  visible?: boolean;
  onHidden?: () => void;
}

/** Takes the place of a queued modal while its code loads, and reports itself hidden at once. */
export function Awaited({ visible, onHidden }: Props) {
  const hidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (!visible) hidden();
  }, [visible]);
  return null;
}
