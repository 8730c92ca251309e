import { android } from '@/lib/config';
import backIcon from '@assets/backIcon.json';

import { makeIconComponent } from './SvgIcon';

export const BackIcon = makeIconComponent(android() ? backIcon.android : backIcon.paths)();
