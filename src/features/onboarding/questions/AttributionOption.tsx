import { Column, Label, Pressable, RadioButton, Row } from '@/components';

interface Props {
  name: string;
  isSelected: boolean;
  onPress: () => void;
}

export const AttributionOption = ({ name, isSelected, onPress }: Props) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    accessibilityLabel={name}
    onPress={onPress}
    inline={[
      'br:4 mh:20 mb:10',
      // The border takes two points on each side.
      isSelected ? 'bw:2 bc:@primaryColor bg:@primaryColorLighter p:16' : 'bg:@light p:18',
    ]}
  >
    <Row>
      {/* The whole card is the control. */}
      <Column aria-hidden style={{ pointerEvents: 'none' }}>
        <RadioButton disabled isChecked={isSelected} />
      </Column>
      <Label callout inline="f:1 ml:16">
        {name}
      </Label>
    </Row>
  </Pressable>
);
