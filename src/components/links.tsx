import { memo } from 'react';
import { Linking, Platform } from 'react-native';

import { logError } from '@/core/logging';
import { Colors } from '@/core/theme';
import { storeLinks } from '@/lib/config';

import { keyboardLink } from './pressing/keyboardLink';
import { Pressable } from './pressing/Pressable';
import { Label, type LabelProps } from './text/Label';

export const LinkLabel = memo(function LinkLabel(props: LabelProps) {
  return (
    <Label
      body
      underline
      color={Colors.primaryColor}
      accessibilityRole="link"
      {...keyboardLink}
      {...props}
    />
  );
});

interface LinkProps extends LabelProps {
  url: string;
}

export const Link = ({ url, ...rest }: LinkProps) => (
  <Pressable noFeedback accessibilityRole="link" onPress={() => openLink(url)}>
    <Label underline {...rest} />
  </Pressable>
);

/** Shows the app's own page in the store. Nothing happens on a device without one. */
export async function openStore() {
  const link = storeLinks[Platform.OS];
  if (link) await Linking.openURL(link).catch(() => undefined);
}

const toAddress = (text: string) => (text.startsWith('www') ? `https://${text}` : text);

/** Never fails: a link that doesn't open is logged. */
export async function openLink(text: string) {
  try {
    await Linking.openURL(toAddress(text));
  } catch (error) {
    logError(error, `Could not open ${text}`);
  }
}
