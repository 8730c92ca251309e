import { Container } from './Container';
import type { ContainerProps } from './Container';
import { ScrollView } from './ScrollView';
import type { ScrollViewProps } from './scrollViewProps';

export type ScrollableContainerProps = ContainerProps &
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
