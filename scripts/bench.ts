import { serveBuild } from '../e2e/serveBuild';
import { startApp } from '../e2e/startApp';
import { buildBoth, phoneBundles } from './bench/builds';
import { benchCache } from './bench/cache';
import { benchChat } from './bench/chat';
import { firstScreens } from './bench/firstScreen';
import { benchLists } from './bench/lists';
import { benchSlowLine } from './bench/slowLine';
import { benchToday } from './bench/today';

const REPLIES = 2000;

const ratio = (value: number, floor: number) => (value / floor).toFixed(2);
const seconds = (ms: number) => `${(ms / 1000).toFixed(2)} s`;
const percent = (share: number) => `${Math.round(share * 100)} %`;
const megabytes = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(2)} MB`;

type Running = Awaited<ReturnType<typeof startApp>>;

/** The first minute of a user on a slow line. */
async function slowLine(running: Running, floorUrl: string) {
  const line = await benchSlowLine(running, floorUrl);
  return `
On a line of 400 kbit/s with a delay of 400 ms, nothing stored:
First screen of a minimal app ${seconds(line.floor)}
Welcome                       ${seconds(line.welcome)}
Today                         ${seconds(line.today)}
Today's question, from there  ${seconds(line.question)}`;
}

async function everythingElse(running: Running, floorUrl: string) {
  const { app, floor } = await firstScreens({ app: running.app, floor: floorUrl });
  const today = await benchToday(running, floorUrl);
  const lists = await benchLists(running);
  const chat = await benchChat(running);
  const phone = phoneBundles();
  benchCache(REPLIES); // The first run is a warm-up.
  const single = benchCache(1);
  const full = benchCache(REPLIES);

  return `
Welcome                       ${ratio(app.ms, floor.ms)} times a minimal app  (${seconds(app.ms)})
Today, coming back            ${ratio(today.full, today.floor)} times a minimal app  (${seconds(today.full)})
The same, nothing cached      ${ratio(today.empty, today.floor)} times a minimal app  (${seconds(today.empty)})
First load                    ${ratio(app.bytes, floor.bytes)} times a minimal app  (${megabytes(app.bytes)})
Phone bundle                  ${ratio(phone.app, phone.floor)} times a minimal app  (${megabytes(phone.app)})
Opening a question            ${ratio(lists.questionMs, floor.ms)} times a minimal app's first screen  (${seconds(lists.questionMs)})
Frames dropped in Discuss     ${percent(lists.discuss)}, where a plain page drops ${percent(lists.plain)}
The same in a category        ${percent(lists.category)}
Reading ${REPLIES} replies back   ${ratio(full.readBackMs, floor.ms)} times a minimal app's first screen  (${seconds(full.readBackMs)})
Changing one of ${REPLIES}        ${ratio(full.changeMs, single.changeMs)} times changing the only one
Opening a chat of 10,000      ${ratio(chat.longMs, chat.shortMs)} times opening one of 50  (${seconds(chat.longMs)})
Frames dropped in its history ${percent(chat.dropped)}, where a plain page drops ${percent(chat.droppedAnyway)}`;
}

/** Compares the app with a minimal app that uses the same navigator. */
async function bench() {
  const isQuick = process.argv.includes('slow-line');
  console.log('Building…');
  const builds = await buildBoth({ withPhones: !isQuick });
  const floorServer = await serveBuild(builds.floor);
  const running = await startApp();
  if (!isQuick) console.log(await everythingElse(running, floorServer.url));
  console.log(await slowLine(running, floorServer.url));
  await Promise.all([running.close(), floorServer.close()]);
}

void bench();
