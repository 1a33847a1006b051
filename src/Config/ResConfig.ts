import { unusedFonts, unusedPaths } from './unusedPaths';

const font = (name: string) => `uiRes/bmfonts/${name}.fnt`;
const atlas = (name: string) => `res/atlas/uiRes/${name}.atlas`;
const rankPicture = (name: string) => `uiRes/advanced/${name}.png`;

/** One picture for each of several ranks that follow each other. */
const band = (ranks: number, picture: string): string[] => Array(ranks).fill(rankPicture(picture));

/** Paths of resources that code loads by name. The lists go by military rank; rank 0 has no picture. */
export const ResConfig = {
  table: {
    /** All configuration tables. */
    item_json: 'cfgs/jsonData.json',
    item_10034: 'cfgs/item_10034.torv',
  },

  jsonCfgs: {
    fightConfig: 'gameConfigs/fightConfig.json',
    resversion: 'gameConfigs/rev-manifest.json',
    animTestConfig: 'gameConfigs/AnimTestConfig.json',
    /** Shader variants to compile ahead. */
    shaderDefine: 'gameConfigs/ShaderVariantCollection.json',
  },

  engineUIRes: {
    font: {
      green_bmf: font('green_bmf'),
      green_b_bmf: font('green_b_bmf'),
      red_bmf: font('red_bmf'),
      hit_char_bmf: font('hit_char_bmf'),
      ori_bmf: font('ori_bmf'),
      w_bmf: font('w_bmf'),
      yellow_bmf: font('yellow_bmf'),
      power: font('power'),
      synthetic_font: font('synthetic_font'),
      exppool: font('exppool'),
      exppool1: font('exppool1'),
      daily_task: font('daily_task'),
      ...unusedFonts,
    },
    atlas: {
      battle: atlas('battle'),
      guide: atlas('guide'),
      login: atlas('login'),
      comp: atlas('testRes/comp'),
      recharge: atlas('recharge'),
      s1_run: atlas('s1_run'),
      s2_run: atlas('s2_run'),
      lineup: atlas('lineup'),
      goods: atlas('goods'),
      mall: atlas('store'),
      headicon: atlas('headicon'),
      growup: atlas('growup'),
      equips: atlas('equips'),
      arena: atlas('arena'),
      createRole: atlas('newHero'),
      common1: atlas('common1'),
      common2: atlas('common2'),
      frame: atlas('frame'),
      topFrame: atlas('topFrame'),
      mainView: atlas('main-view'),
      chat: atlas('chat'),
      mainLine: atlas('mainLine'),
      exp: atlas('exp'),
      signIn: atlas('signIn'),
      gene: atlas('gene'),
      synthetie: atlas('synthetic'),
      experienceCopy: atlas('experienceCopy'),
      advanced: atlas('advanced'),
      drop: atlas('drop'),
      team: atlas('team'),
      email: atlas('Email'),
      shop: atlas('shop'),
      battleQuick: atlas('battlequick'),
      dailytask: atlas('dailytask'),
      common_tabs_icon: atlas('common-tabs-icon'),
      teamTrial: atlas('teamTrial'),
      skill_hero_body: atlas('skill_hero_body'),
      active: atlas('active'),
      soul_equip: atlas('SoulEquip'),
      questionnaire: atlas('Questionnaire'),
    },
    ...unusedPaths,
  },

  /** Badges. */
  militRank: [
    '',
    ...Array.from({ length: 12 }, (_, i) => rankPicture(`junjie_${String(i + 1).padStart(2, '0')}`)),
  ],
  /** Banner strips. */
  militBanner: [
    '',
    ...band(1, 'jx_lab_gray'),
    ...band(3, 'jx_lab_bule'),
    ...band(4, 'jx_lab_violet'),
    ...band(3, 'jx_lab_orange'),
    ...band(1, 'jx_lab_red'),
  ],
  /** Backgrounds of the title. */
  militTitleBg: [
    '',
    ...band(1, 'jx_light_gray'),
    ...band(3, 'jx_light_bule'),
    ...band(4, 'jx_light_violet'),
    ...band(3, 'jx_light_orange'),
    ...band(1, 'jx_lab_red'),
  ],

  getHeadIcon: (imgFileName: string) => `uiRes/headicon/${imgFileName}`,
} as const;
