import { ScrollView } from 'react-native';

import { Column, Label, Pressable, Row } from '@/components';

interface ItemProps {
  children: string;
  selected: boolean;
  light: boolean;
  onPress: () => void;
}

const CarouselItem = ({ children, selected, light, onPress }: ItemProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={selected}
    onPress={onPress}
    inline={`ph:16 pv:10 mr:10 mb:10 br:20 ${
      selected ? 'bg:@primaryColor' : light ? 'bg:@light @lowShadow' : 'bg:@primaryColorLight'
    }`}
  >
    <Label callout white={selected}>
      {children}
    </Label>
  </Pressable>
);

const MIN_ROW_LENGTH = 3;

interface Props {
  title: string;
  interests: { id: string; name: string; selected: boolean }[];
  onToggleSelect: (id: string) => void;
  /** For use on a coloured background. */
  light?: boolean;
}

/** A group of interests in two rows that scroll together. */
export function InterestCarousel({ title, interests, onToggleSelect, light = false }: Props) {
  const firstRow = Math.max(Math.ceil(interests.length / 2), MIN_ROW_LENGTH);
  const rows = [interests.slice(0, firstRow), interests.slice(firstRow)];
  return (
    <Column inline="mb:20">
      <Label bodyBold accessibilityRole="header" inline="mh:20 mb:10">
        {title}
      </Label>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingLeft: 20, paddingRight: 10 }}
      >
        <Column>
          {rows
            .filter(row => row.length)
            .map(row => (
              <Row key={row[0]?.id}>
                {row.map(({ id, name, selected }) => (
                  <CarouselItem
                    key={`key_interest_${id}`}
                    selected={selected}
                    light={light}
                    onPress={() => onToggleSelect(id)}
                  >
                    {name}
                  </CarouselItem>
                ))}
              </Row>
            ))}
        </Column>
      </ScrollView>
    </Column>
  );
}
