import { randomUUID } from 'expo-crypto';
import { useState, type Dispatch, type SetStateAction } from 'react';

import {
  Button,
  Column,
  Image,
  ImageIcon,
  Label,
  Pressable,
  Row,
  ScrollView,
  type IconName,
} from '@/components';
import { useOnce, useTask } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useShowErrorAlert } from '@/navigation/alerts';
import { photos, type Photo, type PhotoOrigin } from '@/services/photos';

import { ExpandingPanel } from './ExpandingPanel';
import { PhotoGrid, useGallery } from './Gallery';

const ORIGINS: { origin: PhotoOrigin; icon: IconName; tr: TextKey; color: string }[] = [
  { origin: 'library', icon: 'pictureIcon', tr: 'us.photo_choose', color: Colors.primaryColor },
  { origin: 'camera', icon: 'cameraIcon', tr: 'us.photo_take', color: Colors.dark },
];

interface Props {
  chosen: ChosenPhoto[];
  onChange: Dispatch<SetStateAction<ChosenPhoto[]>>;
}

const without = (id: string) => (chosen: ChosenPhoto[]) =>
  chosen.filter(({ assetId }) => assetId !== id);

/** In the place of the keyboard: the photos of the device, the system's own picker and the camera. */
export function PhotoPicker({ chosen, onChange }: Props) {
  const { assets, isRefused, openSettings, loadMore } = useGallery();
  const showError = useShowErrorAlert();
  const { run } = useTask<'choosing photos'>();

  const fail = (error: unknown) => showError({ source: 'chat_photo_picker', error });
  /** Shows the photo at once, while it is prepared for sending. */
  const add = async (photo: Photo, assetId: string) => {
    onChange(others => [...others, { ...photo, assetId, isPreparing: true }]);
    try {
      const ready = await photos.take(photo);
      // Unless the user has removed it in the meantime.
      onChange(all =>
        all.map(other => (other.assetId === assetId ? { ...ready, assetId } : other)),
      );
    } catch (error) {
      onChange(without(assetId));
      fail(error);
    }
  };
  const pick = (origin: PhotoOrigin) =>
    run('choosing photos', async () => {
      try {
        const found = await photos.pickMany(origin, 'message');
        found.forEach(photo => void add(photo, randomUUID()));
      } catch (error) {
        fail(error);
      }
    });
  const toggle = ({ id, ...photo }: (typeof assets)[number]) => {
    if (chosen.some(({ assetId }) => assetId === id)) onChange(without(id));
    else void add(photo, id);
  };

  const origins = (
    <Row inline="ph:10 pb:12">
      {ORIGINS.map(({ origin, icon, tr, color }) => (
        <Pressable
          key={origin}
          onPress={() => void pick(origin)}
          inline="f:1 ai:center mh:6 pv:12 br:14 bg:@light"
        >
          <ImageIcon icon={icon} color={color} />
          <Label caption2 tr={tr} inline="mt:6" />
        </Pressable>
      ))}
    </Row>
  );
  if (!assets.length && !isRefused) return origins;
  return (
    <ExpandingPanel>
      {origins}
      {isRefused ? (
        <Column inline="f:1 @center ph:40">
          <Label body center tr="stream.photos_prepermission_title" inline="mb:16" />
          <Button
            tr="stream.allow_access_to_your_gallery"
            onPress={openSettings}
            inline="as:stretch"
          />
        </Column>
      ) : (
        <PhotoGrid
          assets={assets}
          chosenIds={chosen.map(({ assetId }) => assetId)}
          onPress={toggle}
          onEndReached={loadMore}
        />
      )}
    </ExpandingPanel>
  );
}

export interface ChosenPhoto extends Photo {
  /** In the list of the device's photos, its id there. */
  assetId?: string;
  /** It can't be sent yet. */
  isPreparing?: boolean;
}

/** The photos for the next message. If Android stopped the app while the user chose some, it starts with those. */
export function useChosenPhotos() {
  const [chosen, setChosen] = useState<ChosenPhoto[]>([]);
  useOnce(() => {
    photos
      .getInterrupted('message')
      .then(found => {
        if (found.length) setChosen(now => [...found, ...now]);
      })
      .catch(error => logError(error, 'Could not restore the chosen photos'));
  });
  return [chosen, setChosen] as const;
}

interface ChosenPhotosProps {
  photos: ChosenPhoto[];
  onChange: (photos: ChosenPhoto[]) => void;
}

/** The photos that will be sent with the next message. */
export function ChosenPhotos({ photos, onChange }: ChosenPhotosProps) {
  const t = useTranslation();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} inline="fg:0 pt:12 ph:10">
      {photos.map(photo => (
        <Column key={photo.assetId ?? photo.uri} inline="mh:6">
          <Image
            source={{ uri: photo.uri }}
            inline="w:72 h:72 br:8"
            style={photo.isPreparing && { opacity: 0.5 }}
          />
          <ImageIcon
            icon="closeIcon"
            accessibilityLabel={t('us.photo_profile_remove')}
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
}
