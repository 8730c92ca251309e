import { ImageIcon, Label, Pressable } from '@/components';
import { Colors } from '@/core/theme';

export const AddReaction = ({ onPress }: { onPress?: () => void }) => (
  <Pressable
    testID="add_reaction_cta"
    onPress={onPress}
    inline="fd:row ai:center as:flex-start br:12 bw:1 bc:@primaryColor mt:6 pl:8 pr:4"
  >
    <Label caption2 color={Colors.primaryColor} tr="daily-question.add_reaction" inline="mr:4" />
    <ImageIcon icon="addReactionIcon" color="primaryColor" />
  </Pressable>
);
