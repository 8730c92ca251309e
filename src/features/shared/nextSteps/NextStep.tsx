import type { ReactNode } from 'react';

import { Banner } from '@/components';
import type { IconName } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey } from '@/core/texts';

interface Props {
  icon: IconName;
  /** May name the partner. */
  tr: TextKey;
  /** The buttons. */
  children: ReactNode;
}

/** What the user can do once they have answered something. */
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
