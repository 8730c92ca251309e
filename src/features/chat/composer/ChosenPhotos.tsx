import { Column, Image, ImageIcon, ScrollView } from '@/components';
import { Colors } from '@/core/theme';
import type { Photo } from '@/services/photos';

/** Those from the list of the device's photos can be found there again. */
export type ChosenPhoto = Photo & { assetId?: string };

interface Props {
  photos: ChosenPhoto[];
  onChange: (photos: ChosenPhoto[]) => void;
}

/** What goes out with the next message. */
export const ChosenPhotos = ({ photos, onChange }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} inline="fg:0 pt:12 ph:10">
    {photos.map(photo => (
      <Column key={photo.uri} inline="mh:6">
        <Image source={{ uri: photo.uri }} inline="w:72 h:72 br:8" />
        <ImageIcon
          icon="closeIcon"
          size={14}
          color={Colors.light}
          hitSlop={10}
          onPress={() => onChange(photos.filter(other => other !== photo))}
          inline="pos:absolute t:4 r:4 w:20 h:20 br:10 bg:@transparentDark"
        />
      </Column>
    ))}
  </ScrollView>
);
