import { useState, useRef } from 'react';

import {
  Column,
  InputLabel,
  PasswordInput,
  ScrollView,
  SearchTextInput,
  TextArea,
  TextInput,
  Button,
  InputDatePicker,
  InputPicker,
  Select,
  TextPicker,
  type SelectHandle,
} from '@/components';

import { showClicked, Specimen } from './Specimen';

export function InputsPreview() {
  const [password, setPassword] = useState('abc');
  const [found, setFound] = useState('');

  return (
    <ScrollView inline="pv:20">
      <Specimen name="TextInput: large, regular, small" inline="ph:20">
        <TextInput large placeholder="Large" />
        <TextInput placeholder="Regular" inline="mt:20" />
        <TextInput small placeholder="Small" inline="mt:20" />
      </Specimen>
      <Specimen name="TextInput: copy, mask, error" inline="ph:20">
        <TextInput copy onCopy={showClicked} value="ABC-123" accessibilityLabel="Code" />
        <TextInput mask="[___]{-}[___]" placeholder="Masked" inline="mt:20" />
        <TextInput
          showInputLabel
          errorTr="accounts.wrong_email_format"
          defaultValue="nobody@"
          accessibilityLabel="E-mail"
          inline="mt:20"
        />
      </Specimen>
      <Specimen name="TextInput: light" inline="bg:@primaryColor p:20">
        <TextInput light placeholder="On a dark ground" />
      </Specimen>
      <Specimen name="PasswordInput" inline="ph:20">
        <PasswordInput placeholder="Password" value={password} onChangeText={setPassword} />
      </Specimen>
      <Specimen name="SearchTextInput" inline="ph:20">
        <SearchTextInput placeholder="Search" onSearch={setFound} />
        <InputLabel visible={Boolean(found)} tr="sharing.share_generic_cta" />
      </Specimen>
      <Specimen name="TextArea" inline="ph:20">
        <TextArea placeholder="Several lines" />
      </Specimen>
      <Column inline="h:40" />
    </ScrollView>
  );
}

const options = ['First', 'Second', 'Third'].map(text => ({ text }));

export function PickersPreview() {
  const select = useRef<SelectHandle>(null);
  const [index, setIndex] = useState(0);
  const [date, setDate] = useState<Date>();

  return (
    <ScrollView inline="pv:20">
      <Specimen name="TextPicker">
        <TextPicker
          title="sharing.share_generic_cta"
          options={options.map(({ text }) => text)}
          selected={index}
          onSelected={setIndex}
        />
      </Specimen>
      <Specimen name="InputPicker" inline="ph:20">
        <InputPicker
          options={options}
          value={options[index]}
          onSelect={option => setIndex(options.indexOf(option))}
        />
      </Specimen>
      <Specimen name="InputDatePicker" inline="ph:20">
        <InputDatePicker value={date} onChange={setDate} />
      </Specimen>
      <Specimen name="Select" inline="ph:20">
        <Button onPress={() => select.current?.openSelect()}>Open Select</Button>
        <Select
          ref={select}
          title="Select"
          options={[
            { title: 'Share', icon: 'shareIcon', onPress: showClicked },
            { title: 'Without an icon', onPress: showClicked },
          ]}
        />
      </Specimen>
    </ScrollView>
  );
}
