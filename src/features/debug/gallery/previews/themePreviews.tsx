import {
  Label,
  Row,
  ScrollView,
  Column,
  Separator,
  ICONS,
  ImageIcon,
  type IconName,
  Illustrations,
  Image,
} from '@/components';
import { ImageSources, SharingImageSources } from '@/components/pictures';
import { SharingBackgrounds } from '@/components/sharingBackgrounds';
import { TextLogo } from '@/components/TextLogo';
import { KindoraLogo, TwainedLogo } from '@/components/wordmarks';
import { useAppTheme, Colors } from '@/core/theme';

import { Specimen } from './Specimen';

export function ColorPreview() {
  const { colors } = useAppTheme();
  return (
    <ScrollView>
      {Object.entries(colors).map(([name, color]) => (
        <Row key={name} inline="p:10" style={{ backgroundColor: color }}>
          <Label body color={colors.black} inline="bg:@light ph:6 pv:2">
            {name}
          </Label>
        </Row>
      ))}
    </ScrollView>
  );
}

export function LabelPreview() {
  const { typography } = useAppTheme();
  return (
    <ScrollView inline="ph:20">
      {Object.entries(typography).map(([preset, style]) => (
        <Column key={preset} inline="mt:16">
          <Label {...{ [preset]: true }}>{preset}</Label>
          {Object.entries(style).map(([property, value]) => (
            <Label key={property} inline="mt:2">
              {property}: <Label bold>{String(value)}</Label>
            </Label>
          ))}
          <Separator inline="mt:16" />
        </Column>
      ))}
    </ScrollView>
  );
}

export const IconsPreview = () => (
  <ScrollView inline="ph:20">
    {(Object.keys(ICONS) as IconName[]).map(icon => (
      <Column key={icon}>
        <Row inline="pv:10">
          <ImageIcon icon={icon} />
          <Label body inline="ml:16">
            {icon}
          </Label>
        </Row>
        <Separator />
      </Column>
    ))}
  </ScrollView>
);

const pictures = Object.entries({ ...ImageSources, ...SharingImageSources, ...SharingBackgrounds });

/** Every picture by its name, whole, as the picture host serves it. */
export const PicturesPreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="TextLogo, TwainedLogo, KindoraLogo" inline="ph:20">
      <TextLogo color1={Colors.primaryColor} />
      <Row between inline="mt:20">
        <TwainedLogo />
        <KindoraLogo />
      </Row>
    </Specimen>
    <Specimen name="Illustrations" inline="ph:20">
      <Row inline="fw:wrap">
        {Object.entries(Illustrations).map(([name, load]) => (
          <Column key={name} inline="w:50% ai:center mb:20">
            <Image source={load()} placeholder={false} inline="w:150 h:150" />
            <Label caption1>{name}</Label>
          </Column>
        ))}
      </Row>
    </Specimen>
    <Specimen name="ImageSources, SharingImageSources, SharingBackgrounds" inline="ph:20">
      {pictures.map(([name, source]) => (
        <Row key={name} inline="mb:10">
          <Image source={source} resizeMode="contain" inline="w:120 h:120 br:4" />
          <Label body inline="ml:16">
            {name}
          </Label>
        </Row>
      ))}
    </Specimen>
  </ScrollView>
);
