import { Column, FadeIn, Filler, HeaderButton, Label, ProgressBar, Row } from '@/components';
import { useWayBack } from '@/components/pagers/useWayBack';
import { useSafeDimensions, withAlpha } from '@/core/theme';

const HEIGHT = 85;

/** Keeps the top of a page free for the header. */
export const StepsGap = () => <Filler height={useSafeDimensions().top + HEIGHT} />;

interface Props {
  title?: string;
  subtitle: string;
  color: string;
  /** From 0 to 1; without it only the button is there. */
  progress?: number;
  /** Absent where there is no way back. */
  goBack?: () => void;
  /** How many pages lead back from here; without any, going back leaves the screen. */
  depth: number;
}

/** Lies over pages that lead from question to question, and shows how far the user has come. */
export function StepsHeader({ title, subtitle, color, progress, goBack, depth }: Props) {
  const { top } = useSafeDimensions();
  const isShown = progress !== undefined;
  // The phone's and the browser's own ways back do the same.
  useWayBack(depth, goBack);
  return (
    <Column pointerEvents="box-none" inline="@top ph:20" style={{ paddingTop: top + 10 }}>
      <Row pointerEvents="box-none" inline="mnh:44">
        {goBack ? <HeaderButton icon="backIcon" onPress={goBack} style={{ marginTop: 0 }} /> : null}
        <FadeIn visible={isShown} inline="f:1 ml:12">
          <Label caption1Bold numberOfLines={1} color={color}>
            {title}
          </Label>
          <Label callout numberOfLines={1} color={color}>
            {subtitle}
          </Label>
        </FadeIn>
      </Row>
      <FadeIn visible={isShown}>
        <ProgressBar
          progress={progress}
          color={color}
          unfilledColor={withAlpha(color, 0.5)}
          borderRadius={2}
          inline="mt:10"
        />
      </FadeIn>
    </Column>
  );
}
