import { Container, Label, Row } from '@/components';
import { stackNavigator, stackOptions } from '@/navigation/stacks';

import { GlobalProviders } from '../providers/GlobalProviders';

/** For trying something out on its own. Don't keep anything here. */
export const Scrappy = () => (
  <Container fill center>
    <Row inline="bw:1 m:20">
      <Label inline="lh:24 w:100">Lorem ipsum dolor sit amet</Label>
    </Row>
  </Container>
);

const Stack = stackNavigator();

/** A playground with the app's providers, but none of its screens. */
export const Scrap = () => (
  <GlobalProviders>
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name="Scrappy" component={Scrappy} />
    </Stack.Navigator>
  </GlobalProviders>
);
