import type { ReactNode } from 'react';

import { useTask } from '@/core/hooks';
import { useProfile } from '@/core/profile';
import type { ApiResult } from '@/core/requests';
import type { TextKey } from '@/core/texts';
import { FormPage } from '@/features/shared';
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

/** A page of questions that closes once the answers are saved, and keeps them when they are not. */
export function ProfileForm({ titleTr, name, source, isComplete, save, children }: Props) {
  const { goBack, dismiss, dismissAll } = useScreenNavigation();
  const showErrorAlert = useShowErrorAlert();
  const { refreshProfile } = useProfile();
  const { running, run } = useTask<'save'>();

  const saveAndClose = () =>
    run('save', async () => {
      const { error, errorCode } = await save();
      if (error) return showErrorAlert({ source: name, error, errorCode });
      void refreshProfile();
      return dismiss();
    });

  return (
    <FormPage
      titleTr={titleTr}
      close={source === 'push' ? dismissAll : goBack}
      isComplete={isComplete}
      isSaving={running !== undefined}
      onSave={saveAndClose}
    >
      {children}
    </FormPage>
  );
}
