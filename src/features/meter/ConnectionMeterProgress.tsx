import { Column, Label } from '@/components';
import { useKnownMeter } from '@/content/meter';

import { UserMeter } from './UserMeter';

/** The banner after an activity that has raised the user's meter. */
export function ConnectionMeterProgress({ incrementBy }: { incrementBy: number }) {
  const { userConnectionMeter, partnerConnectionMeter } = useKnownMeter();
  return (
    <Column>
      <Label bodyBold tr="connection-meter.title" inline="mb:10" />
      <UserMeter isUser percentage={userConnectionMeter.score} incrementBy={incrementBy} />
      <UserMeter isUser={false} percentage={partnerConnectionMeter.score} inline="mt:4" />
    </Column>
  );
}
