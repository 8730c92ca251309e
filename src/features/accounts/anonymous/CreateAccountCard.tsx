import { Column, ImageIcon, Label, Pressable, Row } from '@/components';
import { useProfile } from '@/core/profile';
import { Colors, type InlineStyle } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { useScreenNavigation } from '@/navigation/routes';

interface Props {
  inline?: InlineStyle;
  source: string;
}

export function CreateAccountCard({ inline, source }: Props) {
  const { profile } = useProfile();
  const { hasCreateAccount } = useFeatures();
  const { goToCreateAccount } = useScreenNavigation();
  if (profile.hasAccount || !hasCreateAccount) return null;

  return (
    <Pressable onPress={() => goToCreateAccount(source)} inline={inline}>
      <Row inline="bg:@primaryColorLight br:4 p:10">
        <Column inline="w:20 h:20 br:10 bg:@fandango @center">
          <Label caption1 bold white>
            !
          </Label>
        </Column>
        <Column inline="w:50 h:50 br:25 bg:@backgroundColor mh:12 @center">
          <ImageIcon icon="saveProgressIcon" size={32} />
        </Column>
        <Column inline="f:1">
          <Label caption1 tr="accounts.card_body" />
          <Label caption1Bold tr="accounts.card_cta" color={Colors.primaryColor} inline="mt:4" />
        </Column>
      </Row>
    </Pressable>
  );
}
