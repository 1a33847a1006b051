import { UE } from '#src/Const/UE';
import type { Rows } from '#src/Its/tables';

/** ms from picture to picture: every second frame when the game draws 60 a second, every one when it draws 30. */
const film = 30;
const slow = 60;
/** Less than a frame takes: a turning picture moves with each one. */
const smooth = 10;

const turning = (src: string) => ({ type: 1, loop: 1, interval: smooth, ue_path: 'effects', src }) as const;
const once = (ue_path: string) => ({ type: 2, interval: film, ue_path }) as const;
const endless = (ue_path: string) => ({ type: 2, loop: 1, interval: film, ue_path }) as const;
/** Particles that show for some ms. */
const burst = (src: string, interval: number) => ({ type: 3, interval, src }) as const;
const glowing = (src: string) => ({ type: 3, loop: 1, interval: 0, src }) as const;

export default {
  cfg_uecontrol: {
    [UE.UE_ROT_MC]: turning('light'),
    [UE.UE_ROT_SCA]: turning('radar'),
    [UE.UE_ANI_CLICK]: once('tap'),
    [UE.UE_ANI_FLASH]: endless('task_done'),
    [UE.UE_ANI_EQUIP]: once('equip'),
    [UE.UE_ANI_FORGE]: once('forge'),
    [UE.UE_ANI_GENE_UNLOCK]: once('unlock'),
    [UE.UE_ANI_GENE_UNLOCK_BOOM]: once('burst'),
    [UE.UE_ANI_GENE_DNA]: endless('dna'),
    [UE.UE_ANI_GENE_RES_WAVE]: endless('wave'),
    [UE.UE_ANI_GENE_FINGERPRINT]: once('fingerprint'),
    [UE.UE_ANI_GENE_SCANNING]: endless('scan'),
    // The places that result windows give are at odds with each other; these sizes bring the badges to one spot.
    [UE.UE_ANI_VIC_POPUP]: { ...once('victory'), clip: [0, 16], wh: [50, 36] },
    [UE.UE_ANI_VIC_FLASH]: { ...once('victory'), clip: [16, 31], wh: [350, 300] },
    [UE.UE_ANI_DEF_POPUP]: { ...once('defeat'), wh: [386, 306] },
    [UE.UE_FORGE_MAIN_LEVEL_UP]: once('forge'),
    [UE.UE_LOADING]: endless('loading'),
    [UE.UE_BRUSH_SCANNING]: endless('searching'),
    [UE.UE_BRUSH_BALL_BLUE]: endless('ball_blue'),
    [UE.UE_BRUSH_BALL_GREEN]: endless('ball_green'),
    [UE.UE_BOMB_GREEN]: once('bomb_green'),
    [UE.UE_BUTTON_LIGHT]: endless('button_light'),
    [UE.UE_ARENA_EDDY]: { ...endless('arena_eddy'), interval: slow },
    [UE.UE_ARENA_BEAM]: { ...endless('arena_beam'), interval: slow },
    [UE.UE_ARENA_LINGNING]: { ...endless('badge_lightning'), interval: slow },
    [UE.UE_ARENA_TWINKLE]: { ...endless('badge_twinkle'), interval: slow },
    [UE.UE_ARENA_VS_LIGHTNING]: { ...once('vs_lightning'), interval: slow },
    [UE.UE_ARENA_VS_EXPLORE]: once('vs_explore'),
    [UE.UE_HUAPING]: once('train_lights'),
    [UE.UE_HANGOUT_SPIN]: { ...endless('platform_lamp'), interval: slow },
    [UE.UE_CHAPTER_DOT]: endless('stage_here'),
    [UE.UE_WORLD_MAP_UNLOCK]: once('unlock'),
    [UE.UE_ANI_MAP_UNLOCK_BOOM]: once('burst'),
    [UE.UE_INCOME_UP]: burst('income_up', 1200),
    [UE.UE_INCOME_FLASH]: burst('income_flash', 600),
    [UE.UE_HAND_BOX2]: glowing('hand_box2'),
    [UE.UE_HAND_BOX3]: glowing('hand_box3'),
    [UE.GENE_RARE_1]: glowing('gene_rare_1'),
    [UE.GENE_RARE_2]: glowing('gene_rare_2'),
    [UE.GENE_RARE_3]: glowing('gene_rare_3'),
    [UE.GENE_RARE_4]: glowing('gene_rare_4'),
    [UE.GENE_RARE_5]: glowing('gene_rare_5'),
    [UE.UE_LIGHTNING]: burst('lightning', 800),
    [UE.UE_EXPPOOL]: glowing('exppool'),
    [UE.UE_EXPPOOL1]: glowing('exppool_large'),
    [UE.UE_MAPFIRE]: glowing('mapfire'),
    [UE.UE_MAPBOOM]: burst('mapboom', 600),
    [UE.UE_ANNIU_NEXT]: glowing('anniu_next'),
    [UE.UE_DAILY_ACTIVE]: glowing('daily_active'),
    [UE.UE_TREASURE_GOLD]: burst('treasure_gold', 800),
    [UE.UE_TREASURE_BLUE]: burst('treasure_blue', 800),
    [UE.UE_TREASURE_WHITE]: burst('treasure_white', 800),
    [UE.UE_TREASURE_FIRE]: burst('treasure_fire', 700),
    [UE.UE_TREASURE_UNLOCK]: burst('treasure_unlock', 700),
    [UE.UE_TREASURE_REFRESH]: burst('treasure_refresh', 1100),
    [UE.UE_BOSS_COMING]: { ...endless('boss_coming'), interval: slow },
    [UE.UE_SCREEN_BLOCK]: once('screen_break'),
    [UE.UE_SCREEN_BLOCK_DROP]: { ...once('screen_fall'), interval: slow },
    [UE.UE_VIP_LABEL_RED]: { ...endless('vip_red'), interval: slow },
    [UE.UE_VIP_LABEL_YELLOW]: { ...endless('vip_yellow'), interval: slow },
    [UE.UE_VIP_LV_UP]: burst('vip_lv_up', 800),
    [UE.UE_VIP_LV_UP_LIZI]: glowing('vip_lv_up_lizi'),
    [UE.UE_PRAY_ICON_1]: glowing('pray_icon_1'),
    [UE.UE_PRAY_ICON_2]: glowing('pray_icon_2'),
    [UE.UE_CASHEW_TREE]: burst('money_tree', 2200),
    [UE.UE_JUNXIAN_GLOW]: glowing('promotion_glow'),
    [UE.UE_JUNXIAN_ZHIWEN]: endless('scan'),
    [UE.UE_JUNXIAN_HUAPING]: once('glitch'),
    [UE.UE_JUNXIAN_LOOP]: glowing('promotion_rays'),
    [UE.UE_JUNXIAN]: once('forge'),
  },
} satisfies Rows;
