import { Column } from '../layout/Column';

const turned = { transform: [{ rotate: '45deg' }] };

/** Its upper half looks out of the bubble. */
export const TooltipPointer = ({ isCentred }: { isCentred: boolean }) => (
  <Column
    inline={['pos:absolute t:-6 r:0 h:15', isCentred ? 'l:0 ai:center' : 'l:20 ai:flex-start']}
  >
    <Column inline="w:15 h:15 br:2 bg:@primaryColorLighter" style={turned} />
  </Column>
);
