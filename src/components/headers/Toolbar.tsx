import { memo, type ReactElement, type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { TextKey } from '@/core/texts';
import { Colors, type InlineStyle, parseInline, useSafeDimensions } from '@/core/theme';
import { android } from '@/lib/config';

import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Column, Row } from '../layout/boxes';
import { Filler } from '../layout/spacing';
import { StatusBar } from '../system/StatusBar';
import { FittedLabel } from '../text/FittedLabel';

interface ToolbarActions {
  /** Shows a closing cross. */
  close?: () => void;
  /** Another icon, for when `close` isn't set. */
  right?: { icon: IconName; action: () => void };
  /** Any element, for when neither `close` nor `right` is set. */
  rightComponent?: ReactElement;
}

interface ToolbarEndProps extends ToolbarActions {
  onWidth: (width: number) => void;
}

function ToolbarEnd({ close, right, rightComponent, onWidth }: ToolbarEndProps) {
  if (close) return <ImageIcon icon="closeIcon" onPress={close} />;
  if (right) return <ImageIcon icon={right.icon} onPress={right.action} />;
  return (
    <Column
      inline="@center mnw:24 mnh:24"
      onLayout={event => onWidth(event.nativeEvent.layout.width)}
    >
      {rightComponent}
    </Column>
  );
}

interface ToolbarProps extends ToolbarActions {
  title?: string;
  /** The title's key, when `title` is not given. */
  tr?: TextKey;
  back?: () => void;
  transparent?: boolean;
  borderColor?: string;
  /** Whether the height includes the status area; its padding is there in any case. */
  safe?: boolean;
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
  /** Shown in the middle of the bar if there is no title. */
  children?: ReactNode;
}

/** Two lines of a long title fit into the bar. */
const TITLE_LINE = 20;

export const Toolbar = memo(function Toolbar({
  title,
  tr,
  back,
  transparent = false,
  borderColor = Colors.borderColor,
  safe = true,
  inline,
  style,
  children,
  ...actions
}: ToolbarProps) {
  const { top, headerHeight } = useSafeDimensions();
  const [endWidth, setEndWidth] = useState(24);
  const hasEnd = Boolean(actions.close || actions.right || actions.rightComponent);
  // Equal widths on both sides centre the title. On Android it is aligned to the start.
  const isCentred = !android();

  const bar: ViewStyle = {
    height: headerHeight + (safe ? top : 0),
    paddingTop: top,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: transparent ? Colors.transparent : borderColor,
    backgroundColor: transparent ? Colors.transparent : Colors.backgroundColor,
  };

  return (
    <Row style={[bar, parseInline(inline), style]}>
      <StatusBar dark />
      {back ? (
        <Column style={{ width: endWidth, alignItems: 'flex-start' }}>
          <ImageIcon icon="backIcon" onPress={back} />
        </Column>
      ) : (
        isCentred && hasEnd && <Filler width={endWidth} />
      )}
      {title || tr ? (
        <FittedLabel
          headline
          accessibilityRole="header"
          center={isCentred}
          inline={back ? 'f:1 ph:8' : 'f:1'}
          style={{ lineHeight: TITLE_LINE, maxHeight: 2 * TITLE_LINE }}
          tr={title ? undefined : tr}
        >
          {title}
        </FittedLabel>
      ) : (
        (children ?? <Filler />)
      )}
      {hasEnd ? (
        <ToolbarEnd {...actions} onWidth={setEndWidth} />
      ) : (
        back && <Filler width={endWidth} />
      )}
    </Row>
  );
});
