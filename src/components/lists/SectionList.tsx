import type { Ref } from 'react';
import { SectionList as PlatformList } from 'react-native';
import type { SectionListProps as PlatformProps } from 'react-native';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

export interface SectionListProps<Item, Section> extends PlatformProps<Item, Section> {
  inline?: InlineStyle;
  ref?: Ref<PlatformList<Item, Section>>;
}

/** Its styles are those of the content. */
export const SectionList = <Item, Section>({
  inline,
  style,
  ...list
}: SectionListProps<Item, Section>) => (
  <PlatformList {...list} contentContainerStyle={parseInline(inline, style)} />
);
