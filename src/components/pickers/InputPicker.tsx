import { TextInput } from '../inputs/TextInput';
import { TextPicker } from './TextPicker';

interface InputPickerProps<Option extends { text: string }> {
  options: Option[];
  value?: Option;
  onSelect: (option: Option) => void;
  placeholder?: string;
  separatorColor?: string;
}

/** A text field whose text is chosen from a list. */
export function InputPicker<Option extends { text: string }>({
  options,
  value,
  onSelect,
  placeholder,
  separatorColor,
}: InputPickerProps<Option>) {
  return (
    <TextPicker
      options={options.map(({ text }) => text)}
      accessibilityLabel={[placeholder, value?.text].filter(Boolean).join(', ')}
      onSelected={index => {
        const option = options[index];
        if (option) onSelect(option);
      }}
    >
      <TextInput
        editable={false}
        value={value?.text ?? ''}
        placeholder={placeholder}
        iconColor="primaryColor"
        separatorColor={separatorColor}
      />
    </TextPicker>
  );
}
