import { sharingLink } from '@/core/sharing';
import { useTranslation } from '@/core/texts';
import { useShareText } from '@/features/shared';
import type { ExerciseRecord } from '@contract/content';

/** Lets the user send an exercise to friends, with an invitation to the app. */
export function useShareExercise({ id, title, author }: ExerciseRecord) {
  const t = useTranslation();
  const shareText = useShareText();
  return () => {
    const lines = [
      t('tips.share_body1'),
      t('tips.share_body2', { title, author: author?.name ?? '' }),
      sharingLink('tip'),
    ];
    return shareText(
      { message: lines.join('\n') },
      { content_type: 'Tips', item_id: id, source: 'tip' },
    );
  };
}
