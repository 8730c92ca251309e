import type { RefObject } from 'react';
import type { View } from 'react-native';

import { captureView } from '@/services/sharePicture';

/** The path of its picture; nothing while no sticker is drawn. */
export const captureSticker = async (sticker: RefObject<View | null>) =>
  sticker.current ? captureView(sticker.current) : undefined;
