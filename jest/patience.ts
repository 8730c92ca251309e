import { configure } from '@testing-library/react-native';

// Services are real ones and code loads when it is first used, both on a machine that may be busy.
configure({ asyncUtilTimeout: 30_000 });
