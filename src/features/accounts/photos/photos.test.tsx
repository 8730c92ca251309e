import type { useActionSheet } from '@expo/react-native-action-sheet';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';

import type { ApiResult } from '@/core/requests';
import { store } from '@/core/store';
import { permissions } from '@/services/permissions';
import { photos } from '@/services/photos';
import type { ProfileImage } from '@contract/profile';
import { aFailure } from '@tests/builders/failures';
import { aPhoto } from '@tests/builders/profile';
import { changeProfile } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';

import { PhotoUpload, usePhotoUpload } from './PhotoUpload';
import { photoKinds } from './usePhotoChanges';

jest.mock('@/core/logging');

const [before, stored, newer] = ['before', 'stored', 'newer'].map(url => aPhoto({ url }));
const shown = () => store.getState().profile.userImg;

const upload = jest.spyOn(photoKinds.profile, 'upload');
const pick = jest.spyOn(photos, 'pick');
const showAlert = jest.spyOn(Alert, 'alert').mockImplementation();

type ShowSheet = ReturnType<typeof useActionSheet>['showActionSheetWithOptions'];
const mockShowSheet = jest.fn<void, Parameters<ShowSheet>>();
jest.mock('@expo/react-native-action-sheet', () => ({
  ...jest.requireActual('@expo/react-native-action-sheet'),
  useActionSheet: () => ({ showActionSheetWithOptions: mockShowSheet }),
}));
const offered = () => mockShowSheet.mock.lastCall![0].options;
const choose = (title: string) =>
  act(async () => mockShowSheet.mock.lastCall![1](offered().indexOf(title)));

function Avatar() {
  const { editUserAvatar, loading } = usePhotoUpload();
  return <Text onPress={() => editUserAvatar('pairing')}>{loading ? 'busy' : 'edit'}</Text>;
}
const openSheet = async () => {
  renderScreen(() => (
    <PhotoUpload>
      <Avatar />
    </PhotoUpload>
  ));
  fireEvent.press(await screen.findByText('edit'));
};

beforeEach(() => {
  jest.clearAllMocks();
  pick.mockResolvedValue({ uri: 'picked', width: 600, height: 600 });
  jest.spyOn(photos, 'cut').mockResolvedValue({ uri: 'local', name: 'photo.jpg', type: '' });
});

test.each([
  { name: 'takes it', answer: { data: stored }, meanwhile: undefined, left: stored },
  { name: 'takes it after a refresh', answer: { data: stored }, meanwhile: before, left: stored },
  { name: 'refuses it', answer: aFailure(), meanwhile: undefined, left: before },
  { name: 'refuses it late', answer: aFailure(), meanwhile: newer, left: newer },
])('shows a new photo at once; if the service $name, the result is $left.url', async one => {
  changeProfile({ userImg: before });
  let answer = (_: ApiResult<ProfileImage>) => {};
  upload.mockReturnValue(new Promise(resolve => (answer = resolve)));
  await openSheet();
  await choose('Choose from library');
  fireEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(shown()?.url).toBe('local'));
  expect(screen.getByText('busy')).toBeTruthy();

  if (one.meanwhile) changeProfile({ userImg: one.meanwhile });
  await act(async () => answer(one.answer));
  expect(shown()).toEqual(one.left);
  expect(screen.queryByText('Profile photo could not be updated') !== null).toBe(
    'error' in one.answer,
  );
});

test('offers the settings to users who have refused access to the camera', async () => {
  const openSettings = jest.spyOn(permissions, 'openSettings');
  pick.mockRejectedValue(new Error('The camera may not be used'));
  jest.spyOn(photos, 'getAccess').mockResolvedValue('denied');
  await openSheet();
  await choose('Take a photo');
  await waitFor(() => expect(showAlert.mock.lastCall?.[0]).toBe('Can’t access camera'));
  showAlert.mock.lastCall?.[2]?.[1]?.onPress?.();
  expect(openSettings).toHaveBeenCalled();
});

test('without a photo, the sheet has no options to view or delete it', async () => {
  changeProfile({ userImg: undefined });
  await openSheet();
  expect(offered()).toEqual(['Take a photo', 'Choose from library', 'Cancel']);
});

test('a photo taken while Android stopped the app is cropped and uploaded at the next start', async () => {
  const interrupted = { uri: 'taken', width: 600, height: 600 };
  jest
    .spyOn(photos, 'getInterrupted')
    .mockImplementation(async use => (use === 'profile' ? [interrupted] : []));
  upload.mockResolvedValue({ data: stored });
  renderScreen(() => <PhotoUpload>{null}</PhotoUpload>);
  fireEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(shown()).toEqual(stored));
});
