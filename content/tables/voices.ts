import type { Rows } from '#src/Its/tables';

const radio = 1106;
const present = 1107;

/** Somebody who speaks, with the face of a class. */
const somebody = (monstername: string, profession: number) => ({ monstername, monstertype: 4, profession });

/** Somebody who is only heard: a radio stands for him. */
const voice = (name: string) => somebody(name, radio);

/** Somebody who stands before the camera while he speaks: he needs no picture. */
const speaker = (name: string) => somebody(name, present);

export default {
  cfg_hero: {
    [radio]: { name: '电台', type: 2, model_id: radio, radius: 0.5, attribute: [], skill_initi: [] },
    [present]: { name: '在场', type: 2, model_id: present, radius: 0.5, attribute: [], skill_initi: [] },
  },

  cfg_mode: {
    [radio]: { url: 'trooper.lh', headicon: 'head_trooper.png', bodyTextureUrl: 'radio.png' },
    [present]: { url: 'trooper.lh', headicon: 'head_trooper.png' },
  },

  cfg_monster: {
    44201: somebody('铁卫', 1),
    44202: somebody('刺客', 2),
    44203: somebody('控制者', 3),
    44204: somebody('雷霆', 4),
    44205: somebody('狙击手', 5),
    44302: voice('总部'),
    44303: voice('后备箱里'),
    44304: voice('陌生的声音'),
    44305: voice('广播'),
    44306: voice('海那边'),
    44307: voice('通讯员 小周'),
    44311: speaker('铁卫'),
    44312: speaker('刺客'),
    44313: speaker('控制者'),
    44314: speaker('雷霆'),
    44315: speaker('狙击手'),
  },
} satisfies Rows;
