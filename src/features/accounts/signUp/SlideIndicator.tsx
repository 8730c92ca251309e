import { Pressable, Row } from '@/components';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';

interface Props {
  labels: TextKey[];
  selected: number;
  onSelect: (index: number) => void;
}

const hitSlop = { left: 10, right: 10, top: 20, bottom: 20 };

/** A bar for each slide. */
export function SlideIndicator({ labels, selected, onSelect }: Props) {
  const t = useTranslation();
  return (
    <Row between inline="pos:absolute l:20 r:20 b:10">
      {labels.map((label, index) => (
        <Pressable
          key={label}
          accessibilityLabel={t(label)}
          aria-selected={index === selected}
          hitSlop={hitSlop}
          onPress={() => onSelect(index)}
          style={{
            width: '30%',
            height: 4,
            borderRadius: 2,
            backgroundColor: index === selected ? Colors.primaryColor : Colors.lightGrey,
            opacity: index === selected ? 1 : 0.5,
          }}
        />
      ))}
    </Row>
  );
}
