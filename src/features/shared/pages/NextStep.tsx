import type { ReactNode } from 'react';

import { Banner, type IconName } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey } from '@/core/texts';

interface Props {
  icon: IconName;
  /** The text can contain the partner's name. */
  tr: TextKey;
  /** The buttons. */
  children: ReactNode;
}

/** Suggests what to do next after answering. */
export function NextStep({ icon, tr, children }: Props) {
  const { partnerName } = useCurrentPairing();
  return (
    <Banner
      icon={icon}
      tr={tr}
      trOptions={{ name: partnerName, partner_name: partnerName }}
      margin={0}
      opacity={0.95}
      paddingHorizontal={10}
    >
      {children}
    </Banner>
  );
}
