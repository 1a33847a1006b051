import { ECopy } from '#src/Const/ECopy';
import { firstStage } from '#src/Const/firstStage';
import { topVipGrade } from '#src/Const/vip';
import type { Rows, Written } from '#src/Its/tables';
import { alloy, crystals, gears, gold, samples } from './kit/goods';
import { coins } from './kit/growth';
import { items } from './kit/items';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { series } from './kit/series';
import { opening, signature, storePass, vipItems } from './kit/vip';

/** Instances whose fighters can be encouraged before each fight, and those with several entries for one. */
const encouraged = [ECopy.Dungeons, ECopy.WorldBoss, ECopy.NeutralBoss, ECopy.GuildBoss, ECopy.DungeonsExp];
const severalEntries = [ECopy.Dungeons, ECopy.NeutralBoss, ECopy.TeamTrial, ECopy.DungeonsExp, ECopy.Arena];

/** Grades from which on a guest has another badge in the chat. */
const badges = [1, 6, 10, 13];

/** Those that have a gift. */
const grades = Array.from({ length: topVipGrade }, (_, i) => i + 1);
/** The gift of a grade has the id of its place here, as an item and as a drop. */
const giftOf = (grade: number): number => 30130 + grade;
const giftPrice = (grade: number): number => 50 * (grade + 1);
/** Diamonds that its things cost elsewhere: half as much again. */
const giftWorth = (grade: number): number => 1.5 * giftPrice(grade);

const holds = (grade: number): Written<'cfg_drop'>['show_item'] =>
  [alloy, samples, gears, crystals].map((item) => pack(item, giftWorth(grade) / 4));

/** What regulars get, grade by grade. */
export default {
  cfg_item: items({
    ...Object.fromEntries(
      grades.map((grade) => [
        giftOf(grade),
        {
          name: `VIP${grade}礼包`,
          type: 1,
          rare: 5,
          icon: 'vip_box',
          des1: '打开后获得：#阿满给老主顾留的，绳子系得很紧。',
          dropid: giftOf(grade),
          use_tips: 1,
        },
      ]),
    ),
    [signature]: {
      name: '老主顾的签名',
      type: 6,
      rare: 3,
      icon: 'signature',
      des1: `VIP经验+${vipItems[signature]}。阿满认得你的字，比你还认得。`,
      open_ui: 390102,
      from: ['daily'],
    },
    [storePass]: {
      name: '仓库通行证',
      type: 6,
      rare: 4,
      icon: 'store_pass',
      des1: `VIP经验+${vipItems[storePass]}。进得去，出来要数一遍。`,
      open_ui: 390102,
      from: ['recharge'],
    },
  }),

  cfg_drop: Object.fromEntries(grades.map((grade) => [giftOf(grade), { show_item: holds(grade) }])),

  cfg_viplv: series(0, topVipGrade, (lvl) => ({
    lvl,
    exp_need: lvl === topVipGrade ? 0 : 600 * (lvl + 1) ** 2,
    gift_item: lvl ? [giftOf(lvl), giftWorth(lvl), giftPrice(lvl)] : undefined,
    // at the last one there is nothing left to gain
    experience_item: lvl === topVipGrade ? [] : [[signature], [storePass]],
    item: list([gold, coins(120, 20 + 5 * lvl)], pack(crystals, 5 + 5 * lvl)),
    // from there on stages are fought one after the other
    auto_challenge: lvl >= opening.stages ? [firstStage] : undefined,
    auto_inspire: lvl >= opening.inspires ? [encouraged] : undefined,
    vip_challenge:
      lvl >= opening.double
        ? severalEntries.map((instance) => [instance, lvl < opening.triple ? 2 : 3])
        : undefined,
    talking: lvl ? `uiRes/vip/talking_${badges.filter((from) => lvl >= from).length}.png` : undefined,
  })),
} satisfies Rows;
