import { Container } from './Container';
import type { ContainerProps } from './Container';
import type { ScrollViewProps } from './scrollStyles';
import { ScrollView } from './ScrollView';

type ScrollableContainerProps = ContainerProps &
  Pick<ScrollViewProps, 'header' | 'imageHeader' | 'bounces'>;

export const ScrollableContainer = ({
  header,
  imageHeader,
  bounces = true,
  children,
  ...rest
}: ScrollableContainerProps) => (
  <Container {...rest}>
    <ScrollView
      contentContainerStyle={{ flexGrow: 1 }}
      bounces={bounces}
      header={header}
      imageHeader={imageHeader}
    >
      {children}
    </ScrollView>
  </Container>
);
