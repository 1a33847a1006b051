import { heroLevels } from './cells';
import { entry, flag, id, int, list, num, optional, ref, table, text, union } from './schema';

/** Screens that can be opened by their number. */
export const cfg_uiview = table({
  id,
  name: text,
  /** Function that must be open; none for views that always are. */
  func_id: optional(ref('cfg_functionopen')),
  /** Key of the view. */
  view: optional(text),
  /** Registry key of the module, with the methods that open the view, … */
  module: optional(text),
  openfunc: optional(text),
  openParam: optional(list(union([num, text, list(num)]))),
  /** … that tell whether something is to be done there, … */
  dotfunc: optional(text),
  /** … and that offer more attempts. */
  bugfunc: optional(text),
  /** Icon where other views lead to it. */
  btnpath: optional(text),
  /** Its button on the main screen. */
  btnId: optional(ref('cfg_mainuibutton')),
  /** 1: a push or its feature opens it, not the player's level. */
  switched: optional(flag),
});

/** When functions open, and how that is told. */
export const cfg_functionopen = table({
  id,
  name: text,
  /** 1 the level alone, else level and task. */
  type: int,
  lvl_num: optional(heroLevels),
  task_id: optional(ref('cfg_mission')),
  /** 2 a card with an icon, 3 one with a model, else none. */
  open_type: optional(int),
  open_state: optional(text),
  open_des: optional(text),
  open_icon: optional(text),
  open_model: optional(text),
});

/** Buttons of the main screen. */
export const cfg_mainuibutton = table({
  id,
  name: text,
  icon: optional(text),
  /** Where it stands: a `BtnLocalType`, 0 to 14. */
  local: int,
  /** When: a `BtnViewState`, 0 to 2. */
  show: int,
  /** Also in the place's short list. */
  fixed: optional(flag),
  /** Place in its list, from 1. */
  sort: int,
  view_id: ref('cfg_uiview'),
  /** Shines until it is tapped. */
  effect: optional(flag),
  /** Its feature lists it while it is needed; all others stand there from their opening on. */
  onCall: optional(flag),
});

/** Small effects on the screens. */
export const cfg_uecontrol = table({
  id,
  /** 1 a turning picture, 2 a row of pictures, 3 particles. */
  type: int,
  /** Goes on until it is hidden. */
  loop: optional(flag),
  /** ms of one step; of all for particles that do not loop. */
  interval: num,
  /** Folder of the picture, or name of the atlas. */
  ue_path: optional(text),
  /** Picture or particle file. */
  src: optional(text),
  /** [first, end): the pictures to play. */
  clip: optional(entry([int, int])),
  /** [width, height] for centring; 0 takes that of the first picture. */
  wh: optional(entry([num, num])),
});

/** Sounds by number. */
export const cfg_sound = table({
  id,
  /** 1 music, 2 skill, 3 effect, 4 other. */
  type: int,
  music_name: text,
  /** Map that plays the music. */
  sence_id: optional(int),
});
