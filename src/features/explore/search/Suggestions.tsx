import { Filler, Footer, Label, Pressable, ScrollView } from '@/components';

interface Props {
  suggestions?: string[];
  onSelected: (term: string) => void;
}

export const Suggestions = ({ suggestions = [], onSelected }: Props) => (
  <ScrollView inline="f:1" keyboardDismissMode="none">
    <Filler height={20} />
    {suggestions.map(term => (
      <Pressable
        key={`sugg_${term}`}
        onPress={() => onSelected(term)}
        inline="h:50 mh:20 jc:center bbw:1 bbc:@line"
      >
        <Label callout colorLight numberOfLines={1}>
          {term}
        </Label>
      </Pressable>
    ))}
    <Footer />
  </ScrollView>
);
