import { Path, Svg } from '@/components/svg';
import { Colors } from '@/core/theme';

interface SharingIconProps {
  dark?: boolean;
  size?: number;
}

/** The icon of buttons that open a picture to share: a box with an arrow. */
export const SharingIcon = ({ dark = false, size = 24 }: SharingIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
    <Path
      d="M12 15V4m0 0L8 8m4-4 4 4M8 11H6.5A1.5 1.5 0 0 0 5 12.5v6A1.5 1.5 0 0 0 6.5 20h11a1.5 1.5 0 0 0 1.5-1.5v-6a1.5 1.5 0 0 0-1.5-1.5H16"
      fill="none"
      stroke={dark ? Colors.dark : Colors.primaryColor}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
