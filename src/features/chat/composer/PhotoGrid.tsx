import { FlatList } from 'react-native';

import { Image, ImageIcon, Pressable } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';
import type { GalleryPage } from '@/services/photos';

const COLUMNS = 3;
const GAP = 2;

type Asset = GalleryPage['assets'][number];

interface Props {
  assets: Asset[];
  chosenIds: (string | undefined)[];
  onPress: (asset: Asset) => void;
  onEndReached: () => void;
}

export function PhotoGrid({ assets, chosenIds, onPress, onEndReached }: Props) {
  const t = useTranslation();
  const { width } = useViewport();
  if (!assets.length) return null;
  const side = (width - GAP * (COLUMNS - 1)) / COLUMNS;
  return (
    <FlatList
      data={assets}
      extraData={chosenIds}
      numColumns={COLUMNS}
      keyExtractor={({ id }) => id}
      onEndReached={onEndReached}
      columnWrapperStyle={{ gap: GAP, marginBottom: GAP }}
      renderItem={({ item }) => {
        const isChosen = chosenIds.includes(item.id);
        return (
          <Pressable
            accessibilityLabel={t('stream.photo')}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onPress(item)}
          >
            <Image source={{ uri: item.uri }} style={{ width: side, height: side }} />
            {isChosen ? (
              <ImageIcon
                icon="doneIcon"
                size={14}
                color={Colors.light}
                inline="pos:absolute t:6 r:6 w:24 h:24 br:12 bg:@primaryColor"
              />
            ) : null}
          </Pressable>
        );
      }}
    />
  );
}
