import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { clearRequestCache } from '@/core/cache';
import { aQuestion } from '@tests/builders/conversations';
import { changeProfile, DataProviders, storeSettings } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { useUsTabBarOptions } from './useUsTabBarOptions';
import { UsTab } from './UsTab';

jest.mock('@/core/logging');

const { signIn } = restService();
const CHECKLIST = [
  'coverPhoto',
  'profilePhoto',
  'anniversary',
  'personalInformation',
  'coupleInformation',
];

beforeEach(() => clearRequestCache());

test('shows dashes for the partner’s missing numbers, and no button to share', async () => {
  const ann = await signIn('single');
  await ann.call('POST', '/questions', { questionId: aQuestion().id, message: 'Yes' });
  renderScreen(UsTab, { tab: 'activity' });
  for (const figure of ['Conversations Answered', 'Current Streak Days'])
    expect(await screen.findByLabelText(`${figure}. single: 1. My Partner: -`)).toBeTruthy();
  expect(screen.queryByText('Share your stats')).toBeNull();

  fireEvent.press(screen.getAllByText('Profile')[0]!);
  expect(await screen.findByText('Complete your profile')).toBeTruthy();
});

test.each([
  ['has no account, but answers to lose', { hasAccount: false, answers: 1, hasVisited: true }, 1],
  ['has neither account nor answers', { hasAccount: false, hasVisited: true }, undefined],
  ['has never looked in', {}, '!'],
  ['has looked in', { hasVisited: true }, undefined],
  ['has completed the profile elsewhere', { completed: CHECKLIST }, undefined],
] as const)('the tab’s badge for a user who %s: %#', async (_, user, badge) => {
  const {
    hasAccount = true,
    answers = 0,
    hasVisited = false,
    completed = [],
  } = { ...user } as {
    hasAccount?: boolean;
    answers?: number;
    hasVisited?: boolean;
    completed?: string[];
  };
  const ann = await signIn(`badge-${hasAccount}-${answers}`);
  if (answers) await ann.call('POST', '/questions', { questionId: aQuestion().id, message: 'Yes' });
  changeProfile({ hasAccount, completedProfileChecklist: [...completed] });
  storeSettings({ visitedUsTab: hasVisited });
  const { result } = renderHook(useUsTabBarOptions, { wrapper: DataProviders });
  await waitFor(() => expect(result.current.tabBarBadge).toBe(badge));
});
