import type { Rows } from '#src/Its/tables';
import { series } from './kit/series';
import { fightSounds } from './kit/sounds';

const music = (music_name: string, sence_id: number) => ({ type: 1, music_name, sence_id });
const effect = (name: string) => ({ type: 3, music_name: `effect_${name}` });

export default {
  cfg_sound: {
    101: music('music_city', 401001),
    102: music('music_field', 401011),
    103: music('music_field', 402105),
    104: music('music_field', 403105),
    105: music('music_field', 404301),
    106: music('music_city', 0),
    107: music('music_city', 401007),
    108: music('music_flats', 403102),
    109: music('music_station', 403107),
    110: music('music_quarry', 403108),
    111: music('music_apron', 404302),
    112: music('music_apron', 404311),
    113: music('music_apron', 404312),
    114: music('music_apron', 404313),
    115: music('music_garden', 404303),
    116: music('music_garden', 404321),
    ...series(117, 127, (id) => music('music_yard', 405101 + id - 117)),
    128: music('music_flats', 402111),
    129: music('music_field', 402112),
    130: music('music_station', 402113),
    131: music('music_quarry', 402114),
    132: music('music_field', 402115),
    133: music('music_apron', 402116),
    134: music('music_garden', 402117),

    201: effect('battle_win'),
    202: effect('battle_lose'),
    203: effect('ui_click'),
    204: effect('get_award'),
    205: effect('check_bag'),
    206: effect('forge_equip'),
    207: effect('open_gift'),
    208: effect('open_func'),
    209: effect('power_up'),

    ...Object.fromEntries(
      Object.entries(fightSounds).map(([name, id]) => [id, { type: 2, music_name: `fight_${name}` }]),
    ),
  },
} satisfies Rows;
