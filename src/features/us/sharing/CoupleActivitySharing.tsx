import { Separator } from '@/components';
import { SharingBackgrounds } from '@/components/sharingBackgrounds';

import { UsActivityCard } from '../UsActivityCard';
import { useUsTab } from '../useUsTab';
import { Sharing } from './Sharing';
import { FRAME, Sticker, UserAvatarsSharingHeader } from './stickerParts';
import { useCoupleBackground } from './useCoupleBackground';

function CoupleActivitySticker() {
  const { summary } = useUsTab();
  return (
    <Sticker inline="pt:20">
      <UserAvatarsSharingHeader />
      <Separator inline="mv:12" />
      <UsActivityCard small summary={summary} />
    </Sticker>
  );
}

export function CoupleActivitySharing() {
  return (
    <Sharing
      background={useCoupleBackground() ?? SharingBackgrounds.STREAK}
      sticker={<CoupleActivitySticker />}
      stickerInline={FRAME}
      contentType="stats"
      itemId="n/a"
      source="us_tab"
    />
  );
}
