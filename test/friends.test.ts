import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'hour' });
});
afterEach(() => game?.close());

it('two players find each other, become friends and talk, until one has heard enough', async () => {
  const one = new Player(game.page);
  const other = new Player(await game.openSeat('hour', 2));

  await one.tap('好友');
  await one.tap('好友搜索');
  await one.type('input_name', '老兵2');
  await one.tap('搜 索');
  await one.tap('老兵2');
  await one.tap('加好友');
  await one.hear('好友申请成功');
  await one.tap('close');

  await other.tap('好友');
  await other.tap('申请列表');
  await other.tap('同意');

  // nobody has touched this page meanwhile
  await one.tap('老兵2');
  await one.tap('私聊');
  await one.type('input_say', '<b>在吗？');
  await one.tap('发 送');
  await other.tap('联系人');
  await other.tap('老兵');
  await other.find('&lt;b&gt;在吗？');
  await other.type('input_say', '在，别喊。');
  await other.tap('发 送');
  await one.find('在，别喊。');
  await other.tap('close');

  await other.tap('head');
  await other.tap('拉黑');
  await other.hear('拉黑成功');
  await one.type('input_say', '还在吗？');
  await one.tap('发 送');
  await one.find('还在吗？');
  await other.tap('老兵');
  await other.find('在，别喊。');
  const heard = await other.page.evaluate(() =>
    m.social_m.model.talk.value?.private_chat_txt.map(({ msg_txt }) => msg_txt),
  );
  expect(heard).toEqual(['<b>在吗？', '在，别喊。']);
});
