import { Column, Illustrations, Image, Label, Pressable } from '@/components';

export const SearchNotFound = ({ term, close }: { term: string; close: () => void }) => (
  <Column inline="f:1 ai:center ph:40 pt:40">
    <Image source={Illustrations.errorNoResults()} placeholder={false} inline="w:150 h:150" />
    <Label
      bodyBold
      center
      tr="explore.search_empty_title"
      trOptions={{ word: term.trim() }}
      inline="mt:20 mb:10"
    />
    <Label caption1 center tr="explore.search_empty_body" />
    <Pressable onPress={close} hitSlop={12} inline="mt:20">
      <Label callout tr="explore.search_empty_cta" inline="c:@primaryColor" />
    </Pressable>
  </Column>
);
