import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';

jest.mock('expo-local-authentication');

const { biometrics } =
  jest.requireActual<typeof import('./biometrics.native')>('./biometrics.native');

test.each([
  [SecurityLevel.BIOMETRIC_STRONG, false],
  [SecurityLevel.SECRET, false],
  [SecurityLevel.NONE, true],
])('succeeds on a device without a lock screen (level %s)', async (level, success) => {
  jest.mocked(getEnrolledLevelAsync).mockResolvedValue(level);
  jest.mocked(authenticateAsync).mockResolvedValue({ success: false, error: 'not_enrolled' });
  const prompt = { promptMessage: 'Unlock', cancelLabel: 'Cancel' };
  expect(await biometrics.authenticate(prompt)).toMatchObject({ success });
});
