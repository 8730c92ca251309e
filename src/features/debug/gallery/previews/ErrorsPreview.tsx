import {
  Column,
  Error as ErrorView,
  Label,
  NotConnected,
  QueryView,
  ScrollView,
} from '@/components';

import { showClicked } from './showClicked';
import { Specimen } from './Specimen';

export const ErrorsPreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="Error without a message">
      <Column inline="h:420">
        <ErrorView source="gallery" retry={showClicked} />
      </Column>
    </Specimen>
    <Specimen name="Error with a message">
      <Column inline="h:420">
        <ErrorView source="gallery" message="This is what went wrong." retry={showClicked} />
      </Column>
    </Specimen>
    <Specimen name="Error without a network">
      <NotConnected source="gallery" />
    </Specimen>
    <Specimen name="QueryView that loads">
      <QueryView data={undefined} isLoading refresh={showClicked}>
        {() => null}
      </QueryView>
    </Specimen>
    <Specimen name="QueryView with nothing to show">
      <QueryView data={[]} refresh={showClicked} empty={<Label center>Nothing here yet</Label>}>
        {() => null}
      </QueryView>
    </Specimen>
  </ScrollView>
);
