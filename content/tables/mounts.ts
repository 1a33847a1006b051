import type { Rows, Written } from '#src/Its/tables';
import { attack, attackRate, defense, defenseRate, hp, hpRate } from './kit/attributes';
import { fuel } from './kit/goods';
import { points, worth, worthIn } from './kit/growth';
import { items } from './kit/items';
import { ladder } from './kit/ladder';
import { mountKey, mountLevels, mountsDue, stretch, stretchPrice } from './kit/mounts';
import { passiveSkill, skillIcon } from './kit/skills';

interface Mount {
  readonly name: string;
  /** Picture in "uiRes/ride/", with the key of the same name in "uiRes/goods/". */
  readonly icon: string;
  readonly rare: number;
  /** What is to be said of its key. */
  readonly key: string;
  readonly raises: number;
  /** Whoever drives it sits astride, or on a bench. */
  readonly seat: 'ride' | 'sit';
  readonly skill: { readonly name: string; readonly icon: string; readonly says: string };
}

const mounts: readonly Mount[] = [
  {
    name: '沙行者',
    icon: 'sand_walker',
    rare: 3,
    key: '拧两下才着，着了就不停。',
    raises: hp,
    seat: 'ride',
    skill: { name: '扬沙', icon: 'dust', says: '车过了才看得见路' },
  },
  {
    name: '赤狐',
    icon: 'red_fox',
    rare: 3,
    key: '挂着一截狐狸尾巴，假的。',
    raises: attack,
    seat: 'ride',
    skill: { name: '甩尾', icon: 'fox_tail', says: '转弯不踩刹车' },
  },
  {
    name: '铁犀',
    icon: 'iron_rhino',
    rare: 4,
    key: '很沉，掉下去能砸脚。',
    raises: defense,
    seat: 'sit',
    skill: { name: '直走', icon: 'ram', says: '前面有墙，也不绕路' },
  },
  {
    name: '雾行者',
    icon: 'fog_walker',
    rare: 4,
    key: '挡风玻璃擦过三遍，还是雾。',
    raises: hp,
    seat: 'sit',
    skill: { name: '开灯', icon: 'fog_light', says: '灯一亮，雾就让开' },
  },
  {
    name: '灰隼',
    icon: 'grey_falcon',
    rare: 5,
    key: '别借给刺客，上一把还没还。',
    raises: attack,
    seat: 'ride',
    skill: { name: '贴地', icon: 'low_flight', says: '离地一拳，正好够用' },
  },
  {
    name: '铜象',
    icon: 'copper_elephant',
    rare: 5,
    key: '老铁用它砸过核桃，没弯。',
    raises: defense,
    seat: 'sit',
    skill: { name: '压路', icon: 'elephant', says: '走过的地方，就是路' },
  },
];

/** Shares of the way's worth: what driving gives the heroes, and what all mounts that are due give together. */
const [byDriving, byMounts] = [0.7, 0.25];
/** What a mount gives before anybody knows how to drive; once all are there, that is their share. */
const ownPoints = (mount: number) =>
  (byMounts * points('mounts', mountLevels.at(-1) ?? 0) * (2 + mount)) / 33;
const skillId = (mount: number) => 1940 + mount;
/** What a skill adds to its attribute, in 1/10000. */
const bySkill = 20;
const rates = new Map([
  [hp, ['生命', hpRate] as const],
  [attack, ['攻击', attackRate] as const],
  [defense, ['防御', defenseRate] as const],
]);

/** What driving adds to each mount: whatever is left of their share. It never falls, also when another one is due. */
let care = 0;
function careAt(level: number, all: number): number {
  const due = mounts.slice(0, mountsDue(level));
  const left = byMounts * all - due.reduce((sum, _, i) => sum + ownPoints(i + 1), 0);
  care = Math.max(care, left / Math.max(1, due.length));
  return care / 2;
}

const rows = <Row>(row: (mount: Mount, id: number) => Row): [number, Row][] =>
  mounts.map((mount, i) => [i + 1, row(mount, i + 1)]);

export default {
  cfg_item: items(
    Object.fromEntries(
      rows(({ name, icon, rare, key }, mount) => ({
        name: `${name}钥匙`,
        type: 7,
        rare,
        icon: `${icon}_key`,
        des1: key,
        activation: 1,
        activation_id: [mount],
        show_appearance: 1 as const,
        // the first one waits for its owner; later ones come from the workbench and start by themselves
        ...(mount === 1 ? { use_tips: 1 as const } : { auto_use: 1 as const }),
        from: ['crafting' as const],
      })).map(([mount, row]) => [mountKey(mount), row]),
    ),
  ),

  cfg_ride: Object.fromEntries(
    rows(({ name, icon, raises, seat }, mount) => ({
      ride_id: mount,
      ride_name: name,
      ride_icon: `uiRes/ride/${icon}.png`,
      ride_mode_id: 2000 + mount,
      ride_attribute: [hp, raises === hp ? defense : raises].map((id) => worthIn(id, ownPoints(mount) / 2)),
      ride_skill_id: [skillId(mount)],
      ride: [`${seat}idle`, `${seat}run`],
    })),
  ),

  cfg_rideLv: ladder(
    'mounts',
    { id: 0, every: 1, steps: 88, pays: fuel },
    ({ n, level, points }): Written<'cfg_rideLv'> => {
      const more = careAt(level, points);
      return {
        item_cost: [[fuel, stretchPrice(fuel, level - n, n)]],
        num_limit: Math.min(mounts.length, 1 + Math.floor(n / stretch)),
        ride_lv_attribute: worth(byDriving * points),
        ride_lv_star: n && 1 + ((n - 1) % stretch),
        ride_lv_rank: Math.ceil(n / stretch),
        ride_hp_add: worthIn(hp, more)[1],
        ride_att_add: worthIn(attack, more)[1],
      };
    },
  ),

  cfg_skillV2: Object.fromEntries(
    rows(({ raises, skill: { name, icon, says } }): Written<'cfg_skillV2'> => {
      const [what, rate] = rates.get(raises) ?? ['', 0];
      return {
        ...passiveSkill,
        name,
        icon: skillIcon(icon),
        desc: `${says}，全队${what}提升${bySkill / 100}%。`,
        cd: 0,
        permanent_attribute: [[rate, bySkill]],
      };
    }).map(([mount, row]) => [skillId(mount), row]),
  ),
} satisfies Rows;
