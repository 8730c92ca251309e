import {
  ActionCard,
  Badge,
  Banner,
  Bullet,
  Button,
  Card,
  Column,
  CountBadge,
  CroppedImage,
  Footer,
  Gradient,
  IconBadge,
  Illustrations,
  Label,
  LeftShape,
  Logo,
  NumberIndicator,
  ProgressBar,
  ReadMore,
  Ribbon,
  RightShape,
  Row,
  ScrollView,
  Section,
  Separator,
  SvgBgHalf2,
  SvgBgHalf5,
  SvgBgHalf6,
} from '@/components';
import { Colors } from '@/core/theme';

import { showClicked, Specimen } from './Specimen';

const cardStyles = ['primary', 'highlight', 'dark', 'vibrant', 'secondary'] as const;
const longText =
  'A text that goes on for longer than the two lines it is given here, so that whoever reads it has to ask for the rest, and can put it away again.';

export const DisplayPreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="Badge, CountBadge, IconBadge, NumberIndicator, Logo" inline="ph:20">
      <Row between>
        <Column inline="w:40 h:40 bg:@line">
          <Badge />
        </Column>
        <CountBadge count={3} />
        <CountBadge count={120} />
        <CountBadge small />
        <Column inline="w:40 h:40 bg:@line">
          <IconBadge icon="doneIcon" color={Colors.tertiaryColor} />
        </Column>
        <NumberIndicator index={1} selected />
        <NumberIndicator index={2} backgroundColor={Colors.line} />
        <Logo color1={Colors.primaryColor} />
      </Row>
    </Specimen>
    <Specimen name="SvgBgHalf2, 5 and 6, LeftShape, RightShape" inline="ph:20">
      <Row between>
        <SvgBgHalf2 fill={Colors.vibrant} />
        <SvgBgHalf5 fill={Colors.secondaryColor} width={49} height={70} />
        <SvgBgHalf6 fill={Colors.primaryColor} />
        <LeftShape height={35} color={Colors.highlight} />
        <RightShape height={70} color={Colors.passion3} />
      </Row>
    </Specimen>
    <Specimen name="Ribbon" inline="ai:center">
      <Ribbon highlightColor={Colors.primaryColor} shadowColor={Colors.veryDark}>
        <Label caption1 white tr="misc.edit" />
      </Ribbon>
    </Specimen>
    <Specimen name="ProgressBar" inline="ph:20">
      <ProgressBar progress={0.4} />
      <Column inline="mt:10 p:10 bg:@primaryColor">
        <ProgressBar light progress={0.7} height={8} borderRadius={4} />
      </Column>
    </Specimen>
    <Specimen name="ReadMore, Bullet, Separator" inline="ph:20">
      <ReadMore numberOfLines={2}>{longText}</ReadMore>
      <Separator grey inline="mv:20" />
      <Bullet tr="misc.read_more" />
      <Bullet medium bulletHeight={20}>
        {longText}
      </Bullet>
    </Specimen>
    <Specimen name="CroppedImage: top, both ends, bottom" inline="ph:20">
      <Row between>
        {(['top', undefined, 'bottom'] as const).map(crop => (
          <CroppedImage
            key={crop ?? 'both'}
            source={Illustrations.noAnswers()}
            crop={crop}
            aspectRatio={2}
            width="30%"
            inline="bg:@line br:4"
          />
        ))}
      </Row>
    </Specimen>
    <Specimen name="Gradient" inline="ph:20">
      <Gradient inline="h:60 br:4" />
      <Gradient
        inline="h:60 br:4 mt:10"
        useAngle
        angle={90}
        colors={[Colors.primaryColor, Colors.vibrant]}
      />
    </Specimen>
    <Specimen name="Banner">
      <Banner icon="doneIcon" tr="sharing.share_answers_cta">
        <Button tr="sharing.share_generic_cta" onPress={showClicked} inline="mt:16" />
      </Banner>
    </Specimen>
    {cardStyles.map(style => (
      <Specimen key={style} name={`ActionCard ${style}`}>
        <ActionCard
          style={style}
          icon="partnerPairingIcon"
          body="sharing.share_answers_cta"
          cta="sharing.share_generic_cta"
          onAction={showClicked}
        />
      </Specimen>
    ))}
    <Specimen name="Section">
      <Section
        first
        titleTr="sharing.share_couple_game"
        subtitleTr="sharing.share_answers_cta"
        count={3}
        onPress={showClicked}
        onShare={showClicked}
      >
        <Card inline="mh:20 h:120" />
      </Section>
    </Specimen>
    <Footer />
  </ScrollView>
);
