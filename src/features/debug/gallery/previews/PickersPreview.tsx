import { useRef, useState } from 'react';

import { Button, InputDatePicker, InputPicker, ScrollView, Select, TextPicker } from '@/components';
import type { SelectHandle } from '@/components';

import { showClicked } from './showClicked';
import { Specimen } from './Specimen';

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
