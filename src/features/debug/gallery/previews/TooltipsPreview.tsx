import { useState } from 'react';

import {
  Button,
  Column,
  ExpandableBottomSheet,
  Label,
  LegacyTooltip,
  Pressable,
  Row,
  Spotlight,
  Tooltip,
} from '@/components';

import { Specimen } from './Specimen';

/** What explains something on the screen, and the sheet that stands at its lower edge. */
export function TooltipsPreview() {
  const [isTooltip, setTooltip] = useState(true);
  const [isLit, setLit] = useState(false);
  const [isCollapsed, setCollapsed] = useState(true);

  return (
    <Column inline="f:1 pt:20">
      <Specimen name="Tooltip" inline="h:150">
        {isTooltip ? (
          <Tooltip
            animated
            tr="sharing.share_answers_cta"
            onPress={() => undefined}
            onDismiss={() => setTooltip(false)}
          />
        ) : (
          <Button short onPress={() => setTooltip(true)} inline="mh:20">
            Show again
          </Button>
        )}
      </Specimen>
      <Specimen name="LegacyTooltip, Spotlight" inline="ph:20">
        <Row between>
          <LegacyTooltip backgroundColor="secondaryColor" popover={<Label body>Popover</Label>}>
            <Label callout>Press here</Label>
          </LegacyTooltip>
          <Spotlight
            visible={isLit}
            onPress={() => setLit(false)}
            tooltip={{ tr: 'sharing.share_answers_cta', onPress: () => setLit(false) }}
          >
            <Button short onPress={() => setLit(true)}>
              Light
            </Button>
          </Spotlight>
        </Row>
      </Specimen>
      <ExpandableBottomSheet
        visible
        collapsed={isCollapsed}
        onBackdropPress={() => setCollapsed(true)}
        Header={
          <Pressable onPress={() => setCollapsed(!isCollapsed)} inline="p:20">
            <Label callout>ExpandableBottomSheet</Label>
          </Pressable>
        }
        Content={
          <Column inline="h:200 @center">
            <Label body>Content</Label>
          </Column>
        }
      />
    </Column>
  );
}
