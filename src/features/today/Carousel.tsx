import { Children, useState, type ReactNode } from 'react';
import { FlatList } from 'react-native';

import { Column } from '@/components';
import { useViewport } from '@/core/theme';

/** Cards side by side, of which the next one always shows a little. */
export function Carousel({ children }: { children: ReactNode }) {
  const { width } = useViewport();
  const [cellWidth, setCellWidth] = useState<number>();
  const cells = Children.toArray(children);
  return (
    <FlatList
      horizontal
      data={cells}
      renderItem={({ item, index }) => (
        <Column
          inline="pl:20"
          onLayout={({ nativeEvent }) => {
            if (index === 0) setCellWidth(known => known ?? nativeEvent.layout.width);
          }}
        >
          {item}
        </Column>
      )}
      pagingEnabled
      snapToInterval={cellWidth ?? width / 2}
      snapToAlignment="start"
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      initialNumToRender={2}
      windowSize={5}
      // Room for the cards' shadows.
      contentContainerStyle={{ paddingRight: 20, paddingBottom: 20 }}
    />
  );
}
