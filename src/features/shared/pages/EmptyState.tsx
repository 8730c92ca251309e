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
  /** What the user can do about it. */
  children?: ReactNode;
}

/** Explains why a list has nothing to show. */
export const EmptyState = (props: EmptyStateProps) => (
  <Column inline={['ai:center', props.inline]}>
    <Image source={Illustrations[props.picture]()} placeholder={false} inline="w:150 h:150" />
    <Label bodyBold center tr={props.title} trOptions={props.titleOptions} inline="mt:20 mb:10" />
    <Label caption1 center tr={props.body} />
    {props.children}
  </Column>
);
