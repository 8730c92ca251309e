import { useState } from 'react';

import {
  Bullet,
  Button,
  Container,
  Filler,
  Gap,
  ImageIcon,
  Label,
  Row,
  ScrollView,
  StatusBar,
  Switch,
  Toolbar,
} from '@/components';
import { AuthApi } from '@/core/api';
import { useTask } from '@/core/hooks';
import { hasSessionEnded } from '@/core/identity';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useSignOut } from '@/features/accounts';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

/**
 * Whether the service refused the deletion because the account no longer exists: an earlier attempt may have succeeded
 * although its reply was lost.
 */
const isAlreadyDeleted = async (status: number | undefined) =>
  status === 404 || status === 410 || (status === 401 && (await hasSessionEnded()));

/** Deletes the account and signs out. If the service refuses, nothing changes. */
function useDeleteProfile() {
  const signOut = useSignOut();
  const showErrorAlert = useShowErrorAlert();
  const { running, run } = useTask<'delete'>();
  const deleteProfile = () =>
    run('delete', async () => {
      const { error, status, errorCode } = await AuthApi.deleteAccount();
      if (!error || (await isAlreadyDeleted(status))) await signOut();
      else showErrorAlert({ source: 'delete_account', error, errorCode });
    });
  return { isDeleting: running !== undefined, deleteProfile };
}

export function DeleteAccount() {
  const t = useTranslation();
  const { goBack } = useScreenNavigation();
  const [hasAgreed, setAgreed] = useState(false);
  const { isDeleting, deleteProfile } = useDeleteProfile();
  const bullet = { medium: true, color: Colors.dark } as const;
  return (
    <Container fill>
      <StatusBar dark />
      <Toolbar tr="settings.delete_account_title" back={goBack} />
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 20, paddingBottom: 0 }}>
        <Label
          title2
          tr="settings.delete_account_subtitle"
          accessibilityRole="header"
          inline="mb:30"
        />
        <Bullet {...bullet} tr="settings.delete_account_bullet1" />
        <Bullet {...bullet} tr="settings.delete_account_bullet2" />
        <Bullet {...bullet} tr="settings.delete_account_bullet3" />
        <Row inline="bg:@primaryColorLight br:4 p:16 ai:center">
          <ImageIcon icon="watchIcon" size={24} />
          <Label caption1 tr="settings.delete_account_warning" inline="f:1 ml:16" />
        </Row>
        <Row inline="mv:20 ai:center">
          <Label caption1 tr="settings.delete_account_agree" inline="f:1 mr:16" />
          <Switch
            isChecked={hasAgreed}
            color={Colors.tertiaryColor}
            onChange={setAgreed}
            accessibilityLabel={t('settings.delete_account_agree')}
          />
        </Row>
        <Filler />
        <Button
          tr="settings.delete_account_cta"
          disabled={!hasAgreed}
          loading={isDeleting}
          onPress={() => void deleteProfile()}
        />
        <Gap bottom />
      </ScrollView>
    </Container>
  );
}
