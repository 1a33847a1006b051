import type { Rows } from '#src/Its/tables';
import { chapterTales, tales } from './kit/tales';

/** The yard before the outpost. */
const yard = 401007;
/** Kinds of stories: on a map of their own, or with the whole squad. */
const [onMap, withSquad] = [1, 2];

export default {
  cfg_story: {
    [tales.firstBoss]: { config_name: 'chapter_1_firstBoss', type: withSquad },
    [tales.wayHome]: { config_name: 'way_home', map_id: yard, type: onMap },
    ...Object.fromEntries(chapterTales.map(({ id, name }) => [id, { config_name: name, type: withSquad }])),
  },

  cfg_uiview: {
    391892: {
      name: '基因检测',
      module: 'task_m',
      openfunc: 'showGeneCheckUIView',
      view: 'GeneCheckAnimUIView',
    },
  },
} satisfies Rows;
