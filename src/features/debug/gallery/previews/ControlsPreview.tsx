import { useState } from 'react';

import {
  Checkbox,
  Column,
  CopyButton,
  HeaderButton,
  IconButton,
  Link,
  LinkLabel,
  Pill,
  RadioButton,
  Row,
  ScrollView,
  SegmentedControl,
  Stars,
  Switch,
  Tabs,
  Toggle,
} from '@/components';

import { showClicked, Specimen } from './Specimen';

const tabs = [{ name: 'Answers' }, { name: 'Chat', counter: 0 }, { name: 'Notes', counter: 120 }];

export function ControlsPreview() {
  const [isOn, setOn] = useState(true);
  const [index, setIndex] = useState(1);
  const [rating, setRating] = useState(3);
  const flip = () => setOn(!isOn);

  return (
    <ScrollView inline="pv:20">
      <Specimen name="Checkbox, Toggle, RadioButton, CopyButton" inline="ph:20">
        <Row between>
          <Checkbox accessibilityLabel="Checkbox" checked={isOn} onChange={flip} />
          <Checkbox accessibilityLabel="Checkbox" checked={!isOn} size={20} onChange={flip} />
          <Toggle accessibilityLabel="Toggle" toggled={isOn} onToggle={flip} />
          <Toggle accessibilityLabel="Toggle" toggled={!isOn} onToggle={flip} />
          <RadioButton accessibilityLabel="Radio" isChecked={isOn} onChange={flip} />
          <RadioButton accessibilityLabel="Radio" isChecked={!isOn} onChange={flip} />
          <CopyButton value="Copied" onCopy={showClicked} />
        </Row>
      </Specimen>
      <Specimen name="Switch" inline="ph:20">
        <Row between>
          <Switch accessibilityLabel="On" isChecked={isOn} onChange={setOn} />
          <Switch label="Label" isChecked={!isOn} onChange={flip} />
          <Switch accessibilityLabel="Disabled" disabled isChecked={isOn} onChange={setOn} />
        </Row>
      </Specimen>
      <Specimen name="Pill" inline="ph:20">
        <Row inline="fw:wrap">
          <Pill selected={isOn} onPress={flip} tr="misc.edit" />
          <Pill selected={!isOn} onPress={flip} tr="misc.edit" />
          <Pill icon onPress={showClicked} tr="misc.edit" />
          <Pill white onPress={showClicked} tr="misc.edit" />
        </Row>
      </Specimen>
      <Specimen name="SegmentedControl" inline="ph:20">
        <SegmentedControl
          values={['First', 'Second', 'Third']}
          selectedIndex={index}
          onChange={setIndex}
        />
      </Specimen>
      <Specimen name="Tabs">
        <Tabs separator tabs={tabs} selected={index} onSelected={setIndex} />
      </Specimen>
      <Specimen name="Stars" inline="ph:20">
        <Stars withLabels rating={rating} onRating={setRating} />
      </Specimen>
      <Specimen name="IconButton">
        <IconButton icon="languageIcon" secondaryText="English" onPress={showClicked}>
          With a second text
        </IconButton>
        <IconButton secondaryText="English" onPress={showClicked}>
          Without an icon
        </IconButton>
        <IconButton onlyBottom icon="notificationsIcon" toggle={{ toggled: isOn, onToggle: setOn }}>
          With a switch
        </IconButton>
      </Specimen>
      <Specimen name="HeaderButton" inline="bg:@primaryColor p:20">
        <Row between>
          <HeaderButton icon="backIcon" inline="mt:0" onPress={showClicked} />
          <HeaderButton dark icon="closeIcon" inline="mt:0" onPress={showClicked} />
          <HeaderButton transparent icon="shareIcon" inline="mt:0" onPress={showClicked} />
          <HeaderButton showBadge size={66} icon="moreIcon" inline="mt:0" onPress={showClicked} />
        </Row>
      </Specimen>
      <Specimen name="Link, LinkLabel" inline="ph:20">
        <Column inline="ai:flex-start">
          <Link body url="https://example.com" tr="misc.read_more" />
          <LinkLabel onPress={showClicked} tr="misc.read_more" />
        </Column>
      </Specimen>
    </ScrollView>
  );
}
