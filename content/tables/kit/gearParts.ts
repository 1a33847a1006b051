/*
 * Lists what a hero wears, one entry per place, with its name, picture, the attribute it raises,
 * how it is made and six texts by quality. Code that needs a place of gear goes through
 * `gearPlaces`, which is drawn from `parts`, so a new entry there joins the gear too. Mecha armour
 * stands in the same list but is left out of `gearPlaces`, and the pet's place has a number
 * without an entry.
 */
import { attack, defense, hp } from './attributes';

export interface Part {
  /**
   * Ends up as the last two digits of an item id in `gearItem`: tier 3, quality 3, position 6
   * gives 403306. It must be unique and stay below 100, or it would run into the digit for
   * quality.
   */
  readonly position: number;
  readonly name: string;
  readonly icon: string;
  /** The attribute that it raises; mecha armour raises all three. */
  readonly raises?: number;
  /** How the better ones are made: at the workbench, or by joining pieces. */
  readonly made: '打造' | '合成';
  /** What is to be seen on the piece, by quality. */
  readonly lines: readonly string[];
}

/** Places of a pet and of the mecha armour. */
export const pet = 1;
/**
 * The number lies in the middle of the gear's own, so the places of gear run from 2 to 12 with a
 * gap at 7. Loops over gear should take `gearPlaces` and not count from 2 to 12.
 */
export const mecha = 7;
/** It begins with this tier. */
export const firstMecha = 7;

/**
 * Read at `tier - 1`, so tier 1 becomes 一型 and tier 13 becomes 十三型. The list has to be as long as
 * `tiers` in growth.ts is high; a tier beyond it would be called "undefined型".
 */
const marks = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二', '十三'];

/** What players call a tier of gear. */
export const tierName = (tier: number) => `${marks[tier - 1]}型`;

/** What a hero wears, but for pets. */
export const parts: readonly Part[] = [
  {
    position: 2,
    name: '头盔',
    icon: 'helmet',
    raises: hp,
    made: '合成',
    lines: [
      '里面写着三个人的名字。',
      '帽檐磨得发亮，后脑补过两层铁。',
      '面罩换过三次，弹痕一处未补。',
      '护目镜上刻着一道日出。',
      '用坠落的外壳敲成，下雨会响。',
      '戴上它，能听见自己的呼吸。',
    ],
  },
  {
    position: 3,
    name: '作战服',
    icon: 'vest',
    raises: hp,
    made: '合成',
    lines: [
      '口袋缝死了两个，剩下的装子弹。',
      '走夜路的人，在手肘上多垫了一层。',
      '站岗穿的，后背比前胸旧。',
      '领口别着一枚熄不掉的小灯。',
      '布里织着陨铁丝，洗不掉灰。',
      '拉链拉到头，风就停了。',
    ],
  },
  {
    position: 4,
    name: '护腿',
    icon: 'greaves',
    raises: hp,
    made: '合成',
    lines: [
      '尺码只有一种：能走就行。',
      '膝盖补了又补，还能再补。',
      '站得久的人，最懂它的好。',
      '绑带是降落伞上拆下来的。',
      '下过陨坑的人都要一副。',
      '跪下去救人，也不硌膝盖。',
    ],
  },
  {
    position: 5,
    name: '军靴',
    icon: 'boots',
    raises: defense,
    made: '合成',
    lines: [
      '左右不是同一双，穿久就是了。',
      '鞋底记着从旧城回来的路。',
      '踩过碎玻璃，没漏过水。',
      '鞋带系双结，天亮前不回头。',
      '落地没有声音，石头就不行。',
      '很轻，像在别处走惯了。',
    ],
  },
  {
    position: 6,
    name: '长刀',
    icon: 'blade',
    raises: attack,
    made: '打造',
    lines: [
      '厨房也有一把，谁先还谁先吃饭。',
      '刀柄缠过三次胶布。',
      '夜里用来开罐头，不丢人。',
      '最后一批军刀，刃口还带着静电。',
      '从坠落的舱门上切下来的一条。',
      '照得见人影，照不见灰。',
    ],
  },
  {
    position: 8,
    name: '护腕',
    icon: 'gloves',
    raises: defense,
    made: '合成',
    lines: [
      '里侧抄着电台的频率。',
      '嵌着一块停了的表，没人舍得拆。',
      '挡过一刀，留着那道口子。',
      '袖口发着微光，夜里好找人。',
      '看着重，比受伤轻。',
      '指针自己会动，指着最近的人。',
    ],
  },
  {
    position: 9,
    name: '项链',
    icon: 'necklace',
    raises: attack,
    made: '打造',
    lines: [
      '军牌背面还空着，别急着写。',
      '串着一枚旧车站的代币。',
      '吊坠里有张合影，没人认得全。',
      '天亮的时候会暖一下。',
      '一粒落环的碎片，还有点烫。',
      '能听见很远的地方喊了一声「到」。',
    ],
  },
  {
    position: 10,
    name: '戒指',
    icon: 'ring',
    raises: attack,
    made: '打造',
    lines: [
      '螺母磨的，尺寸可以商量。',
      '内圈刻着门牌号，门不在了。',
      '换岗的时候互相碰一下。',
      '夜班的人轮着戴，今天到你。',
      '石头不大，落下来砸了个坑。',
      '摘下来，手上还留着一圈光。',
    ],
  },
  {
    position: 11,
    name: '耳环',
    icon: 'earrings',
    raises: hp,
    made: '打造',
    lines: [
      '只剩一只，另一只在等它。',
      '轻轻一响，就知道队友在左边。',
      '戴着它听电台，杂音小一些。',
      '白芷说它无害，她自己也戴。',
      '边角料做的，星星的边角料。',
      '夜里会接到半句广播。',
    ],
  },
  {
    position: 12,
    name: '手枪',
    icon: 'pistol',
    raises: attack,
    made: '打造',
    lines: [
      '第三发会卡壳，数着用。',
      '枪套比枪旧，枪比人老实。',
      '保险修好了，修的人也还在。',
      '第一发留给信号弹。',
      '握把是陨铁的，夏天也凉。',
      '响一声，就够说明白了。',
    ],
  },
  {
    position: mecha,
    name: '装甲',
    icon: 'mecha',
    made: '合成',
    lines: [
      '工程外骨骼，铭牌上还写着限重。',
      '关节上过三遍油，走路不吵人。',
      '站着也能睡，老铁试过。',
      '背后留了个把手，方便拖人回来。',
      '外壳来自天上，螺丝来自老铁。',
      '启动时会说一句：请系好安全带。',
    ],
  },
];

/** Places of gear. */
export const gearPlaces = parts.map(({ position }) => position).filter((position) => position !== mecha);
