import { Column, Label } from '@/components';

/** How far it reaches into each of them. */
export const OR_HEIGHT = 37;

/** Sits on the border between the two ways to pair. */
export const Or = () => (
  <Column inline="pos:absolute t:-37 l:0 r:0 h:74 z:1 ai:center" style={{ pointerEvents: 'none' }}>
    <Column inline="@center w:74 h:74 br:37 bg:@light">
      <Column inline="@center w:50 h:50 br:25 bg:@primaryColorLight">
        <Label callout tr="partner-pairing.or" />
      </Column>
    </Column>
  </Column>
);
