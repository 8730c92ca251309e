import { screen, waitFor } from '@testing-library/react-native';

import { useDailyQuestion } from '@/content/questions';
import { ONBOARDING_QUESTION_ID } from '@/lib/config';
import { renderScreen } from '@tests/renderScreen';
import { rememberSignIn, restService } from '@tests/restService';

import { couple } from '../../../../server/testing/visitor';
import { OnboardingQuestion } from './OnboardingQuestion';

jest.mock('@/core/logging');

const { service } = restService();

function Page() {
  const { question } = useDailyQuestion(ONBOARDING_QUESTION_ID, { marksViewed: false });
  return question ? <OnboardingQuestion isVisible canSkip={false} question={question} /> : null;
}

test('marks the partner’s answer as seen after the user has read it here', async () => {
  const { ann, ben } = await couple(service());
  const questionId = ONBOARDING_QUESTION_ID;
  for (const one of [ann, ben])
    await one.call('POST', '/questions', { questionId, message: one.userId });
  rememberSignIn(ann.userId);
  renderScreen(Page);
  await screen.findByText(ben.userId);
  const getQuestion = async () =>
    (await ann.call('GET', `/conversations/question/${questionId}`)).data;
  await waitFor(async () =>
    expect(await getQuestion()).toMatchObject({ hasNonViewedAnswer: false }),
  );
});
