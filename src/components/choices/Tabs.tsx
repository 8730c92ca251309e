import { memo, type ReactElement } from 'react';

import { Colors } from '@/core/theme';

import { Column, Row, type RowProps } from '../layout/boxes';
import { Separator } from '../layout/spacing';
import { Pressable, type PressableProps } from '../pressing/Pressable';
import { FittedLabel } from '../text/FittedLabel';
import { Label } from '../text/Label';

interface TabRecord {
  /** The label, and the key. */
  name: string;
  /** Shown in a bubble after the label, 0 as well. */
  counter?: number | string;
  /** Draws the whole tab instead. */
  render?: (isSelected: boolean, onSelected: () => void) => ReactElement;
}

interface TabsProps extends RowProps {
  tabs: TabRecord[];
  selected?: number;
  onSelected: (index: number) => void;
  color?: string;
  separator?: boolean;
}

const CounterBubble = ({ counter }: Pick<TabRecord, 'counter'>) => (
  <Column inline="@center mnw:24 mnh:24 br:12 ml:6 ph:3 bg:@highlight">
    <Label callout semibold white>
      {counter}
    </Label>
  </Column>
);

export const Tabs = memo(function Tabs(props: TabsProps) {
  const { tabs, selected, onSelected, color = Colors.primaryColor, separator, ...rest } = props;
  return (
    <Row role="tablist" {...rest}>
      {separator ? <Separator color={Colors.lightGrey} inline="pos:absolute l:0 r:0 b:0" /> : null}
      {tabs.map(({ name, counter, render }, index) => {
        const isSelected = index === selected;
        const select = () => onSelected(index);
        return (
          <Column key={name} inline="f:1 ai:center">
            {render?.(isSelected, select) ?? (
              <Tab name={name} isSelected={isSelected} onPress={select} color={color}>
                <Row inline="jc:center">
                  <FittedLabel
                    callout
                    color={isSelected ? Colors.textColor : Colors.textColorLight}
                    weight={isSelected ? '600' : 'normal'}
                  >
                    {name}
                  </FittedLabel>
                  {counter !== undefined ? <CounterBubble counter={counter} /> : null}
                </Row>
              </Tab>
            )}
          </Column>
        );
      })}
    </Row>
  );
});

interface TabProps extends PressableProps {
  name: string;
  isSelected?: boolean;
  /** Colour of the line below the selected tab. */
  color?: string;
}

export const Tab = ({ name, isSelected, color = Colors.primaryColor, ...rest }: TabProps) => (
  <Pressable
    testID={`tab_${name}`}
    accessibilityRole="tab"
    aria-selected={Boolean(isSelected)}
    inline={isSelected ? 'pt:12 pb:10 mh:10 bbw:4 as:stretch ai:center' : 'p:10 mb:4'}
    {...rest}
    style={[{ borderColor: color }, rest.style]}
  />
);
