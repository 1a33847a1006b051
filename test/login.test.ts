import { afterAll, beforeAll, expect, it } from 'vitest';
import { type Game, openGame } from './openGame';
import { Player } from './Player';

let game: Game;
let player: Player;

beforeAll(async () => {
  game = await openGame({ givesFirstHero: true });
  player = new Player(game.page);
});
afterAll(() => game?.close());

it('leads a newcomer into the game, and knows account and server after a reload', async () => {
  const { page } = game;
  await player.tap('btn_openReg');
  await player.type('txt_acc', 'wanderer');
  await player.type('txt_pass', 'Dusk2040');
  await player.type('txt_passed', 'Dusk2040');
  await player.type('txt_email', 'a@b.cn');
  await player.type('txt_phone', '13912345678');
  await player.type('txt_sfz', '11010119900101123x');
  await player.tap('btn_reg');

  await player.find('更新公告');
  await player.tap('btn_close');
  await player.tap('selectedSvrBox');
  await player.tap('11-20服');
  await player.tap('12服 远征');
  await player.tap('btn_enter');
  await page.waitForFunction(() => m.YMain?.isLoginEnd);

  await page.reload();
  await player.tap('btn_openLogin');
  await player.find('wanderer');
  await player.tap('btn_login');
  await player.find('12服 远征');
});

it.each([
  ['a wrong password', '账号或密码错误', undefined],
  ['an account server that is gone', '网络错误，请检查网络后重试', { abort: true }],
  [
    'an account server that fails',
    '网络错误，请检查网络后重试',
    { status: 500, body: '{"status":{"code":1}}' },
  ],
])('tells the player of %s, who can try again', async (_, text, answer) => {
  const { page } = game;
  await page.reload();
  if (answer)
    await page.route('**/Index/**', (route) => ('abort' in answer ? route.abort() : route.fulfill(answer)));
  await player.tap('btn_openLogin');
  await player.type('pwdInput', 'wrong');
  await player.tap('btn_login');
  await player.find(text);
  await page.unrouteAll();
  expect(await page.evaluate(() => m.login.isViewShow())).toBe(true);
});
