/** Entries of the catalogue that nothing loads; no files belong to them. */
export const unusedPaths = {
  animRes: { arrowDown: 'anims/arrowDown.ani' },
  atlasImg: {
    lobby_maincity2ActSkin: 'uiRes/lobby/btn_maincity_2.png',
    lobby_homewar2ActSkin: 'uiRes/lobby/btn_homewar_2.png',
    lobby_adventure2ActSkin: 'uiRes/lobby/btn_adv_2.png',
    lobby_role2ActSkin: 'uiRes/lobby/btn_role_2.png',
    lobby_bag2ActSkin: 'uiRes/lobby/btn_bag_2.png',
    hp_bar_red: 'uiRes/battle/hp_bar_red.png',
    hp_bar_green: 'uiRes/battle/hp_bar.png',
  },
  uiRes: {
    battle: {
      battle_shengli: 'uiRes/battle/battle_shengli.png',
      battle_shenglitexiao: 'uiRes/battle/battle_shenglitexiao.png',
      battle_shenglitubiao: 'uiRes/battle/battle_shenglitubiao.png',
      battle_sibaiditu: 'uiRes/battle/battle_sibaiditu.png',
      battle_sibaigaungxiao: 'uiRes/battle/battle_sibaigaungxiao.png',
      battle_vs: 'uiRes/battle/battle_vs.png',
      battle_shengji: 'uiRes/battle/battle_shengji.png',
      battle_shengjiditu: 'uiRes/battle/battle_shengjiditu',
    },
    global: {
      gloabl_topCover: 'uiRes/global/gloabl_topCover.png',
      loading01: 'uiRes/global/loading01.jpg',
      loading02: 'uiRes/global/loading02.jpg',
      loading03: 'uiRes/global/loading03.jpg',
      loading04: 'uiRes/global/loading04.jpg',
    },
    lobby: {
      bottom: 'uiRes/lobby/bottom.png',
      dropmassage_bg: 'uiRes/lobby/dropmassage_bg.png',
      mask: 'uiRes/lobby/mask.png',
    },
    login: {
      loginBg: 'uiRes/login/loginBg4.jpg',
      logo: 'uiRes/login/logo.png',
      service_logo: 'uiRes/login/service_logo.png',
    },
    pub: {
      pub_ditu: 'uiRes/pub/pub_ditu.png',
      pub_gongxihuodeditu: 'uiRes/pub/pub_gongxihuodeditu.png',
    },
    lineup: { lineup_ditu: 'uiRes/lineup/lineup_ditu.png' },
    testRes: {
      loading: {
        PreLoadingBar: 'uiRes/testRes/loading/PreLoadingBar.png',
        PreLoadingBarBg: 'uiRes/testRes/loading/PreLoadingBarBg.png',
        PreLoadingBg: 'uiRes/testRes/loading/PreLoadingBg.png',
      },
    },
  },
  LoadingUIView: {
    testUIRes_loading_PreLoadingBar_png: 'testUIRes/loading/PreLoadingBar.png',
    testUIRes_loading_PreLoadingBarBg_png: 'testUIRes/loading/PreLoadingBarBg.png',
    testUIRes_loading_PreLoadingBg_png: 'testUIRes/loading/PreLoadingBg.png',
  },
  WatingUIView: { testUIRes_default_atlas: 'res/atlas/testUIRes/default.atlas' },
  PopUpTestUIView: { testUIRes_default_atlas: 'res/atlas/testUIRes/default.atlas' },
  MainTestUIView: {
    testUIRes_default_atlas: 'res/atlas/testUIRes/default.atlas',
    testUIRes_scene_homeBg1_jpg: 'testUIRes/scene/homeBg1.jpg',
  },
  HomeTestUIView: {
    res_atlas_home_atlas: 'res/atlas/home.atlas',
    testUIRes_scene_homeBg1_jpg: 'testUIRes/scene/homeBg1.jpg',
  },
  LoginUIView: { res_atlas_testUIRes_login_atlas: 'res/atlas/testUIRes/login.atlas' },
  ChatBubbleUIView: { res_atlas_guide_atlas: 'res/atlas/guide.atlas' },
  TopFrameUIView: { res_atlas_lobby_atlas: 'res/atlas/lobby.atlas' },
} as const;

/** Its bitmap fonts that no label is written in; they aren't drawn. */
export const unusedFonts = {
  green_s_bmf: 'uiRes/bmfonts/green_s_bmf.fnt',
  round: 'uiRes/bmfonts/round_bmf.fnt',
  power2: 'uiRes/bmfonts/power2.fnt',
  power3: 'uiRes/bmfonts/power3.fnt',
} as const;
