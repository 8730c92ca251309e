import { useRoute } from '@react-navigation/native';

import { Container, Label } from '@/components';

/** Stands in for every screen that isn't built yet. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  return (
    <Container fill center>
      <Label title2>{name}</Label>
    </Container>
  );
}
