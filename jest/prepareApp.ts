import { configure } from '@testing-library/react-native';

// Tests use real services and load code lazily, both of which can be slow on a busy machine.
configure({ asyncUtilTimeout: 30_000 });

// Load all lazy code first, since phones have it from the start. Tests have mocked their modules by then.
beforeAll(() => import('@/core/lazyParts').then(({ loadParts }) => loadParts()));
