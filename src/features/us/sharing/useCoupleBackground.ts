import { useProfile } from '@/core/profile';

import { useBlurredImageUrl } from './SharingBackground';

/** The couple's photo, blurred. */
export function useCoupleBackground() {
  const { coupleImg } = useProfile().profile;
  const uri = useBlurredImageUrl(coupleImg?.url, 'bucket_storage');
  return coupleImg && { uri, blurHash: coupleImg.blurHash };
}
