import { Label, Row, ScrollView } from '@/components';
import { useAppTheme } from '@/core/theme';

export function ColorPreview() {
  const { colors } = useAppTheme();
  return (
    <ScrollView>
      {Object.entries(colors).map(([name, color]) => (
        <Row key={name} inline="p:10" style={{ backgroundColor: color }}>
          <Label body color={colors.black} inline="bg:@light ph:6 pv:2">
            {name}
          </Label>
        </Row>
      ))}
    </ScrollView>
  );
}
