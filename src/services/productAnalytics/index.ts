import { localProductAnalytics, type ProductAnalytics } from './localProductAnalytics';

export type { ProductAnalytics } from './localProductAnalytics';

export const productAnalytics: ProductAnalytics = localProductAnalytics;
