import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';

import { PHONE_SCRIPTS } from '../../scripts/builds';
import { readAddresses } from '../addresses';
import { settingsFor } from '../startApp';
import { makeNatives } from './natives';
import type { Device } from './network';
import { propsOf, readScreen, type Fiber } from './readScreen';
import { removeMissing } from './removeMissing';
import { SETTINGS } from './settings';

/** Limits are numbers of turns, not times, as an app on a busy machine does as much in each turn. */
const TURN_MS = 10;

/** A tour of all screens takes 700. Without a limit, an endless loop would never give the test its turn. */
const MAX_DRAWS = 10_000;

interface App {
  RN$AppRegistry: { runApplication(name: string, options: object): void };
  /** Only in steerable builds. */
  recordedCalls?: (service: string) => { operation: string; inputs: unknown[] }[];
  ErrorUtils?: object;
  /** The bundler's function that loads a module. */
  __r(id: number): unknown;
}

interface Options {
  stored?: Device['stored'];
  settings?: object;
  /** More answers of native modules. */
  answers?: Record<string, unknown>;
}

const phones: Phone[] = [];
afterEach(() => phones.splice(0).forEach(phone => phone.close()));

/** The app as Android or iOS runs it, but in Node, where stand-ins replace everything native. */
export class Phone {
  readonly app: App;
  /** The app's script. */
  readonly code: string;
  private readonly device: Device;
  private readonly end = new AbortController();
  private readonly thrown: unknown[] = [];
  private readonly navigators = new Map<NavigationContainerRef<ParamListBase>, object>();
  private root?: { current: Fiber };

  constructor(
    readonly platform: Device['platform'],
    { stored = new Map(), settings, answers }: Options = {},
  ) {
    phones.push(this);
    let draws = 0;
    const { signal } = this.end;
    const callable = new Map<string, () => Pick<Device, 'emit'>>();
    const emit: Device['emit'] = (event, detail) =>
      signal.aborted || callable.get('RCTDeviceEventEmitter')!().emit(event, detail);
    const fail = (...parts: unknown[]) => this.thrown.push(...parts);
    this.device = { platform, stored, emit, fail, waiting: new Set(), signal };
    this.app = createContext({
      ...makeNatives(this.device, answers),
      buildSettings: settings ?? {
        ...SETTINGS[1],
        ...settingsFor(readAddresses()),
        ONE_SIGNAL_APP_ID: 'local',
      },
      console: { ...console, log() {}, warn() {}, error: fail },
      RN$registerCallableModule: callable.set.bind(callable),
      RN$handleException: fail,
      // Through these two, React and the navigation talk to their developer tools.
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject() {},
        onCommitFiberRoot: (_: unknown, root: { current: Fiber }) => {
          this.root = root;
          if ((draws += 1) < MAX_DRAWS) return;
          fail('React renders without end');
          this.close();
        },
      },
      REACT_NAVIGATION_DEVTOOLS: this.navigators,
    }) as App;
    const folder = join(PHONE_SCRIPTS, '_expo', 'static', 'js', platform);
    const filename = join(folder, readdirSync(folder)[0]!);
    this.code = readFileSync(filename, 'utf8');
    removeMissing(runInContext('globalThis', this.app));
    runInContext(this.code, this.app, { filename });
    this.app.RN$AppRegistry.runApplication('main', { rootTag: 1, fabric: true });
  }

  private get navigation() {
    return [...this.navigators.keys()][0];
  }

  private get screen() {
    return this.navigation?.getCurrentRoute()?.name;
  }

  /** What the app has thrown or reported. */
  private get errors() {
    const calls = this.app.recordedCalls?.('crashReporting') ?? [];
    const reports = calls.filter(({ operation }) => operation === 'report');
    return [...this.thrown, ...reports.flatMap(({ inputs }) => inputs)];
  }

  /** Waits until `find` finds something. Any error of the app ends the test. */
  private async until<Found>(what: string, find: () => Found | undefined | false, turns = 6000) {
    let error: unknown;
    for (let turn = 0; turn < turns && !error; turn += 1) {
      // First, so that React has drawn what the last press has changed.
      await sleep(TURN_MS);
      const found = find();
      [error] = this.errors;
      if (found && !error) return found;
    }
    const names = readScreen(this.root?.current).map(([name]) => name);
    const cause = error ? (Object(error).stack ?? error) : `There is: ${names.join(' | ')}`;
    const where = [this.platform, this.screen].filter(Boolean).join(', ');
    const failure = new Error(`${where}: no “${what}”. ${cause}`);
    // It names the line of the test instead of this one.
    Error.captureStackTrace(failure, this.until);
    throw failure;
  }

  /**
   * Waits for a text, a label or a test id, and returns the props of its view. With `handler`, they are those of the
   * nearest view that has it.
   */
  see(name: string | RegExp, handler?: string) {
    const fits = (one: string) => (typeof name === 'string' ? one === name : name.test(one));
    return this.until(`${name}`, () => {
      let fiber = readScreen(this.root?.current).findLast(([one]) => fits(one))?.[1];
      while (fiber && handler && !propsOf(fiber)[handler]) fiber = fiber.return ?? undefined;
      return fiber && !(handler && propsOf(fiber).disabled) && propsOf(fiber);
    });
  }

  async press(name: string) {
    const { onPress } = await this.see(name, 'onPress');
    (onPress as (event: object) => void)({ nativeEvent: {} });
  }

  async type(text: string, field: string) {
    const { onChangeText } = await this.see(field, 'onChangeText');
    (onChangeText as (text: string) => void)(text);
  }

  /** Waits for a screen, but not for its data. No screen may take longer than a second to appear. */
  reach = (screen: string) => this.until(screen, () => this.screen === screen, 100);

  /** Opens a screen by its route, and waits for all that it requests. */
  async open(screen: string, [name, params]: [name: string, params?: object]) {
    this.navigation?.navigate(name, params);
    await this.reach(screen);
    let turns = 0;
    // The request for pushes waits until there are some.
    const isWaiting = () => [...this.device.waiting].some(url => !url.includes('/pushes/'));
    await this.until(`data of ${screen}`, () => (turns = isWaiting() ? 0 : turns + 1) > 3);
  }

  /** Presses the back button of Android, or swipes as on iOS. */
  async goBack() {
    const { screen } = this;
    if (this.platform === 'android') this.device.emit('hardwareBackPress');
    else this.navigation?.goBack();
    await this.until('way back', () => this.screen !== screen, 100);
  }

  close() {
    this.end.abort();
  }

  restart() {
    this.close();
    return new Phone(this.platform, { stored: this.device.stored });
  }
}
