import { Column, Label, Row, Separator } from '@/components';
import { Colors } from '@/core/theme';

/** The same word in every language. */
export const OrDivider = () => (
  <Row inline="mv:24">
    <Column inline="f:1">
      <Separator color={Colors.disabled} />
    </Column>
    <Label caption1 inline="mh:12">
      or
    </Label>
    <Column inline="f:1">
      <Separator color={Colors.disabled} />
    </Column>
  </Row>
);
