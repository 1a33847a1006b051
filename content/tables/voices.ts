import type { Rows } from '#src/Its/tables';

const radio = 1106;

/** Somebody who is only heard: a radio stands for him. */
const voice = (monstername: string) => ({ monstername, monstertype: 4, profession: radio });

export default {
  cfg_hero: {
    [radio]: { name: '电台', type: 2, model_id: radio, radius: 0.5, attribute: [], skill_initi: [] },
  },

  cfg_mode: {
    [radio]: { url: 'trooper.lh', headicon: 'head_trooper.png', bodyTextureUrl: 'radio.png' },
  },

  cfg_monster: {
    44302: voice('总部'),
    44303: voice('后备箱里'),
    44304: voice('陌生的声音'),
    44305: voice('广播'),
    44306: voice('海那边'),
  },
} satisfies Rows;
