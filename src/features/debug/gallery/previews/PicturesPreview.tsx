import { Column, Illustrations, Image, Label, Row, ScrollView } from '@/components';
import { KindoraLogo, TextLogo, TwainedLogo } from '@/components/logos';
import { ImageSources, SharingImageSources } from '@/components/pictures';
import { Colors } from '@/core/theme';

import { Specimen } from './Specimen';

const pictures = Object.entries({ ...ImageSources, ...SharingImageSources });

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
    <Specimen name="ImageSources, SharingImageSources" inline="ph:20">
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
