import { StatusBar } from 'react-native';

import { useBaseProps } from './useBaseProps';

/** What shows wherever no screen asks for a look of its own. */
export const DefaultStatusBar = () => <StatusBar animated {...useBaseProps()()} />;
