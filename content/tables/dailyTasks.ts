import { Deed } from '#src/Its/Deed';
import type { Rows, Written } from '#src/Its/tables';
import {
  alloy,
  contribution,
  diamonds,
  fuel,
  gears,
  manuals,
  refitBoxes,
  samples,
  serum,
  shards,
  tapes,
  trainingTicket,
  wages,
} from './kit/goods';
import { doneIn, doneInAnyOf } from './kit/guidance';
import { buttonIcon } from './kit/icons';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { allScreens, openingOf } from './kit/screens/all';
import { signature } from './kit/vip';

interface Plan {
  readonly title: string;
  readonly goal: string;
  readonly deed: Deed;
  readonly count: number;
  /** Screen where it is done; the task opens with it. */
  readonly view: number;
  /** Others where it can be done as well. */
  readonly orIn?: readonly number[];
  readonly says: string;
  readonly points: number;
  readonly award: [item: number, amount: number];
  /** Picture in "uiRes/dailytask/"; without one that of the screen. */
  readonly icon?: string;
  /** Kind of instance that it is about. */
  readonly kind?: number;
  readonly isShared?: boolean;
}

/** What everybody does anyway: these five fill the row of boxes. */
const chore = (
  title: string,
  icon: string,
  [deed, count, view, kind]: readonly [deed: Deed, count: number, view: number, kind?: number],
  goal: string,
  says: string,
): Plan => ({
  title,
  icon,
  deed,
  count,
  view,
  ...(kind && { kind }),
  goal,
  says,
  points: 20,
  award: pack(alloy, 6),
});

/** One entry to a fight that has a material of its own. */
const visit = (
  title: string,
  view: number,
  kind: number,
  material: number,
  says: string,
  isShared = false,
): Plan => ({
  title,
  goal: `挑战1次${allScreens[view]?.name}`,
  deed: Deed.enter,
  count: 1,
  view,
  kind,
  says,
  points: 10,
  award: pack(material, 30),
  isShared,
});

const plans: readonly Plan[] = [
  chore('日常巡逻', 'patrol', [Deed.kill, 30, 390201], '击败30只怪物', '绕前哨走一圈，别漏了墙角。'),
  {
    ...chore('往前一步', 'stage', [Deed.enter, 1, 390203], '打1场，关卡、首领都算', '打不打得过，先去看看。'),
    orIn: [391102, 392601, 391802],
  },
  chore('换身行头', 'wear', [Deed.wear, 1, 390401], '穿戴1件新装备', '先穿上，好不好看另说。'),
  chore(
    '开箱点数',
    'idle_box',
    [Deed.openIdleBox, 1, 390201],
    '领取1次挂机收益',
    '队员带回来的，别让箱子等。',
  ),
  chore('清理旧货', 'melt', [Deed.melt, 5, 390501], '回收5件装备', '背包轻了，路就短了。'),
  visit('单独会面', 391102, 3, samples, '它点名见你，一个人去。'),
  {
    title: '快进两小时',
    goal: '速战训练1次',
    deed: Deed.quickBattle,
    count: 1,
    view: 391401,
    says: '模拟器里打两小时，外面才过两分钟。',
    points: 10,
    award: [wages, 2],
  },
  visit('大家伙', 391101, 2, gears, '这个大，叫上所有人。', true),
  visit('自己人练手', 392601, 101, manuals, '输赢都有人鼓掌，打完一起吃饭。'),
  {
    title: '添一把柴',
    goal: '向兵团捐献1次',
    deed: Deed.donate,
    count: 1,
    view: 391903,
    says: '锅是大家的，柴也是。',
    points: 10,
    award: pack(contribution, 30),
    isShared: true,
  },
  visit('电梯只往上', 391802, 1, fuel, '每层都有人等电梯，别让他们久等。'),
  visit('老街巡查', 391801, 10, shards, '街坊还在上班，去打个招呼。', true),
  visit('九门考试', 391803, 11, refitBoxes, '石磊监考，不许单独交卷。', true),
  visit('别摸叶子', 391103, 7, serum, '进去快，出来也要快。', true),
  visit('末班地铁', 392010, 14, tapes, '灯还亮着，别问谁点的。'),
];

const firstTask = 340001;

const mission = ({ title, goal, deed, count, view, orIn, kind }: Plan): Written<'cfg_mission'> => ({
  mis_line: 4,
  mis_name: title,
  mis_goal: goal,
  progress_detection: [count],
  ...(orIn ? doneInAnyOf(view, ...orIn) : doneIn(view)),
  target1_type: deed,
  target1_type_parameter: kind ? [[kind]] : undefined,
});

const task = (
  { title, icon, view, isShared, goal, says, points, award }: Plan,
  place: number,
): Written<'cfg_missionDaily'> => ({
  mis_id: firstTask + place,
  title,
  icon: icon ? `uiRes/dailytask/${icon}.png` : buttonIcon(allScreens[view]?.icon ?? ''),
  condition: openingOf(391002, view),
  time: '全天，每天5点刷新',
  form: isShared ? '多人' : '单人',
  describe: `${goal}。${says}`,
  award_limit: points,
  award: [award],
});

export default {
  cfg_mission: Object.fromEntries(plans.map((plan, place) => [firstTask + place, mission(plan)])),
  cfg_missionDaily: Object.fromEntries(plans.map((plan, place) => [place + 1, task(plan, place)])),

  cfg_missionDailyactive: {
    1: { vitality: 20, active_award: [[diamonds, 20]] },
    2: { vitality: 40, active_award: [[trainingTicket, 1]] },
    3: { vitality: 60, active_award: [[wages, 1]] },
    4: { vitality: 80, active_award: list(pack(samples, 20)) },
    5: { vitality: 100, active_award: list([diamonds, 30], [signature, 1]) },
  },
} satisfies Rows;
