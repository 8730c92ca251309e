import { localProductAnalytics } from './localProductAnalytics';
import type { ProductAnalytics } from './productAnalytics';

export type { ProductAnalytics } from './productAnalytics';

export const productAnalytics: ProductAnalytics = localProductAnalytics;
