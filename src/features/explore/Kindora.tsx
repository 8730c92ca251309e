import { Linking } from 'react-native';

import {
  Button,
  Card,
  Column,
  Container,
  FittedLabel,
  Gap,
  HeaderButton,
  RightShape,
  Row,
  ScrollView,
  Separator,
  Toolbar,
} from '@/components';
import { KindoraLogo, TwainedLogo } from '@/components/wordmarks';
import { useTranslation } from '@/core/texts';
import { Colors, useAppDimensions, useSafeDimensions, withAlpha } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

const Logos = () => (
  <Card inline="pos:absolute l:40 r:40 b:20 br:12">
    <Row inline="p:16">
      <Column inline="f:1 ai:center pr:16">
        <TwainedLogo />
      </Column>
      <Separator vertical inline="h:41" />
      <Column inline="f:1 ai:center pl:16">
        <KindoraLogo />
      </Column>
    </Row>
  </Card>
);

/** Presents the counselling organisation that we work with. */
export function Kindora() {
  const t = useTranslation();
  const { goBack } = useScreenNavigation();
  const { shortHeaderRatio } = useAppDimensions();
  const { top } = useSafeDimensions();
  const open = () => void Linking.openURL(t('partnerships.kindora_link')).catch(() => undefined);
  return (
    <Container fill>
      <ScrollView header={<Toolbar tr="partnerships.kindora_title" back={goBack} />}>
        <Column
          inline="bg:@primaryColorLight ov:hidden"
          // A minimum height, so that the logos don't touch the button on a narrow phone.
          style={{ aspectRatio: shortHeaderRatio, minHeight: 166 + top }}
        >
          <RightShape
            width={200}
            color={withAlpha(Colors.primaryColor, 0.2)}
            inline="pos:absolute t:60 r:0"
          />
          <Logos />
          <HeaderButton atop icon="backIcon" onPress={goBack} />
        </Column>
        <Column inline="pt:20 ph:40">
          <FittedLabel
            largeTitle
            numberOfLines={3}
            accessibilityRole="header"
            tr="partnerships.kindora_title"
          />
          <FittedLabel title2 numberOfLines={0} tr="partnerships.kindora_body" inline="mt:20" />
          <Gap bottom />
        </Column>
      </ScrollView>
      <Button below tr="partnerships.kindora_cta" onPress={open} inline="mh:20" />
    </Container>
  );
}
