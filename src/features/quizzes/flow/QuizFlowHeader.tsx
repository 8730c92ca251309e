import {
  Column,
  FadeIn,
  Filler,
  Gap,
  HeaderButton,
  Label,
  ProgressBar,
  RightShape,
  Row,
} from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors, useSafeDimensions, useViewport, withAlpha } from '@/core/theme';
import type { QuizRecord } from '@contract/content';

const HEIGHT = 85;

/** Keeps the top of each page free for the header. */
export const TopGap = () => <Filler height={useSafeDimensions().top + HEIGHT} />;

/** Stands behind the statements. */
export function QuizBackground({ show }: { show: boolean }) {
  const { width } = useViewport();
  return (
    <Column aria-hidden pointerEvents="none" inline="@fill ov:hidden">
      <FadeIn visible={show} inline="f:1">
        <Gap top />
        <Filler height={84} />
        <RightShape color={Colors.passion3} width={width} />
      </FadeIn>
    </Column>
  );
}

interface Props {
  quiz: QuizRecord;
  page: number;
  /** Absent where there is no way back. */
  goBack?: () => void;
}

/** Names the quiz above its statements, and shows how far the user has come. */
export function QuizFlowHeader({ quiz, page, goBack }: Props) {
  const { heading, contentTopic, isD0, quizQuestions } = quiz;
  const t = useTranslation();
  const { top } = useSafeDimensions();
  const total = quizQuestions.length;
  const isQuestion = page > 0 && page <= total;
  return (
    <Column pointerEvents="box-none" inline="@top ph:20" style={{ paddingTop: top + 10 }}>
      <Row pointerEvents="box-none" inline="mnh:44">
        {goBack ? <HeaderButton icon="backIcon" onPress={goBack} style={{ marginTop: 0 }} /> : null}
        {isQuestion ? (
          <Column pointerEvents="none" inline="f:1 ml:12">
            <Label caption1Bold numberOfLines={1} color={Colors.primaryColor}>
              {isD0 ? t('weekly-quiz.welcome_quiz') : contentTopic?.name}
            </Label>
            <Label callout numberOfLines={1} color={Colors.primaryColor}>
              {heading}
            </Label>
          </Column>
        ) : null}
      </Row>
      {isQuestion ? (
        <ProgressBar
          progress={page / total}
          color={Colors.primaryColor}
          unfilledColor={withAlpha(Colors.primaryColor, 0.5)}
          borderRadius={2}
          inline="mt:10"
        />
      ) : null}
    </Column>
  );
}
