import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { fightLimit } from './patience';

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'end', allowsOrders: true });
});
afterEach(() => game?.close());

/** Has a game master's order carried out. */
const order = (mg_name: string, id: number, num: number): Promise<void> =>
  game.page.evaluate(
    (order) => new Promise<void>((done) => m.netMgr.request(10000001, order, () => done())),
    { mg_name, id, num, start_lv: 0, lv: 0 },
  );

it('a cave pays although the hunt ends while it is fought for; the next one stays closed', async () => {
  const { page } = game;
  const player = new Player(page, fightLimit);
  const alloys = () => page.evaluate(() => m.bag_m.getBagNumByItemId(20001));

  await order('campaign', 10, 1);
  await player.tap('猎荒战役');
  const before = await alloys();
  await player.tap('挑 战');
  await player.find('就位');
  await order('campaign', 10, 0);
  await player.tap('确 定');
  await player.find('第2层');
  await player.find('活动已结束');
  expect(await alloys()).toBeGreaterThan(before);
});

it('prizes are chosen, hidden, exchanged and found by touch, and the next hunt has a closed board', async () => {
  const { page } = game;
  const player = new Player(page);
  const state = () =>
    page.evaluate(() => {
      const { board } = m.active_m.hunt;
      return [board.chosen(1)[0]?.type_id, board.found(1).length, m.bag_m.getBagNumByItemId(550001)];
    });

  await order('campaign', 10, 1);
  await order('get_item', 550001, 2);
  await player.tap('猎荒战役');
  await player.tap('探索物资');
  const prizes = ['护甲晶片', '精英补给箱', '经验效率卡', '天赋重置书'];
  for (const [slot, prize] of prizes.entries()) {
    await player.tap(`award${slot + 1}`);
    await player.tap(prize);
  }
  await player.tap('开始探索', 3);
  await player.tap('_rechange#1');
  await player.tap('伯劳套件');
  await expect.poll(state).toEqual([22812, 0, 2]);
  await player.tap('cell_7', 3);
  await expect.poll(state).toEqual([22812, 1, 1]);

  await order('campaign', 10, 0);
  await player.find('活动已结束');
  await order('campaign', 10, 1);
  await player.find('挑好头奖，和这些一起藏到门后');
});
