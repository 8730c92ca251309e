import { memo } from 'react';

import { IconBadge } from '@/components';
import { Colors } from '@/core/theme';

/** The progress of one partner with an item, shown on the avatar. */
export interface AvatarStatus {
  completed?: boolean;
  started?: boolean;
  /** The answer stays hidden until the user answers too. */
  locked?: boolean;
  suggested?: boolean;
}

interface Props extends AvatarStatus {
  /** Outer diameter of the avatar. */
  dimen: number;
}

/** All badges are in the same corner. If several are set, the last one is on top. */
export const IconBadges = memo(function IconBadges({
  dimen,
  completed,
  started,
  suggested,
  locked,
}: Props) {
  const size = Math.floor(dimen * 0.375);
  const place = { size, offset: 0, bw: 0 };
  return (
    <>
      {completed ? (
        <IconBadge {...place} icon="doneIcon" color={Colors.tertiaryColor} iconSize={0.9 * size} />
      ) : null}
      {started ? (
        <IconBadge
          {...place}
          icon="watchIcon"
          iconColor={Colors.passion3}
          color={Colors.light}
          iconSize={size}
        />
      ) : null}
      {suggested ? (
        <IconBadge {...place} icon="thumbsUpMiniIcon" color={Colors.vibrant} iconSize={10} />
      ) : null}
      {locked ? (
        <IconBadge {...place} icon="unlockIcon" color={Colors.highlight} iconSize={8} />
      ) : null}
    </>
  );
});
