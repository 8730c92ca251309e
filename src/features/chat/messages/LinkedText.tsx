import { StyleSheet, Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { openLink } from '@/components';
import { keyboardLink } from '@/components/pressing/keyboardLink';
import { useSinglePress } from '@/components/pressing/throttle';

import { toTextParts } from './toTextParts';

interface LinkProps {
  text: string;
  /** Phones don't report a long press on a link to the message. */
  onLongPress?: () => void;
}

interface Props extends LinkProps {
  style: StyleProp<TextStyle>;
}

/** A text in which web addresses are links. */
export const LinkedText = ({ text, style, onLongPress }: Props) => (
  // Browsers that translate a page replace its texts. React can't update those, so a changed text is mounted again.
  <Text key={text} style={style}>
    {toTextParts(text).map(({ text: part, address }, index) =>
      address ? <TextLink key={index} {...{ address, onLongPress }} text={part} /> : part,
    )}
  </Text>
);

/** It has the colour of the text around it, which can be read on both partners' bubbles. */
function TextLink({ address, text, onLongPress }: LinkProps & { address: string }) {
  const open = useSinglePress(() => void openLink(address));
  return (
    <Text
      {...keyboardLink}
      role="link"
      onPress={open}
      onLongPress={onLongPress}
      style={styles.link}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
