import type { Ref } from 'react';
import {
  RefreshControl as PlatformControl,
  type RefreshControlProps,
  SectionList as PlatformList,
  type SectionListProps as PlatformProps,
} from 'react-native';

import { Colors, type InlineStyle, parseInline } from '@/core/theme';

export const RefreshControl = (props: RefreshControlProps) => (
  <PlatformControl
    tintColor={Colors.veryDark}
    colors={[Colors.primaryColor]}
    progressViewOffset={40}
    {...props}
  />
);

interface SectionListProps<Item, Section> extends PlatformProps<Item, Section> {
  inline?: InlineStyle;
  ref?: Ref<PlatformList<Item, Section>>;
}

/** Styles apply to the content. */
export const SectionList = <Item, Section>({
  inline,
  style,
  ...list
}: SectionListProps<Item, Section>) => (
  <PlatformList {...list} contentContainerStyle={parseInline(inline, style)} />
);
