import type { PageProps } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { answerOnboarding } from '@/core/profile';
import { OnboardingOptionCard } from '@/features/shared/onboardingKit';
import { toggleItem } from '@/lib/utils';
import type { OnboardingData } from '@contract/profileRequests';

import { QuestionPage, toAnswers, toEvent, useChosen } from './QuestionPage';

type Props = Pick<PageProps, 'next'> & { onboarding?: OnboardingData };

const NAME = 'OnboardingTopics';

/** Asks which areas of the relationship the user wants to work on. */
export function ScreenTopics({ next, onboarding }: Props) {
  const analytics = useAnalytics();
  const options = onboarding?.contentTopics ?? [];
  const [chosen, choose] = useChosen(NAME);
  const topics = toAnswers(options, chosen);

  const toggle = (id: string) => choose(toggleItem(chosen, id));

  const answer = () => {
    analytics.track('interests_areas', toEvent(options, chosen));
    void answerOnboarding({ topics });
    next();
  };

  return (
    <QuestionPage
      titleTr="onboarding.topics_title"
      descriptionTr="onboarding.topics_subtitle"
      hasAnswer={topics.length > 0}
      onAnswer={answer}
      testID="onboarding_topics_cta"
    >
      {options.map(({ id, ...option }) => (
        <OnboardingOptionCard
          key={id}
          {...option}
          selected={chosen.includes(id)}
          onPress={() => toggle(id)}
        />
      ))}
    </QuestionPage>
  );
}
ScreenTopics.displayName = NAME;
