import { useTranslation } from '@/core/texts';
import { withAlpha } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';

interface Props {
  error?: boolean;
  color: string;
  hidden: boolean;
  /** Absent while there is nothing to show. */
  onToggle?: () => void;
}

export function PasswordIcon({ error, color, hidden, onToggle }: Props) {
  const t = useTranslation();
  if (error) return <ImageIcon icon="closeIcon" color="highlight" />;
  return (
    <ImageIcon
      icon="hideIcon"
      color={withAlpha(color, hidden ? 1 : 0.3)}
      disabled={!onToggle}
      onPress={onToggle}
      accessibilityLabel={t(hidden ? 'accessibility.show_password' : 'accessibility.hide_password')}
    />
  );
}
