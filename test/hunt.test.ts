import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

/** A fight takes its time, and a slow machine ten times as much, in ms. */
const ample = 600_000;

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'end', allowsOrders: true });
});
afterEach(() => game?.close());

it(
  'a cave pays although the hunt ends while it is fought for; the next one stays closed',
  async () => {
    const { page } = game;
    const player = new Player(page, ample);
    const order = (num: number) =>
      page.evaluate((num) => {
        const campaign = { mg_name: 'campaign', id: 10, num, start_lv: 0, lv: 0 };
        return new Promise<void>((done) => m.netMgr.request(10000001, campaign, () => done()));
      }, num);
    const alloys = () => page.evaluate(() => m.bag_m.getBagNumByItemId(20001));

    await order(1);
    await player.tap('猎荒战役');
    const before = await alloys();
    await player.tap('挑 战');
    await player.find('就位');
    await order(0);
    await player.tap('确 定');
    await player.find('第2层');
    await player.find('活动已结束');
    expect(await alloys()).toBeGreaterThan(before);
  },
  ample,
);
