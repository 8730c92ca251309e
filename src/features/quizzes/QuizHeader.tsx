import {
  Column,
  CroppedImage,
  Gap,
  HeaderButton,
  Image,
  imageToSource,
  Label,
  Row,
} from '@/components';
import { Colors, useAppDimensions, useSafeDimensions } from '@/core/theme';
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

/** Names a quiz on its picture, on top of its pages. */
export function QuizHeader(props: Props) {
  const { title, heading, goBack, dismiss, bookmark, bookmarked } = props;
  const { top } = useSafeDimensions();
  return (
    <Column inline="f:1 bg:@passion3 ov:hidden">
      <Backdrop {...props} />
      <Column inline="@fill p:20">
        <Gap top />
        {goBack ? <HeaderButton icon="backIcon" onPress={goBack} style={{ marginTop: 0 }} /> : null}
        <Column inline="mt:auto pt:16 mb:8 mxw:58%">
          <Label caption1Bold color={Colors.transparentDark} numberOfLines={1}>
            {title}
          </Label>
          <Label title2Bold accessibilityRole="header" numberOfLines={4}>
            {heading}
          </Label>
        </Column>
        <Row inline="pos:absolute r:20" style={{ top: 20 + top }}>
          {bookmark ? <BookmarkHeaderIcon bookmarked={bookmarked} onPress={bookmark} /> : null}
          {dismiss ? (
            <HeaderButton icon="closeIcon" onPress={dismiss} style={{ marginTop: 0 }} />
          ) : null}
        </Row>
      </Column>
    </Column>
  );
}
