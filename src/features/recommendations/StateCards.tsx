import {
  Button,
  Card,
  Column,
  Illustrations,
  Image,
  ImageIcon,
  Label,
  SvgBgHalf5,
  SvgBgHalf6,
  type IconName,
} from '@/components';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

interface StateCardProps {
  background: 'vibrant' | 'primaryColorLight';
  icon: IconName;
  text: TextKey;
  cta: TextKey;
  dark?: boolean;
}

/** A card that opens the preferences. */
function PreferencesCard({ background, icon, text, cta, dark }: StateCardProps) {
  const { goToConversationPreferences } = useScreenNavigation();
  return (
    <Card inline="p:20 ov:hidden ai:center" style={{ backgroundColor: Colors[background] }}>
      <Column aria-hidden pointerEvents="none" inline="@abs">
        <Column inline="pos:absolute t:0 r:20">
          <SvgBgHalf6 fill={Colors.light} fillOpacity={0.2} />
        </Column>
        <Column inline="pos:absolute b:0 l:0">
          <SvgBgHalf5 fill={Colors.light} fillOpacity={0.2} />
        </Column>
      </Column>
      <Column inline="w:48 h:48 br:24 @center bg:@light">
        <ImageIcon icon={icon} />
      </Column>
      <Label bodyBold center tr={text} inline="mv:20" />
      <Button dark={dark} tr={cta} onPress={goToConversationPreferences} inline="as:stretch" />
    </Card>
  );
}

export const PreferencesNotSetCard = () => (
  <PreferencesCard
    dark
    background="vibrant"
    icon="preferencesIcon"
    text="preferences.home_tab_description"
    cta="preferences.home_tab_cta"
  />
);

export const DrainedRecommendationsCard = () => (
  <PreferencesCard
    background="primaryColorLight"
    icon="updateIcon"
    text="preferences.conversations_exhausted_description"
    cta="preferences.consent_modal_edit_cta"
  />
);

export const ErrorText = () => (
  <Column inline="ai:center">
    <Label caption1 colorLight tr="preferences.home_tab_subtitle" inline="as:flex-start mb:16" />
    <Image source={Illustrations.errorNetwork()} placeholder={false} inline="w:150 h:150" />
    <Label title2 center tr="preferences.error_state_title" inline="mt:16" />
    <Label body center tr="preferences.error_state_description" inline="mt:8" />
  </Column>
);
