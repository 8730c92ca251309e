import { newCouple } from './newCouple';
import { Phone } from './Phone';
import { SETTINGS } from './settings';

const PLATFORMS = ['android', 'ios'] as const;

const link = (url: string) => ({ 'ExpoLinking.getLinkingURL()': url });

/** The push service waits for the app to listen. */
function push(additionalData: object) {
  let report: (event: object) => void;
  return {
    'OneSignal.onNotificationClicked': (listener: typeof report) => (report = listener),
    'OneSignal.addNotificationClickListener': () =>
      setTimeout(() => report({ notification: { additionalData } })),
  };
}

/** Pushes of the chat reach the app through the system, which passes on the channel in a way of its own. */
function chatPush(platform: Phone['platform']) {
  const channel =
    platform === 'ios' ? { channelId: 'messaging:twncht1' } : { channel: '{"id":"twncht1"}' };
  const content = { data: { type: 'partner_chat', ...channel } };
  const notification = { request: { identifier: 'chat', content } };
  return { 'ExpoNotificationsEmitter.getLastNotificationResponse()': { notification } };
}

const NO_ANSWERS = { 'Networking.sendRequest': () => undefined };

test.each(PLATFORMS)(
  'links and pushes that start the app open their screens on %s',
  async platform => {
    const { storeAnn } = await newCouple();
    for (const [start, screen, content] of [
      [link('twained://tip/cexercisesixseconds000001'), 'ExerciseScreen', 'The long hello'],
      [push({ quizId: 'cquizdayzero0000000000001' }), 'QuizIntro', 'How it works'],
      [chatPush(platform), 'CoupleChat', 'Type a message'],
    ] as const) {
      const phone = new Phone(platform, { stored: await storeAnn(), answers: start });
      await phone.reach(screen);
      await phone.see(content);
      phone.close();
      const answers = { ...start, ...NO_ANSWERS };
      await new Phone(platform, { stored: await storeAnn(), answers }).reach(screen);
    }
  },
);

/** Loads all modules, also those that hardly any user needs. */
function loadEverything({ app, code }: Phone) {
  // Reading the globals loads their polyfills, which can't be loaded on their own.
  Object.values(app);
  // With it, modules wouldn't throw their errors, but pass them to the crash reports.
  app.ErrorUtils = undefined;
  const ids = [...code.matchAll(/^\},(\d+),\[/gm)].map(([, id]) => Number(id));
  expect(ids.length).toBeGreaterThan(1000);
  ids.forEach(app.__r);
}

test.each(PLATFORMS)(
  'the app starts on %s with every outside service, and with few',
  async platform => {
    for (const settings of SETTINGS) {
      const phone = new Phone(platform, { settings, answers: NO_ANSWERS });
      await phone.see('Continue with Email');
      loadEverything(phone);
    }
  },
);
