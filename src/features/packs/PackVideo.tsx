import type { Ref } from 'react';

import { useAnalytics } from '@/core/analytics';
import { GuidedVideoPlayer } from '@/features/conversations';
import type { Guide, QuestionPackRecord } from '@contract/content';

interface Props {
  pack: QuestionPackRecord;
  guide: Guide;
  ref: Ref<{ play: () => void }>;
}

/** The expert's video of a pack, and how much of it was seen. */
export function PackVideo({ pack, guide, ref }: Props) {
  const analytics = useAnalytics();
  const data = { id: pack.id, name: pack.invariantTitle };
  return (
    <GuidedVideoPlayer
      ref={ref}
      guide={guide}
      onStart={() => analytics.track('pack_video_played', data)}
      onClose={({ progress, muted }) =>
        analytics.track('pack_video_closed', {
          ...data,
          completion: progress.toFixed(2),
          audio: muted ? 'off' : 'on',
        })
      }
    />
  );
}
