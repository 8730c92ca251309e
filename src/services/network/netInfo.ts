import { addEventListener, configure, useNetInfo } from '@react-native-community/netinfo';

// Whether the device has a connection is all that is asked; without this, some platforms would keep
// calling a public address to see whether it answers.
configure({ reachabilityShouldRun: () => false });

export { addEventListener, useNetInfo };
