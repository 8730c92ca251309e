import { useState } from 'react';

import { Container, IconButton, ScrollView, StatusBar, Toolbar } from '@/components';
import { useProfile } from '@/core/profile';
import { EditName } from '@/features/accounts';
import { useScreenNavigation } from '@/navigation/routes';

/** A page where users can change only their name. */
export function GetInTouch() {
  const { dismiss } = useScreenNavigation();
  const { name } = useProfile().profile;
  const [isEditing, setEditing] = useState(false);
  return (
    <Container fill>
      <StatusBar dark />
      <Toolbar tr="settings.about_you" back={dismiss} />
      <ScrollView>
        <IconButton
          onlyBottom
          tr="settings.about_you_name"
          secondaryText={name}
          onPress={() => setEditing(true)}
        />
      </ScrollView>
      <EditName editing={isEditing} onClose={() => setEditing(false)} />
    </Container>
  );
}
