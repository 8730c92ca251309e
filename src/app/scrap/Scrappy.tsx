import { Container, Label, Row } from '@/components';

/** To try something out alone; nothing here is kept. */
export const Scrappy = () => (
  <Container fill center>
    <Row inline="bw:1 m:20">
      <Label inline="lh:24 w:100">Lorem ipsum dolor sit amet</Label>
    </Row>
  </Container>
);
