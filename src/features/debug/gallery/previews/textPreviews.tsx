import { useState } from 'react';

import {
  Banner,
  Bullet,
  Button,
  HtmlView,
  IconButton,
  Label,
  Pill,
  ReadMore,
  ScrollView,
  Section,
  SegmentedControl,
  Switch,
  Tabs,
  Toolbar,
  HtmlLabel,
  RichText,
} from '@/components';
import { PartnerBubbleRow, UserBubbleRow } from '@/features/shared';

import { showClicked, Specimen } from './Specimen';

const WORD = 'Beziehungszufriedenheitsuntersuchungsergebnisse';
const ADDRESS = 'https://example.com/a/long/path/without/any/space/in/it?and=even&more=of&it=all';
const both = `${WORD}: ${ADDRESS}`;
const tabs = [
  { name: 'Verabredungsvorschläge', counter: 120 },
  { name: 'Freundschaftsgeschichten' },
];

/** Words and links that are longer than the screen is wide: everything has to stay inside of it. */
export function LongTextsPreview() {
  const [index, setIndex] = useState(0);
  return (
    <ScrollView inline="pv:20">
      <Specimen name="Toolbar, Tabs, SegmentedControl">
        <Toolbar
          title={WORD}
          back={showClicked}
          right={{ icon: 'shareIcon', action: showClicked }}
        />
        <Tabs separator tabs={tabs} selected={index} onSelected={setIndex} />
        <SegmentedControl
          values={tabs.map(({ name }) => name)}
          selectedIndex={index}
          onChange={setIndex}
        />
      </Specimen>
      <Section
        title={WORD}
        subtitle={both}
        count={12}
        onPress={showClicked}
        onShare={showClicked}
      />
      <Specimen name="Pill, Switch, Bullet, ReadMore, HtmlView" inline="ph:20">
        <Pill icon selected onPress={showClicked}>
          {WORD}
        </Pill>
        <Switch label={WORD} isChecked onChange={showClicked} />
        <Bullet>{both}</Bullet>
        <ReadMore>{both}</ReadMore>
        <HtmlView content={`<h2>${WORD}</h2><p>${both}</p><ul><li>${both}</li></ul>`} />
      </Specimen>
      <Specimen name="Banner, Button, IconButton" inline="ph:20">
        <Banner>
          <Label body>{both}</Label>
        </Banner>
        <Button onPress={showClicked}>{WORD}</Button>
        <IconButton icon="languageIcon" secondaryText={WORD} onPress={showClicked}>
          {WORD}
        </IconButton>
      </Specimen>
      <Specimen name="Answers">
        <UserBubbleRow first answer={both} partnerName={WORD} onEdit={showClicked} reaction="❤️" />
        <PartnerBubbleRow first answer={both} reaction="❤️" addReaction={showClicked} />
      </Specimen>
    </ScrollView>
  );
}

const inline = 'Ends in <b>3 days</b>, <i>or</i> <u>sooner</u>, <s>never</s>';
const document = `
<h1>Heading 1</h1><h2>Heading 2</h2><h3>Heading 3</h3>
<p>A paragraph with <strong>strong</strong>, <em>emphasised</em> and <a href="https://example.com">linked</a> words that goes on for a few lines.</p>
<blockquote>Somebody said this.</blockquote>
<ul><li>One</li><li>Another that is long enough to take more than a single line</li></ul>
<ol><li>First</li><li>Second</li></ol>`;

export const RichTextPreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="HtmlLabel" inline="ph:20">
      <HtmlLabel body>{inline}</HtmlLabel>
    </Specimen>
    <Specimen name="HtmlView" inline="ph:20">
      <HtmlView content={document} />
    </Specimen>
    <Specimen name="RichText" inline="ph:20">
      <RichText text="<p>A text of a conversation.</p>" />
    </Specimen>
  </ScrollView>
);
