import { Column, Label, ScrollView, Separator } from '@/components';
import { useAppTheme } from '@/core/theme';

export function LabelPreview() {
  const { typography } = useAppTheme();
  return (
    <ScrollView inline="ph:20">
      {Object.entries(typography).map(([preset, style]) => (
        <Column key={preset} inline="mt:16">
          <Label {...{ [preset]: true }}>{preset}</Label>
          {Object.entries(style).map(([property, value]) => (
            <Label key={property} inline="mt:2">
              {property}: <Label bold>{String(value)}</Label>
            </Label>
          ))}
          <Separator inline="mt:16" />
        </Column>
      ))}
    </ScrollView>
  );
}
