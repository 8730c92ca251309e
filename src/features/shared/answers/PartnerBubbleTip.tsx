import { Colors } from '@/core/theme';

import { BubbleTip } from './BubbleTip';

export const PartnerBubbleTip = () => <BubbleTip mirror fill={Colors.highlight} />;
