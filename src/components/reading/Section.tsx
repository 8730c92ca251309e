import { memo, type ReactNode } from 'react';

import { type TextKey, useTranslation } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column, Row } from '../layout/boxes';
import { Filler } from '../layout/spacing';
import { RightShape } from '../logos';
import { Pressable } from '../pressing/Pressable';
import { FittedLabel } from '../text/FittedLabel';
import { Label, type LabelProps } from '../text/Label';

/** Half of the logo, cut off by the right edge, behind the first section of a feed. */
function HeartBackground({ children }: { children?: ReactNode }) {
  const { normalizeWidth } = useViewport();
  return (
    <>
      <Column inline="pos:absolute t:0 r:0 b:0 ov:hidden z:-2">
        <RightShape width={normalizeWidth(180)} fill={Colors.secondaryColor} />
      </Column>
      <Column inline="pt:20">{children}</Column>
    </>
  );
}

interface SectionProps extends Omit<LabelProps, 'onPress' | 'tr' | 'trOptions'> {
  title?: string;
  titleTr?: TextKey;
  subtitle?: string;
  subtitleTr?: TextKey;
  /** Opens everything that the section has. With it the section shows a link. */
  onPress?: () => void;
  /** The number shown in that link. */
  count?: number;
  onShare?: () => void;
  /** Margins above and below the heading. */
  mt?: number;
  mb?: number;
  /** Padding around the body. */
  padding?: number;
  /** The first section of a feed, which has half of the logo behind it. */
  first?: boolean;
}

/** Smaller on the side of the link. */
const shareSlop = { top: 20, right: 20, bottom: 20, left: 6 };

export const Section = memo(function Section({
  title: givenTitle,
  titleTr,
  subtitle: givenSubtitle,
  subtitleTr,
  onPress,
  count,
  onShare,
  mt = 10,
  mb = 20,
  padding = 0,
  first = false,
  children,
  ...heading
}: SectionProps) {
  const t = useTranslation();
  const title = givenTitle ?? (titleTr && t(titleTr));
  const subtitle = givenSubtitle ?? (subtitleTr && t(subtitleTr));
  const marginBelow = padding > 0 ? 0 : givenSubtitle ? 20 : mb;

  return (
    <Column>
      <Row inline={`mh:20 mt:${mt} mb:${marginBelow}`}>
        <FittedLabel title2 accessibilityRole="header" {...heading}>
          {title}
        </FittedLabel>
        <Filler min={4} />
        {onPress ? (
          <Pressable onPress={onPress}>
            <Label
              callout
              numberOfLines={1}
              color={Colors.primaryColor}
              tr={count ? 'home.see_all_count' : 'home.see_all'}
              trOptions={{ count }}
            />
          </Pressable>
        ) : null}
        {onShare ? (
          <ImageIcon icon="shareIcon" onPress={onShare} hitSlop={shareSlop} inline="ml:12" />
        ) : null}
      </Row>
      {subtitle ? (
        <Row inline={`mh:20 mb:${first ? 10 : mb}`}>
          <FittedLabel caption1>{subtitle}</FittedLabel>
        </Row>
      ) : null}
      <Column inline={`ph:${padding} pb:${padding} pt:${first ? 0 : padding}`}>
        {first ? <HeartBackground>{children}</HeartBackground> : children}
      </Column>
    </Column>
  );
});
