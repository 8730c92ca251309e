import type { ReactElement } from 'react';

import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/Column';

export interface ToolbarActions {
  /** Shows a closing cross. */
  close?: () => void;
  /** An icon of its own, without `close`. */
  right?: { icon: IconName; action: () => void };
  /** Any element, without the other two. */
  rightComponent?: ReactElement;
}

interface ToolbarEndProps extends ToolbarActions {
  onWidth: (width: number) => void;
}

export function ToolbarEnd({ close, right, rightComponent, onWidth }: ToolbarEndProps) {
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
