import type { Ref } from 'react';

import { useTrackData } from '@/content/rules';
import { useAnalytics } from '@/core/analytics';
import { GuidedVideoPlayer, type VideoHandle } from '@/features/conversations';
import type { Guide } from '@contract/content';

interface VideoProps {
  conversation: Parameters<typeof useTrackData>[0];
  guide: Guide;
  ref: Ref<VideoHandle>;
}

/** The expert's video of a question. Tracks how much of it was watched. */
export function QuestionVideo({ conversation, guide, ref }: VideoProps) {
  const analytics = useAnalytics();
  const data = useTrackData(conversation);
  return (
    <GuidedVideoPlayer
      ref={ref}
      guide={guide}
      onStart={() => analytics.track('conversation_video_played', data)}
      onClose={({ progress, muted }) =>
        analytics.track('conversation_video_closed', {
          ...data,
          completion: progress.toFixed(2),
          audio: muted ? 'off' : 'on',
        })
      }
    />
  );
}
