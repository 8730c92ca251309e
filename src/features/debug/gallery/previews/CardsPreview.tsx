import { Avatar, Card, Label, Pressable, ScrollView } from '@/components';

import { showClicked } from './showClicked';

export const CardsPreview = () => (
  <ScrollView inline="p:20">
    <Card onPress={showClicked} inline="p:20">
      <Label body>Pressable card</Label>
    </Card>
    <Pressable onPress={showClicked} inline="fd:row ai:center p:20 mt:20 bg:@primaryColor">
      <Avatar uri="https://picsum.photos/300" size={48} />
      <Label body white inline="ml:16">
        Avatar with Text
      </Label>
    </Pressable>
  </ScrollView>
);
