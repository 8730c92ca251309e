import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { QuestionsFeedbackOptions } from '@/content/rules';
import { ONBOARDING_QUESTION_ID } from '@/lib/config/contentIds';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { ConversationRatingBanner } from './ConversationRatingBanner';

jest.mock('@/core/logging');

const { service, signIn } = restService();
const path = `/conversations/question/${ONBOARDING_QUESTION_ID}/ratings/bringsUsTogether`;
const asks = () => screen.queryByText('Did this conversation bring you closer together?');

let setVisible: (isVisible: boolean) => void;

const renderRating = (onScrollTo?: () => void) =>
  renderScreen(() => {
    const [visible, set] = useState(true);
    setVisible = set;
    return (
      <ConversationRatingBanner
        visible={visible}
        conversationType="question"
        conversationId={ONBOARDING_QUESTION_ID}
        feedbackOptions={QuestionsFeedbackOptions}
        onScrollTo={onScrollTo}
      />
    );
  });

test('a refused rating is shown again with its reasons, and can be sent again', async () => {
  const ann = await signIn('ann');
  const scrollTo = jest.fn();
  renderRating(scrollTo);
  fireEvent.press(await screen.findByRole('radio', { name: 'Dislike' }));
  fireEvent.press(screen.getByText("It wasn't relevant for us"));
  fireEvent.press(screen.getByText('The topic was too sensitive'));
  await waitFor(() => expect(scrollTo).toHaveBeenCalled());

  service().faults.inject({ path, method: 'PUT', status: 409 });
  fireEvent.press(screen.getByText('Submit'));
  expect(asks()).toBeNull();
  await screen.findByText('Oops!');
  expect(screen.getByRole('checkbox', { name: 'The topic was too sensitive' })).toBeChecked();
  expect((await ann.call('HEAD', path)).status).toBe(404);

  fireEvent.press(screen.getByText('Submit'));
  await waitFor(async () => expect((await ann.call('HEAD', path)).status).toBe(200));
});

test('hides the rating when the partners’ answers are no longer complete', async () => {
  await signIn('tom');
  renderRating();
  await waitFor(() => expect(asks()).toBeTruthy());
  act(() => setVisible(false));
  expect(asks()).toBeNull();
});

test('doesn’t ask for a rating again', async () => {
  const ben = await signIn('ben');
  await ben.call('PUT', path, { bringsUsTogether: true, feedback: [] });
  renderRating();
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expect(asks()).toBeNull();
});
