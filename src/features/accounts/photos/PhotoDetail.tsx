import { Container, HeaderButton, Image, StatusBar } from '@/components';
import { useParams, useScreenNavigation } from '@/navigation/routes';

/** A single photo, uncropped and as large as the screen. */
export function PhotoDetail() {
  const { photo } = useParams<'PhotoDetail'>();
  const { goBack } = useScreenNavigation();
  return (
    <Container fill inline="bg:@dark">
      <StatusBar light />
      {photo ? <Image image={photo} resizeMode="contain" inline="f:1" placeholder={false} /> : null}
      <HeaderButton atop right icon="closeIcon" onPress={goBack} />
    </Container>
  );
}
