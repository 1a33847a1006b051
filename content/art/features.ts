import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { drawing } from './kit/shapes';
import { color, paint } from './palette';

/** Signs of things that grow, teach or open something: one colour, as large as a cell leaves room for. */
const signs = <K extends string>(
  folder: string,
  glyphs: Readonly<Record<K, string>>,
  fill: string = color.bone,
) =>
  pictures(
    folder,
    each(glyphs, (glyph) => icon(glyph, fill)),
  );

signs('uiRes/skill', {
  shield_slam: 'shield-bash',
  backstab: 'backstab',
  repair_drone: 'auto-repair',
  chain_lightning: 'chain-lightning',
  piercing_shot: 'supersonic-bullet',
  last_stand: 'shield-opposition',
  smoke: 'smoke-bomb',
  jamming: 'radar-sweep',
  static: 'electrical-crescent',
  tracer: 'burning-dot',
  papers: 'id-card',
  crate: 'wooden-crate',
  water: 'water-gallon',
  suppress: 'heavy-bullets',
  radiation: 'radioactive',
  siren: 'siren',
  lights_out: 'candle-light',
  crust: 'crab',
  furnace: 'furnace',
  last_bus: 'bus',
  lantern: 'lantern',
  power_cut: 'power-lightning',
  seedlings: 'plant-roots',
  crystal: 'crystal-growth',
  roll_call: 'teacher',
  landing_light: 'lighthouse',
  hush: 'silence',
  seat_belt: 'car-seat',
  late: 'sprint',
  roots: 'plant-seed',
  clock_out: 'alarm-clock',
  overload: 'armor-upgrade',
  gene_sync: 'dna1',
  rooted: 'tree-roots',
  callus: 'hand',
  stand_in: 'human-target',
  light_feet: 'barefoot',
  quick_hands: 'quick-slash',
  seam: 'cracked-shield',
  in_tune: 'heart-beats',
  calm: 'meditation',
  insulated: 'plug',
  charged: 'electric',
  grounded: 'unplugged',
  surge: 'lightning-frequency',
  held_breath: 'lungs',
  keen_eye: 'hunter-eyes',
  prone: 'supersonic-bullet',
  training: 'upgrade',
  sleepless: 'semi-closed-eye',
  carrying: 'weight-lifting-up',
  headwind: 'wind-slap',
});
signs('uiRes/gene', {
  devourer: 'sharp-smile',
  hunter: 'direwolf',
  prowler: 'barn-owl',
  shell: 'armadillo',
  regrowth: 'gecko',
  howl: 'wolf-howl',
  mimic: 'chameleon-glyph',
  sleeper: 'polar-bear',
  molt: 'snake-spiral',
  echo: 'bat',
  icon_jyz_01: 'dna2',
});
signs(
  'uiRes/nature',
  {
    body: 'muscle-up',
    firepower: 'bolter-gun',
    armor: 'abdominal-armor',
    aim: 'on-target',
    speed: 'running-shoe',
    rage: 'punch-blast',
    blood: 'heart-plus',
    shield: 'energy-shield',
    skull: 'skull-crossed-bones',
    overload: 'lightning-helix',
    command: 'rally-the-troops',
    lungs: 'lungs',
    grenade: 'grenade',
    radio: 'pocket-radio',
    scout: 'binoculars',
    whistle: 'whistle',
    flag: 'flag-objective',
    wall: 'brick-wall',
  },
  paint('bone'),
);
signs('uiRes/tactics', {
  wedge: 'star-formation',
  circle: 'surrounded-shield',
  wings: 'winged-shield',
  volley: 'bullet-impacts',
  back_to_back: 'back-forth',
  cover: 'bolt-shield',
});
/** Pieces of the general suits, and of the elite ones. */
signs('uiRes/equipbuild', {
  helmet_1: 'mining-helmet',
  helmet_2: 'samus-helmet',
  vest_1: 'armor-vest',
  vest_2: 'trench-body-armor',
  greaves_1: 'knee-pad',
  greaves_2: 'armored-pants',
  boots_1: 'walking-boot',
  boots_2: 'sonic-shoes',
  blade_1: 'switchblade',
  blade_2: 'lightning-saber',
  gloves_1: 'gloves',
  gloves_2: 'mechanical-arm',
  necklace_1: 'double-necklace',
  necklace_2: 'tribal-pendant',
  ring_1: 'diamond-ring',
  ring_2: 'frozen-ring',
  earrings_1: 'pearl-earring',
  earrings_2: 'heart-earrings',
  pistol_1: 'colt-m1911',
  pistol_2: 'zat-gun',
});
signs('uiRes/ride', { img_car_icon01: 'jeep', icon_carfix: 'car-wheel' });
signs('uiRes/SoulEquip', { echo: 'echo-ripples' });
signs('uiRes/guild', { tech_firepower: 'artillery-shell' });
signs('uiRes/dailytask', {
  patrol: 'flashlight',
  stage: 'checkered-flag',
  strengthen: 'anvil-impact',
  idle_box: 'open-chest',
  melt: 'recycle',
});
/** Points from a mark on the bar to its box. */
pictures('uiRes/dailytask', {
  img_active_01: drawing(20, 12, `<path d="M10,1L19,11H1Z" fill="${color.amber}"/>`),
});
signs('uiRes/neutralBossCopy', { group_1: 'monster-grasp' });
signs(
  'uiRes/shop',
  {
    diamonds_1: 'cut-diamond',
    diamonds_2: 'swap-bag',
    diamonds_3: 'gems',
    diamonds_4: 'open-treasure-chest',
    diamonds_5: 'mine-wagon',
    diamonds_6: 'crystal-cluster',
  },
  color.energy,
);
/** Tabs at the foot of a page. */
signs(
  'uiRes/main-view',
  {
    icon_sys_jingyanchi: 'brain',
    icon_sys_beibao: 'knapsack',
    icon_sys_cangku: 'locked-chest',
    icon_sys_zhanbei: 'battle-gear',
    icon_sys_qianghua: 'anvil-impact',
    icon_sys_yaoji: 'erlenmeyer',
    icon_sys_chenghao: 'medal-skull',
    icon_sys_zhuangjia: 'mecha-head',
    icon_sys_tianfu: 'muscle-up',
    icon_sys_libao: 'present',
    icon_sys_daoju: 'swap-bag',
    icon_sys_jiyin: 'dna2',
    icon_sys_jihuoma: 'ticket',
    icon_sys_youjian: 'envelope',
    icon_sys_heishi: 'shop',
    icon_sys_shezhi: 'settings-knobs',
    icon_sys_haoyouliebiao: 'three-friends',
    icon_sys_heimigndan: 'silenced',
    icon_sys_lianxirenliebiao: 'conversation',
    icon_sys_shenqingliebiao: 'id-card',
    icon_02: 'gears',
  },
  paint('iron'),
);
signs(
  'uiRes/common-tabs-icon',
  {
    icon_sys_daojushangcheng: 'swap-bag',
    icon_sys_jingjichang: 'boxing-glove',
    icon_sys_jiyinshangcheng: 'dna2',
    icon_sys_meirijiangli: 'trophy-cup',
    icon_sys_meirilibao: 'present',
    icon_sys_meiriqiandao: 'calendar',
    icon_sys_meirirenwu: 'checklist',
    icon_sys_saijipaiming: 'podium',
    icon_sys_shangsaijipaiming: 'podium-second',
    icon_sys_shijieboss: 'giant',
    icon_sys_taozhuang: 'chest-armor',
    icon_sys_xiashi: 'rank-1',
    icon_sys_zhongliboss: 'brute',
    icon_sys_zuduizuozhan: 'rally-the-troops',
    icon_sys_zuojia: 'jeep',
    icon_sys_zuojiagaizhuang: 'mechanic-garage',
    icon_sys_zuojiajingtong: 'steering-wheel',
  },
  paint('iron'),
);
signs('uiRes/main-view', { city: 'village', battle: 'crossed-swords', limited_gift: 'present' }, color.gold);
