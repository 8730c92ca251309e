import { lazyPart } from '@/core/lazyParts';

import { Awaited, useTurn, type Turns } from '../turns';
import type { Banner } from './banner';

const BannerView = lazyPart(
  () => import('./BannerView').then(module => module.BannerView),
  Awaited,
);

export function BannerLayer({ banners }: { banners: Turns<Banner> }) {
  const { head, visible } = useTurn(banners);
  if (!head) return null;
  return (
    <BannerView
      key={head.key}
      banner={head.item}
      visible={visible}
      hide={banners.hide}
      onHidden={() => banners.hasLeft(head)}
    />
  );
}
