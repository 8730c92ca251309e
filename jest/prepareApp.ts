import { configure } from '@testing-library/react-native';

import { loadParts } from '@/core/lazyParts';

// Services are real ones and code loads when it is first used, both on a machine that may be busy.
configure({ asyncUtilTimeout: 30_000 });

// Phones have all code from the start.
beforeAll(loadParts);
