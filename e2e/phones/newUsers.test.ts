import { newAddress } from '@tests/accounts';

import { SAMPLE_PASSWORD } from '../../server/sampleAccounts';
import { Phone } from './Phone';

async function signUp(phone: Phone, name: string) {
  await phone.press('Continue with Email');
  await phone.type(newAddress(name), 'Your email');
  await phone.type(SAMPLE_PASSWORD, 'Your password');
  await phone.press('Continue');
  await phone.see('Never Miss a New Idea');
  await phone.press('Skip');
  for (const title of [
    /^Conversations worth having/,
    'Made with care for couples',
    'A few minutes a day together',
    'Partner Pairing',
  ]) {
    await phone.see(title);
    await phone.press('Continue');
  }
  await phone.type(name, 'Your name');
  await phone.press('Continue');
  await phone.see('Add a profile photo');
  await phone.press('Skip');
  await phone.see('Share my code');
}

async function finishOnboarding(phone: Phone) {
  await phone.see(/You’re twained with/);
  await phone.press('Next');
  await phone.see('How did you hear about Twained?');
  await phone.press('Skip');
  await phone.press('Communication');
  await phone.press('Continue');
}

async function openChat(phone: Phone) {
  await phone.press('Discuss');
  await phone.press('General Chat');
}

async function write(phone: Phone, text: string) {
  await phone.type(text, 'Type a message');
  await phone.press('Send');
}

async function answer(phone: Phone, text: string) {
  await phone.press('question_card_home');
  await phone.type(text, 'Add your answer');
  await phone.press('Send');
  await phone.press('Continue');
}

test('two new users pair, chat and answer, and find everything again after a restart', async () => {
  let [ann, ben] = [new Phone('android'), new Phone('ios')];
  await Promise.all([signUp(ann, 'Ann'), signUp(ben, 'Ben')]);
  await ben.type(`${(await ann.see('My code:')).value}`, 'Enter code');
  await ben.press('Pair with my partner');
  await Promise.all([ann, ben].map(finishOnboarding));

  await Promise.all([ann, ben].map(openChat));
  await write(ann, 'Tonight?');
  await ben.see('Tonight?');
  await write(ben, 'At eight');
  await ann.see('At eight');

  for (const phone of [ann, ben]) {
    await phone.goBack();
    await phone.press('Home');
  }
  await answer(ann, 'The lake');
  await answer(ben, 'The roof that leaked');
  await ann.see('The roof that leaked');
  await ben.see('The lake');

  [ann, ben] = [ann.restart(), ben.restart()];
  for (const phone of [ann, ben]) {
    await phone.press('question_card_home');
    await phone.see('The lake');
    await phone.see('The roof that leaked');
    await phone.goBack();
    await openChat(phone);
    await phone.see('Tonight?');
    await phone.see('At eight');
  }
});
