import type { useGetToday } from '@/content/today';
import type { ScreenNavigation } from '@/navigation/routes';

const SOURCE = 'reminder';

/** Opens the first of today's activities that the user hasn't done; nothing when all are. */
export function openReminder(
  today: ReturnType<ReturnType<typeof useGetToday>>,
  to: ScreenNavigation,
) {
  if (!today) return;
  const { partnerQuiz, dailyQuestion, coupleGame } = today;
  if (partnerQuiz && !partnerQuiz.userHappiness) to.goToQuizIntro(partnerQuiz.id, SOURCE);
  else if (dailyQuestion && !dailyQuestion.hasUserAnswer) to.goToQuestion(dailyQuestion.id, SOURCE);
  else if (coupleGame && !coupleGame.hasUserAnswer) to.goToCoupleGame(coupleGame.id, SOURCE);
}
