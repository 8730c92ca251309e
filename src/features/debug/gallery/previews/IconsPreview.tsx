import { Column, ICONS, ImageIcon, Label, Row, ScrollView, Separator } from '@/components';
import type { IconName } from '@/components';

export const IconsPreview = () => (
  <ScrollView inline="ph:20">
    {(Object.keys(ICONS) as IconName[]).map(icon => (
      <Column key={icon}>
        <Row inline="pv:10">
          <ImageIcon icon={icon} />
          <Label body inline="ml:16">
            {icon}
          </Label>
        </Row>
        <Separator />
      </Column>
    ))}
  </ScrollView>
);
