import { useEffect } from 'react';

import { useEffectEvent } from '@/lib/hooks';

interface Props {
  visible?: boolean;
  onHidden?: () => void;
}

/** Stands for what is shown in turn while its code loads: asked to leave, it has left. */
export function Awaited({ visible, onHidden }: Props) {
  const hidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (!visible) hidden();
  }, [visible]);
  return null;
}
