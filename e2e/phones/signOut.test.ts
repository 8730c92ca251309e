import { SAMPLE_PASSWORD } from '../../server/sampleAccounts';
import { newMember } from '../newMember';
import { newCouple } from './newCouple';
import { Phone } from './Phone';

/** Confirms the system's dialogs, as React Native reports it on Android and on iOS. */
const CONFIRM = {
  'DialogManagerAndroid.getConstants()': { buttonClicked: 'clicked', buttonNegative: -2 },
  'DialogManagerAndroid.showAlert': (...[, , press]: ((event: string, id: number) => void)[]) =>
    press!('clicked', -2),
  'AlertManager.alertWithArgs': (_dialog: object, press: (id: number) => void) => press(0),
};

test.each(['android', 'ios'] as const)(
  'after a sign-out on %s, no data is left and somebody else can sign in',
  async platform => {
    const [{ storeAnn }, eve] = await Promise.all([newCouple(), newMember('Eve')]);
    const stored = await storeAnn();
    let restart: () => void;
    const restarts = new Promise<void>(resolve => (restart = resolve));
    const clearPictures = jest.fn(async () => true);
    const answers = {
      ...CONFIRM,
      'expo.reloadAppAsync': () => restart(),
      'ExpoImage.clearDiskCache': clearPictures,
    };
    let phone = new Phone(platform, { stored, answers });
    await phone.press('question_card_home');
    await phone.see('Add your answer');
    await phone.open('SettingsMain', ['Settings', { screen: 'SettingsMain' }]);
    await phone.press('Log out');
    await restarts;
    expect([...stored.values()].flatMap(texts => [...texts])).toEqual([]);
    expect(clearPictures).toHaveBeenCalled();

    phone = phone.restart();
    await phone.press('Log in');
    await phone.type(eve.email, 'Your email');
    await phone.type(SAMPLE_PASSWORD, 'Your password');
    await phone.press('Log in');
    await phone.press('Skip');
    await phone.see('question_card_home');
  },
);
