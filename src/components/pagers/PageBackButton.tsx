import { HeaderButton } from '../buttons/HeaderButton';
import { useWayBack } from './useWayBack';

interface Props {
  /** How many pages lead back from here, this one included; 0 while it isn't the one in sight. */
  depth: number;
  disabled?: boolean;
  onPress?: () => void;
}

/** Leads to the page before, as do the phone's and the browser's own ways back. */
export function PageBackButton({ depth, disabled, onPress }: Props) {
  useWayBack(depth, disabled ? undefined : onPress);
  return <HeaderButton icon="backIcon" atop disabled={disabled} onPress={onPress} />;
}
