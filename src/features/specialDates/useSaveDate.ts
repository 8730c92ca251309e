import { useTask } from '@/core/hooks';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

/** Closes the editor once its date is saved; what was refused stays in its fields. */
export function useSaveDate() {
  const { dismissStack } = useScreenNavigation();
  const showErrorAlert = useShowErrorAlert();
  const { running, run } = useTask<'save'>();
  return {
    isSaving: running !== undefined,
    save: (write: () => Promise<boolean>, onSaved?: () => void) =>
      run('save', async () => {
        if (!(await write())) return showErrorAlert({ source: 'special_dates' });
        onSaved?.();
        return dismissStack();
      }),
  };
}
