import { memo, useEffect, useRef, useState, type ReactNode } from 'react';

import { lazyPart } from '@/core/lazyParts';

import { useTurn } from '../turns';
import type { AlertContents } from './alertContents';
import { AlertContext } from './AlertContext';
import { BannerLayer } from './BannerLayer';
import { createAlerts } from './createAlerts';

const Backdrop = lazyPart(() =>
  import('@/components/images/Backdrop').then(module => module.Backdrop),
);

interface Props {
  /** What the progress banners show; read once. */
  contents?: AlertContents;
  /** Nothing may be told now: the app is locked. */
  muted?: boolean;
  children: ReactNode;
}

export const AlertProvider = memo(function AlertProvider({
  contents = {},
  muted = false,
  children,
}: Props) {
  const isMuted = useRef(muted);
  useEffect(() => {
    isMuted.current = muted;
  }, [muted]);
  const [context] = useState(() => createAlerts(contents, () => isMuted.current));
  const { head, visible } = useTurn(context.flash);

  return (
    <AlertContext.Provider value={context}>
      {children}
      {head?.item.dims ? <Backdrop visible={visible} /> : null}
      <BannerLayer banners={context.dropDown} />
      <BannerLayer banners={context.flash} />
    </AlertContext.Provider>
  );
});
