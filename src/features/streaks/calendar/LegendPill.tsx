import { Label, Pressable, Row } from '@/components';
import { useAppSelector } from '@/core/store';
import { withAlpha, Colors } from '@/core/theme';
import { UserAvatar } from '@/features/shared';

interface Props {
  isUser?: boolean;
  isShown: boolean;
  toggle: () => void;
}

/** Names one of the two rows of the calendar, and shows or hides it. */
export function LegendPill({ isUser = false, isShown, toggle }: Props) {
  const name = useAppSelector(({ profile }) => (isUser ? profile.name : profile.partnerName));
  const [strong, soft] = isUser
    ? [Colors.primaryColor, Colors.primaryColorLight]
    : [Colors.highlight, Colors.lightHighlight];
  return (
    <Pressable accessibilityRole="switch" aria-checked={isShown} onPress={toggle}>
      <Row inline="mnh:32 br:16 ph:3" style={{ backgroundColor: isShown ? strong : soft }}>
        <Row
          inline={`br:14 bw:1 o:${isShown ? 1 : 0.4}`}
          style={{ borderColor: withAlpha(Colors.backgroundColor, 0.6) }}
        >
          <UserAvatar isUser={isUser} size={26} />
        </Row>
        {name ? (
          <Label
            calloutSmall
            numberOfLines={1}
            color={isShown ? Colors.light : strong}
            inline="mh:8 mxw:110"
          >
            {name}
          </Label>
        ) : null}
      </Row>
    </Pressable>
  );
}
