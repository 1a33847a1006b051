import { afterEach, beforeEach, it } from 'vitest';
import { createPlayer } from '../tools/play/createPlayer';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { setPatience } from './patience';

let game: Game;
let player: Player;

beforeEach(async () => {
  game = await openGame();
  player = new Player(game.page);
  await setPatience(game.page);
});
afterEach(() => game?.close());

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

  await player.find('欢迎来到 Vorlane');
  await player.tap('btn_close');
  await player.tap('selectedSvrBox');
  await player.tap('11-20服');
  await player.tap('12服 远征');
  await player.tap('btn_enter');
  await createPlayer(player);

  await page.reload();
  await setPatience(page);
  await player.tap('btn_openLogin');
  await player.find('wanderer');
  await player.tap('btn_login');
  await player.find('12服 远征');
});

it('tells why a login fails, and lets the player try again', async () => {
  const { page } = game;
  await player.tap('btn_openLogin');
  await player.type('nameInput', 'wanderer');
  await player.type('pwdInput', 'wrong');
  const address = '**/Index/User/login';
  const noNetwork = '网络错误，请检查网络后重试';

  await page.route(address, (route) => route.abort());
  await player.tap('btn_login');
  await player.hear(noNetwork);
  await page.unrouteAll();
  await player.tap('btn_login');
  await player.hear('账号或密码错误');
  for (const answer of [{ status: 500, body: '{"status":{"code":1}}' }, { body: '{}' }]) {
    await page.route(address, (route) => route.fulfill(answer));
    await player.tap('btn_login');
    await player.hear(noNetwork);
  }
});
