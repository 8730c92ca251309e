import type { ComponentProps } from 'react';

import { Column, ImageIcon, Pressable } from '@/components';
import { Colors } from '@/core/theme';

/** The frame and the badge of an option that was chosen. */
export function SelectedOption({ children, ...rest }: ComponentProps<typeof Pressable>) {
  return (
    <Pressable
      {...rest}
      testID="selected_option"
      style={{ height: 60, borderWidth: 2, borderColor: Colors.primaryColor, borderRadius: 2 }}
    >
      {children}
      <Column inline="pos:absolute b:8 r:16 w:24 h:24 br:12 bw:2 bc:@primaryColorLight bg:@primaryColor @center">
        <ImageIcon icon="doneIcon" size={20} light />
      </Column>
    </Pressable>
  );
}
