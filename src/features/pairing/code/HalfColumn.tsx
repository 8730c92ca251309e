import type { ReactNode } from 'react';

import { Column, KeyboardAvoidingView } from '@/components';
import { Colors, parseInline, type Palette } from '@/core/theme';
import { ios } from '@/lib/config';

interface Props {
  /** The upper half, else the lower. */
  top?: boolean;
  disabled?: boolean;
  bg?: Palette;
  mb?: number;
  children: ReactNode;
}

export function HalfColumn({ top, disabled, bg, mb = 0, children }: Props) {
  const half = parseInline('fg:1 ph:20', {
    marginBottom: mb,
    backgroundColor: Colors[bg ?? (top ? 'primaryColorLight' : 'light')],
  });
  // iOS moves what is inside, Android the view itself.
  const place = ios() ? { inline: 'fg:1', contentContainerStyle: half } : { style: half };
  return (
    <KeyboardAvoidingView {...place} pointerEvents={disabled ? 'none' : 'auto'}>
      <Column inline="fg:1 jc:center" style={{ opacity: disabled ? 0.3 : 1 }}>
        {children}
      </Column>
    </KeyboardAvoidingView>
  );
}
