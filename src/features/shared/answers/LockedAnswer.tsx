import { Label, Lottie, Row } from '@/components';
import { Animations } from '@/components/animations';

export const LockedAnswer = () => (
  <Row>
    <Lottie source={Animations.locked()} size={32} />
    <Label caption1 white tr="conversations.answer_locked" />
  </Row>
);
