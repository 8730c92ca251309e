import type { AttributionService } from './localAttribution';
import { localAttribution } from './localAttribution';

export type { AttributionRecord, AttributionService, DeferredLink } from './localAttribution';

export const attributionService: AttributionService = localAttribution;
