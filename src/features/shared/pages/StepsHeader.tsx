import { Column, FadeIn, Filler, HeaderButton, Label, ProgressBar, Row } from '@/components';
import { useBackButton } from '@/components/system/useBackButton';
import { useSafeDimensions, withAlpha } from '@/core/theme';

const HEIGHT = 85;

/** Space for the header at the top of a page. */
export const StepsGap = () => <Filler height={useSafeDimensions().top + HEIGHT} />;

interface Props {
  title?: string;
  subtitle: string;
  color: string;
  /** From 0 to 1. Without it only the back button is shown. */
  progress?: number;
  /** Undefined if the user can't go back. */
  goBack?: () => void;
  /** Whether there is a page to go back to. Otherwise going back leaves the screen. */
  hasPrevious?: boolean;
}

/** The header over a series of questions, with a progress bar. */
export function StepsHeader({ title, subtitle, color, progress, goBack, hasPrevious }: Props) {
  const { top } = useSafeDimensions();
  const isShown = progress !== undefined;
  // Handles the back buttons of the phone and the browser in the same way.
  useBackButton(hasPrevious, goBack);
  return (
    <Column pointerEvents="box-none" inline="@top ph:20" style={{ paddingTop: top + 10 }}>
      <Row pointerEvents="box-none" inline="mnh:44">
        {goBack ? <HeaderButton icon="backIcon" onPress={goBack} style={{ marginTop: 0 }} /> : null}
        <FadeIn visible={isShown} inline="f:1 ml:12">
          <Label caption1Bold numberOfLines={1} color={color}>
            {title}
          </Label>
          <Label caption1Bold numberOfLines={1} color={color}>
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
