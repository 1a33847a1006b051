import { creationStory } from '#src/Const/stories';
import type { Rows } from '#src/Its/tables';
import { chapterTales, tales } from './kit/tales';

/** The hold of the lorry, where the first story plays, and the yard before the outpost. */
const [hold, yard] = [425, 401007];
/** One of each class, to choose from. */
const recruits = [44201, 44202, 44203, 44204, 44205];
/** Kinds of stories: on a map of their own, or with the whole squad. */
const [onMap, withSquad] = [1, 2];

export default {
  cfg_map: {
    [hold]: { mapUrl: 'd3Res/d3Scenes/lorry_hold.ls' },
  },

  cfg_story: {
    [creationStory]: { config_name: 'create_role', map_id: hold, type: onMap },
    [tales.firstBoss]: { config_name: 'chapter_1_firstBoss', type: withSquad },
    [tales.wayHome]: { config_name: 'way_home', map_id: yard, type: onMap },
    ...Object.fromEntries(chapterTales.map(({ id, name }) => [id, { config_name: name, type: withSquad }])),
  },

  cfg_uiview: {
    391890: { name: '选择队员', module: 'story_m', openfunc: 'showSelect', openParam: recruits },
    391891: { name: '创建角色', module: 'story_m', openfunc: 'showCreate' },
    391892: {
      name: '基因检测',
      module: 'task_m',
      openfunc: 'showGeneCheckUIView',
      view: 'GeneCheckAnimUIView',
    },
  },
} satisfies Rows;
