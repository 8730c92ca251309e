import type { ReactNode } from 'react';
import { Alert, Platform } from 'react-native';

import { Column, Label } from '@/components';
import type { InlineStyle } from '@/core/theme';

interface SpecimenProps {
  /** Names of the components shown. */
  name: string;
  inline?: InlineStyle;
  children: ReactNode;
}

/** A labelled block that shows a component in its different states. */
export const Specimen = ({ name, inline, children }: SpecimenProps) => (
  <Column inline="mb:28">
    <Label caption1 lightest inline="mh:20 mb:10">
      {name}
    </Label>
    <Column inline={inline}>{children}</Column>
  </Column>
);

/** The platform's own dialog. In browsers it has no title. */
export const showClicked = () =>
  Platform.OS === 'web' ? window.alert('Clicked') : Alert.alert('Clicked');
