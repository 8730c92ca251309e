import type { ReactNode } from 'react';

import { Banner, Column, Lottie, type IconName } from '@/components';
import { Animations } from '@/components/animations';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { useViewport } from '@/core/theme';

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

/** Hearts that rise over the screen after both partners have answered. */
export function Celebration() {
  const { width } = useViewport();
  return (
    <Column pointerEvents="none" inline="pos:absolute l:-20 b:0 ar:2.1 z:1" style={{ width }}>
      <Lottie
        once
        source={Animations.hearts()}
        inline="pos:absolute b:0"
        style={{ width, height: width * 1.78 }}
      />
    </Column>
  );
}
