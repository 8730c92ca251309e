import { Column, CroppedImage, HeaderButton, Image, imageToSource, Label, Row } from '@/components';
import { Colors, useAppDimensions } from '@/core/theme';
import { BookmarkHeaderIcon } from '@/features/shared';
import type { QuizRecord } from '@contract/content';

interface Props extends Partial<Pick<QuizRecord, 'cover' | 'image' | 'bookmarked'>> {
  title?: string;
  heading: string;
  goBack?: () => void;
  dismiss?: () => void;
  bookmark?: () => void;
}

function Backdrop({ cover, image }: Props) {
  const { coverRatio, imageRatio } = useAppDimensions();
  if (cover?.url) {
    return (
      <Image
        source={{ uri: cover.url }}
        placeholderColor={Colors.passion3}
        style={{ position: 'absolute', top: 10, right: 0, bottom: 0, aspectRatio: coverRatio }}
      />
    );
  }
  if (!image) return null;
  return (
    <CroppedImage
      background
      crop="top"
      aspectRatio={imageRatio}
      source={imageToSource(image)}
      placeholderColor={Colors.passion3}
    />
  );
}

export function QuizHeader(props: Props) {
  const { title, heading, goBack, dismiss, bookmark, bookmarked } = props;
  return (
    <Column pointerEvents="box-none" inline="f:1 ov:hidden">
      <Column pointerEvents="none" inline="@fill bg:@passion3">
        <Backdrop {...props} />
      </Column>
      <Column pointerEvents="box-none" inline="@fill ph:20 pt:10 pb:20">
        {/* The buttons already have a margin for the status bar. */}
        {goBack ? <HeaderButton icon="backIcon" onPress={goBack} /> : null}
        <Column pointerEvents="none" inline="mt:auto pt:16 mb:8 mxw:58%">
          <Label caption1Bold color={Colors.transparentDark} numberOfLines={1}>
            {title}
          </Label>
          {/* The height of the header is fixed, so its title must not grow. */}
          <Label title2Bold allowFontScaling={false} accessibilityRole="header" numberOfLines={4}>
            {heading}
          </Label>
        </Column>
        <Row inline="pos:absolute t:10 r:20">
          {bookmark ? <BookmarkHeaderIcon bookmarked={bookmarked} onPress={bookmark} /> : null}
          {dismiss ? <HeaderButton icon="closeIcon" onPress={dismiss} /> : null}
        </Row>
      </Column>
    </Column>
  );
}
