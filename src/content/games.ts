import { useCallback, useRef } from 'react';

import { useTrackOpenOnData } from '@/core/analytics';
import { CoupleGamesApi } from '@/core/api';
import { confirmed } from '@/core/requests';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useModalManagerTriggers } from '@/navigation/postActivity';
import type { CoupleGameAnswer } from '@contract/games';

import { useBookmarkButton } from './bookmarks';
import { useChangeItem, useItem, verified } from './items';
import { useTrackData } from './rules';
import { useIncrementSummary } from './summary';

/** Sends the answers and resolves to whether that worked. If not, it shows an alert and changes nothing. */
function useAnswerGame(id: string) {
  const changeItem = useChangeItem();
  const incrementSummary = useIncrementSummary();
  const { gameCompleted } = useModalManagerTriggers();
  const showErrorAlert = useShowErrorAlert();
  return useCallback(
    async (answers: CoupleGameAnswer[]) => {
      const { data, item, error } = await verified(
        confirmed(CoupleGamesApi.answer(id, answers), ({ results }) => results?.success),
        'game',
        id,
        game => game.hasUserAnswer,
      );
      if (error) {
        showErrorAlert({ source: 'couple_game', error });
        return false;
      }
      void gameCompleted();
      const answered = data?.results?.coupleGame ?? item;
      // Keep the cached bookmark, which may have changed since the request was sent. A copy that already has
      // the user's answers is newer than this reply, and may have the partner's.
      await changeItem('game', id, {
        to: ({ bookmarked, hasUserAnswer }) => (hasUserAnswer ? {} : { ...answered, bookmarked }),
      });
      incrementSummary('userGameCount');
      return true;
    },
    [id, changeItem, incrementSummary, gameCompleted, showErrorAlert],
  );
}

export function useCoupleGame(id = '', source?: string) {
  const { item: game, error, loading, refresh } = useItem('game', id);
  useTrackOpenOnData('conversation_opened', useTrackData({ item: game, type: 'game' }, source));
  const answerGame = useAnswerGame(id);

  const changeItem = useChangeItem();
  const isMarking = useRef(false);
  /** Marks the result as seen. */
  const viewGame = useCallback(async () => {
    if (!game?.hasNonViewedAnswer || isMarking.current) return;
    isMarking.current = true;
    const { data } = await CoupleGamesApi.view(game.id);
    isMarking.current = false;
    if (data?.updated)
      await changeItem('game', game.id, { to: () => ({ hasNonViewedAnswer: false }) });
  }, [game, changeItem]);

  const bookmark = useBookmarkButton({ item: game, itemType: 'game', source: 'game' });
  return { game, error, loading, refresh, answerGame, viewGame, bookmark };
}
