import type { Rows } from '#src/Its/tables';

/** Somebody who speaks, with the looks of a class. */
const speaker = (monstername: string, profession: number) => ({ monstername, monstertype: 4, profession });

/** The recruits in the lorry, one of each class. */
export const recruits = [44201, 44202, 44203, 44204, 44205];

export default {
  cfg_monster: {
    44201: speaker('铁卫', 1),
    44202: speaker('刺客', 2),
    44203: speaker('控制者', 3),
    44204: speaker('雷霆', 4),
    44205: speaker('狙击手', 5),
  },

  /** Where only stories play. */
  cfg_map: {
    425: { mapUrl: 'd3Res/d3Scenes/lorry_hold.ls' },
  },

  cfg_story: {
    25: { config_name: 'create_role', map_id: 425, type: 1 },
  },

  cfg_uiview: {
    391890: { name: '选择队员', module: 'story_m', openfunc: 'showSelect', openParam: recruits },
    391891: { name: '创建角色', module: 'story_m', openfunc: 'showCreate' },
  },
} satisfies Rows;
