import {
  AMPLITUDE_EXPERIMENT_ANDROID_KEY,
  AMPLITUDE_EXPERIMENT_IOS_KEY,
  AMPLITUDE_KEY,
  android,
  buildSettings,
} from '@/lib/config';
import { productAnalytics } from '@/services/analytics';
import { experiments } from '@/services/experiments';

/** These screens track events of their own when they open. */
const excludedScreens = new Set([
  'DailyQuestion',
  'QuizIntro',
  'QuizResults',
  'Quiz',
  'QuestionPack',
  'PackQuestions',
]);

let hasAnalytics = false;
let hasExperiments = false;

export const isStarted = (): boolean => hasAnalytics && hasExperiments;

/** Throws unless both clients have started. */
export const check = (): void => {
  if (!hasAnalytics) throw new Error('Amplitude is not initialised');
  if (!hasExperiments) throw new Error('Experiments is not initialised');
};

export const init = async (): Promise<void> => {
  if (!AMPLITUDE_KEY) throw new Error('Cannot initialise analytics, no key found');
  await productAnalytics.start({
    apiKey: AMPLITUDE_KEY,
    serverUrl: buildSettings.AMPLITUDE_SERVER_URL,
  });
  hasAnalytics = true;
  const deploymentKey = android() ? AMPLITUDE_EXPERIMENT_ANDROID_KEY : AMPLITUDE_EXPERIMENT_IOS_KEY;
  if (!deploymentKey) throw new Error('Experiments API Key not available');
  experiments.start({
    deploymentKey,
    serverUrl: buildSettings.AMPLITUDE_EXPERIMENT_SERVER_URL,
  });
  hasExperiments = true;
};

export const setUserId = (userId: string | null): void => {
  check();
  productAnalytics.setUserId(userId);
};

export const setUserProperties = async (properties: object): Promise<void> => {
  check();
  await productAnalytics.setUserProperties(properties);
  await productAnalytics.uploadEvents();
};

export const setUserPropertyArray = (name: string, values: readonly string[]): void => {
  check();
  productAnalytics.setUserPropertyList(name, values);
};

export const logEvent = async (name: string, properties: object): Promise<void> => {
  check();
  productAnalytics.logEvent(name, properties);
};

export const screenView = (
  name: string,
  properties: { customName?: string } & object = {},
): void => {
  check();
  if (excludedScreens.has(name)) return;
  productAnalytics.logEvent('screen_view', { ...properties, name: properties.customName ?? name });
};

export const reset = (): void => {
  check();
  productAnalytics.setUserId(null);
  productAnalytics.clearUserProperties();
  productAnalytics.regenerateDeviceId();
};
