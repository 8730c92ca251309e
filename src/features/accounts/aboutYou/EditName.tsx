import { useState } from 'react';

import { Button, Label, ModalSheet, TextInput } from '@/components';
import { isUsableName, NameLength, useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { useShowErrorAlert } from '@/navigation/alerts';

/** Keeps unsaved input when the sheet is closed and opened again. */
export function EditName({ editing, onClose }: { editing: boolean; onClose: () => void }) {
  const t = useTranslation();
  const { profile, updateProfile } = useProfile();
  const showErrorAlert = useShowErrorAlert();
  const [name, setName] = useState(profile.name ?? '');
  const isNew = isUsableName(name) && name !== profile.name;

  const save = async () => {
    onClose();
    // If this fails, the sheet keeps the new name for another attempt.
    if (!(await updateProfile({ name }, true))) showErrorAlert({ source: 'edit_name' });
  };

  return (
    <ModalSheet expanded={editing} dismiss={onClose} top={100}>
      <Label bodyBold center tr="settings.about_you_name" accessibilityRole="header" />
      <TextInput
        value={name}
        onChangeText={setName}
        maxLength={NameLength.Longest}
        placeholder={t('settings.about_you_name')}
        autoComplete="given-name"
        autoCapitalize="words"
        returnKeyType="done"
        onSubmitEditing={() => isNew && save()}
        inline="mv:30"
      />
      <Button tr="settings.about_you_name_save" disabled={!isNew} onPress={save} />
      <Button
        transparentDark
        tr="settings.about_you_name_cancel"
        onPress={onClose}
        inline="mt:10"
      />
    </ModalSheet>
  );
}
