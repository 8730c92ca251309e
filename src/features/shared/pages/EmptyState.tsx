import type { ReactNode } from 'react';

import { Column, Illustrations, Image, Label } from '@/components';
import type { TextKey, TextOptions } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';

export interface EmptyStateProps {
  picture: keyof typeof Illustrations;
  title: TextKey;
  titleOptions?: TextOptions;
  body: TextKey;
  inline?: InlineStyle;
  /** Buttons for what the user can do about it. */
  children?: ReactNode;
}

/** Shown instead of an empty list, with an explanation. */
export const EmptyState = (props: EmptyStateProps) => (
  <Column inline={['ai:center', props.inline]}>
    <Image source={Illustrations[props.picture]()} placeholder={false} inline="w:150 h:150" />
    <Label bodyBold center tr={props.title} trOptions={props.titleOptions} inline="mt:20 mb:10" />
    <Label caption1 center tr={props.body} />
    {props.children}
  </Column>
);
