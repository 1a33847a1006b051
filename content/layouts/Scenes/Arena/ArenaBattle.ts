import { duel } from '../../../art/duel';
import {
  box,
  color,
  freeSign,
  heroCell,
  image,
  label,
  list,
  middle,
  number,
  prefab,
  progressBar,
  ui,
  worldView,
} from '../../kit';
import type { Place } from '../../kit/node';

type Life = 'green' | 'red';

/** One of a squad, and how much life he has left. */
const fighter = (life: Life) =>
  prefab({ width: 104, height: 100 }, [
    heroCell('', { name: 'head', size: 84, left: 10, top: 0 }),
    progressBar('', life, { name: 'hp', left: 10, top: 86, width: 84, height: 9 }),
  ]);

/** A side of the fight, along an edge of the screen: the leader, and below him the others. */
const side = (
  ref: string,
  place: Place,
  [name, leader, hp, others]: readonly [name: string, leader: string, hp: string, others: string],
  life: Life,
) =>
  image(ref, ui.glass, { top: 24, width: 128, height: 210, ...place }, [
    heroCell(leader, { size: 112, left: 8, top: 8 }),
    progressBar(hp, life, { left: 8, top: 126, width: 112, height: 12 }),
    number(name, '', { left: 4, right: 4, top: 148, align: 'center', overflow: 'ellipsis', fontSize: 22 }),
    list(others, fighter(life), { left: 12, top: 196, width: 104, height: 400, gapY: 0, scroll: 'none' }),
  ]);

/** A sign before the world that is pressed. */
const sign = (ref: string, skin: string, place: Place) =>
  box(ref, { width: 108, height: 100, bottom: 24, hit: 'area', ...place }, [
    ...freeSign(skin, '_icon'),
    number('', '', { name: '_txt', centerX: 0, bottom: 2, color: color.text }),
  ]);

/** Over a fight between two players: both squads, and the time that is left. */
export default worldView(320, 260, [
  image('_countdown2', ui.glass, { centerX: 0, top: 24, width: 176, height: 72 }, [
    label('lab_time', '', { ...middle, fontSize: 36, bold: true, color: color.value }),
  ]),
  side('ply_data', { left: 14 }, ['nick_name', 'f_role', 'hp', '_role_list'], 'green'),
  side('enemy_data', { right: 14 }, ['nick_name_enemy', 'enemy_role', 'hp_enemy', 'enemy_role_list'], 'red'),
  sign('btn_chat', 'uiRes/main-view/chat.png', { left: 20 }),
  sign('btn_simple', duel.icon_easy.skin, { right: 136 }),
  sign('btn_assassin', duel.icon_weapon_02.skin, { right: 20 }),
]);
