import type { ReactNode } from 'react';

import { Colors } from '@/core/theme';

import { NumberIndicator } from '../badges/NumberIndicator';
import { Column } from '../layout/Column';
import { Filler } from '../layout/Filler';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';

interface Props {
  isNumbered: boolean;
  opensDocument: boolean;
  items: ReactNode[];
}

export const HtmlList = ({ isNumbered, opensDocument, items }: Props) => (
  <Column role="list" inline="mv:20">
    {items.map((item, index) => (
      <Row top key={index} role="listitem" inline={['pb:20', { 'pt:20': opensDocument }]}>
        {isNumbered ? (
          <>
            <NumberIndicator
              index={index + 1}
              size={32}
              backgroundColor={Colors.primaryColorLight}
            />
            <Filler width={20} />
          </>
        ) : (
          <Label bodyBold aria-hidden inline="mr:8">
            •
          </Label>
        )}
        <Column inline="f:1">{item}</Column>
      </Row>
    ))}
  </Column>
);
