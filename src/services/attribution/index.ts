import type { AttributionService } from './attribution';
import { localAttribution } from './localAttribution';

export type { AttributionRecord, AttributionService, DeferredLink } from './attribution';

export const attributionService: AttributionService = localAttribution;
