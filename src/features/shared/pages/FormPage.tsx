import type { ReactNode } from 'react';

import {
  Button,
  Column,
  Container,
  Footer,
  Gap,
  HeaderButton,
  Label,
  ScrollView,
} from '@/components';
import type { TextKey } from '@/core/texts';

interface Props {
  titleTr: TextKey;
  subtitleTr?: TextKey;
  buttonTr?: TextKey;
  close: () => void;
  /** Shows a back arrow instead of the closing cross, for a page that was opened from another one. */
  isStep?: boolean;
  isComplete: boolean;
  isSaving?: boolean;
  onSave: () => void;
  children: ReactNode;
}

const BUTTON_HEIGHT = 70;

/** A page with form fields and one button. */
export function FormPage(props: Props) {
  const { titleTr, subtitleTr, buttonTr = 'misc.continue', isStep, close, children } = props;
  return (
    <Container fill>
      <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={{ flexGrow: 1 }}>
        <Gap top />
        <Gap height={85} />
        <Column inline="mh:20">
          <Label title1Bold tr={titleTr} accessibilityRole="header" inline="mb:30" />
          {subtitleTr ? <Label body tr={subtitleTr} inline="mt:-20 mb:30" /> : null}
          {children}
        </Column>
        <Footer extraMargin={BUTTON_HEIGHT} />
      </ScrollView>
      <HeaderButton atop right={!isStep} icon={isStep ? 'backIcon' : 'closeIcon'} onPress={close} />
      <Column inline="@bottom mh:20">
        <Button
          tr={buttonTr}
          loading={props.isSaving}
          disabled={!props.isComplete}
          onPress={props.onSave}
        />
        <Gap bottom />
      </Column>
    </Container>
  );
}

export const Question = ({ tr, children }: { tr: TextKey; children: ReactNode }) => (
  <Column inline="mb:30">
    <Label bodyBold tr={tr} inline="mb:10" />
    {children}
  </Column>
);
