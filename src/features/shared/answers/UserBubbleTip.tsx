import { Colors } from '@/core/theme';

import { BubbleTip } from './BubbleTip';

export const UserBubbleTip = () => <BubbleTip fill={Colors.primaryColorLight} />;
