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
import { useTask } from '@/core/hooks';
import type { ApiResult } from '@/core/requests';
import type { TextKey } from '@/core/texts';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

interface Props {
  titleTr: TextKey;
  /** The form's name in the analytics. */
  name: string;
  /** What opened it. */
  source?: string;
  isComplete: boolean;
  save: () => Promise<ApiResult>;
  children: ReactNode;
}

const BUTTON_HEIGHT = 70;

/** A page of questions that closes once the answers are saved, and keeps them when they are not. */
export function ProfileForm({ titleTr, name, source, isComplete, save, children }: Props) {
  const { goBack, dismiss, dismissAll } = useScreenNavigation();
  const showErrorAlert = useShowErrorAlert();
  const { running, run } = useTask<'save'>();

  const saveAndClose = () =>
    run('save', async () => {
      const { error, errorCode } = await save();
      if (error) showErrorAlert({ source: name, error, errorCode });
      else dismiss();
    });

  return (
    <Container fill>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Gap top />
        <Gap height={85} />
        <Column inline="mh:20">
          <Label title1Bold tr={titleTr} accessibilityRole="header" inline="mb:30" />
          {children}
        </Column>
        <Footer extraMargin={BUTTON_HEIGHT} />
      </ScrollView>
      <HeaderButton atop right icon="closeIcon" onPress={source === 'push' ? dismissAll : goBack} />
      <Column inline="@bottom mh:20">
        <Button
          tr="misc.continue"
          loading={running !== undefined}
          disabled={!isComplete}
          onPress={saveAndClose}
        />
        <Gap bottom />
      </Column>
    </Container>
  );
}
