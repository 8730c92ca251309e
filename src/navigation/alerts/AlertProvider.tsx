import { createContext, useContext, memo, useEffect, useState, type ReactNode } from 'react';

import { lazyPart } from '@/core/lazyParts';

import { useDisplayed, type DisplayQueue } from '../displayQueue';
import type { AlertContents, Banner } from './banners';
import { type Alerts, createAlerts } from './createAlerts';

const AlertContext = createContext<Alerts | undefined>(undefined);

export function useAlertContext() {
  const context = useContext(AlertContext);
  if (!context) throw new Error('useAlert can only be used within an AlertProvider');
  return context;
}

/** Short messages over whatever is on screen. */
export const useAlert = () => useAlertContext().alerts;

const Backdrop = lazyPart(() =>
  import('@/components/images/Backdrop').then(module => module.Backdrop),
);

interface AlertProviderProps {
  /** The contents of the progress banners. Read only at the first render. */
  contents?: AlertContents;
  /** Suppresses messages, because the app is locked. */
  muted?: boolean;
  children: ReactNode;
}

export const AlertProvider = memo(function AlertProvider({
  contents = {},
  muted = false,
  children,
}: AlertProviderProps) {
  const [context] = useState(() => createAlerts(contents, muted));
  useEffect(() => context.mute(muted), [context, muted]);
  const { head, visible } = useDisplayed(context.flash);

  return (
    <AlertContext.Provider value={context}>
      {children}
      {head?.item.dims ? <Backdrop visible={visible} /> : null}
      <BannerLayer banners={context.dropDown} />
      <BannerLayer banners={context.flash} />
    </AlertContext.Provider>
  );
});

const BannerView = lazyPart(() => import('./BannerView').then(module => module.BannerView));

function BannerLayer({ banners }: { banners: DisplayQueue<Banner> }) {
  const { head, visible } = useDisplayed(banners);
  if (!head) return null;
  return <BannerView key={head.key} banner={head.item} visible={visible} hide={banners.hide} />;
}
