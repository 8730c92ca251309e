import { Column, Label } from '@/components';
import { nameInitial } from '@/core/profile';
import { t } from '@/core/texts';
import { Colors } from '@/core/theme';

import type { Banner } from './banner';

export const chatBanner = (text: string, senderName: string, onPress?: () => void): Banner => ({
  title: t('chat.new_message_alert'),
  message: text,
  background: Colors.primaryColor,
  textColor: Colors.light,
  duration: 2400,
  onPress,
  icon: (
    <Column inline="w:30 h:30 br:15 bg:@highlight @center mr:10">
      <Label caption2Semibold white>
        {nameInitial(senderName)}
      </Label>
    </Column>
  ),
});
