import { loadParts } from '@/core/lazyParts';

// On phones all code is at hand before anybody can use it.
beforeAll(loadParts);
