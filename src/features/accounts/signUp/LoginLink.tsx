import { Button, Row } from '@/components';

import type { RunningWay } from '../signIn/runningWay';

interface Props {
  running: RunningWay;
  color: string;
  onPress: () => void;
}

/** For those who have an account, in the corner of the welcome page. */
export const LoginLink = ({ running, color, onPress }: Props) => (
  <Row inline="jc:flex-end mh:10">
    <Button
      native
      tr="onboarding.welcome_login"
      textColor={color}
      disabled={running !== undefined}
      onPress={onPress}
    />
  </Row>
);
