import { Pressable } from '../pressing/Pressable';
import { Label } from '../text/Label';
import type { LabelProps } from '../text/Label';
import { openLink } from './openLink';

export interface LinkProps extends LabelProps {
  url: string;
}

export const Link = ({ url, ...rest }: LinkProps) => (
  <Pressable noFeedback accessibilityRole="link" onPress={() => openLink(url)}>
    <Label underline {...rest} />
  </Pressable>
);
