import { memo } from 'react';

import { Colors } from '@/core/theme';

import { Pressable } from '../pressing/Pressable';
import { Label, type LabelProps } from '../text/Label';
import { openLink } from './openLink';

export const LinkLabel = memo(function LinkLabel(props: LabelProps) {
  return <Label body underline color={Colors.primaryColor} accessibilityRole="link" {...props} />;
});

interface LinkProps extends LabelProps {
  url: string;
}

export const Link = ({ url, ...rest }: LinkProps) => (
  <Pressable noFeedback accessibilityRole="link" onPress={() => openLink(url)}>
    <Label underline {...rest} />
  </Pressable>
);
