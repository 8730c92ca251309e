import { useMemo } from 'react';

import { Column, Label, Pressable, RadioButton, Row, type PageProps } from '@/components';
import { useAnalytics } from '@/core/analytics';
import { answerOnboarding } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import type { OnboardingData } from '@contract/profileRequests';

import { QuestionPage, shuffled, toAnswers, toEvent, useChosen } from './QuestionPage';

interface AttributionOptionProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
}

const AttributionOption = ({ name, isSelected, onPress }: AttributionOptionProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    accessibilityLabel={name}
    onPress={onPress}
    inline={[
      'br:4 mh:20 mb:10',
      // The border takes two points on each side.
      isSelected ? 'bw:2 bc:@primaryColor bg:@primaryColorLighter p:16' : 'bg:@light p:18',
    ]}
  >
    <Row>
      <RadioButton isChecked={isSelected} />
      <Label callout inline="f:1 ml:16">
        {name}
      </Label>
    </Row>
  </Pressable>
);

type Props = Pick<PageProps, 'next'> & { onboarding?: OnboardingData };

const NAME = 'Attribution';

export function HowDidYouHearAboutTwained({ next, onboarding }: Props) {
  const t = useTranslation();
  const analytics = useAnalytics();
  const attributionOptions = onboarding?.attributionOptions;
  // Shuffled, as the first options are chosen more often.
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
