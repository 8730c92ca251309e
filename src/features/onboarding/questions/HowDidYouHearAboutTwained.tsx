import { useMemo } from 'react';

import { Column, type PageProps } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { answerOnboarding } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import type { OnboardingData } from '@contract/profileRequests';

import { useChosen } from '../progress/useChosen';
import { shuffled, toAnswers, toEvent } from './answers';
import { AttributionOption } from './AttributionOption';
import { QuestionPage } from './QuestionPage';

type Props = Pick<PageProps, 'next'> & { onboarding?: OnboardingData };

const NAME = 'Attribution';

export function HowDidYouHearAboutTwained({ next, onboarding }: Props) {
  const t = useTranslation();
  const analytics = useAnalytics();
  const attributionOptions = onboarding?.attributionOptions;
  // What stands first is chosen more often.
  const options = useMemo(() => shuffled(attributionOptions ?? []), [attributionOptions]);
  const [chosen, choose] = useChosen(NAME);
  const [attribution] = toAnswers(options, chosen);

  const answer = () => {
    analytics.track('hdyhau', toEvent(options, chosen));
    void answerOnboarding({ attribution });
    next();
  };

  return (
    <QuestionPage
      titleTr="onboarding.how_did_you_hear_title"
      skipTr="interests.skip_cta"
      onSkip={next}
      hasAnswer={attribution !== undefined}
      onAnswer={answer}
      testID="onboarding_attribution_cta"
    >
      <Column role="radiogroup" aria-label={t('onboarding.how_did_you_hear_title')}>
        {options.map(({ id, name }) => (
          <AttributionOption
            key={id}
            name={name}
            isSelected={chosen.includes(id)}
            onPress={() => choose([id])}
          />
        ))}
      </Column>
    </QuestionPage>
  );
}
HowDidYouHearAboutTwained.displayName = NAME;
