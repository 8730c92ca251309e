import { TodayItemType } from '../contract/contentEnums';
import type { TodayReply } from '../contract/progress';
import { testService } from './testing/testService';
import { couple } from './testing/visitor';

const service = testService();
const { Question, Quiz, CoupleGame } = TodayItemType;

test('the feed begins with the question, and lists finished activities last', async () => {
  const { ann } = await couple(service());
  const today = async () => (await ann.call<TodayReply>('GET', '/today')).data.today;
  const order = (feed: TodayReply['today']) =>
    feed.map(({ type }) => type).filter(type => type === Quiz || type === CoupleGame);

  const feed = await today();
  expect(feed[0]?.type).toBe(Question);
  const game = feed.find(entry => entry.type === CoupleGame)?.item;
  const answers = game?.questions.map(({ id, options: [first] }) => ({
    questionId: id,
    correctOptionId: first?.id,
    guessOptionIdForPartner: first?.id,
  }));
  expect((await ann.call('POST', `/coupleGames/${game?.id}`, { answers })).status).toBe(200);
  expect(order(await today())).toEqual([Quiz, CoupleGame]);
});
