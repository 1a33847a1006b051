import { ECopy } from '#src/Const/ECopy';
import type { Rows } from '#src/Its/tables';
import { alloy, gears, gold, samples } from './kit/goods';
import { coins } from './kit/growth';
import { items } from './kit/items';
import { list } from './kit/list';
import { goldBonus, shakes } from './kit/moneyTree';
import { pack } from './kit/offers';
import { series } from './kit/series';
import { signature, storePass, vipItems } from './kit/vip';

/** VIP levels go up to this one. */
const topGrade = 15;

/** From here on stages are fought one after the other. */
const firstStage = 200001;
/** Instances whose fighters can be encouraged before each fight, and those with several entries for one. */
const encouraged = [ECopy.Dungeons, ECopy.WorldBoss, ECopy.NeutralBoss, ECopy.GuildBoss, ECopy.DungeonsExp];
const severalEntries = [ECopy.Dungeons, ECopy.NeutralBoss, ECopy.TeamTrial, ECopy.DungeonsExp, ECopy.Arena];

/** Grades from which on a guest has another badge in the chat. */
const badges = [1, 6, 10, 13];

/** What regulars get, grade by grade. */
export default {
  cfg_item: items({
    30011: {
      name: 'VIP礼包',
      type: 1,
      rare: 5,
      icon: 'vip_box',
      des1: '打开后获得：#阿满给老主顾留的，够用一天。',
      dropid: 1011,
    },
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

  cfg_drop: { 1011: { show_item: list(pack(alloy, 120), pack(samples, 120), pack(gears, 120)) } },

  cfg_viplv: series(0, topGrade, (lvl) => ({
    lvl,
    exp_need: lvl === topGrade ? 0 : 600 * (lvl + 1) ** 2,
    gift_item: lvl ? [30011, 1, 50 * (lvl + 1)] : undefined,
    experience_item: [[signature], [storePass]],
    item: [[gold, coins(120, 20 + 5 * lvl)]],
    auto_challenge: lvl >= 1 ? [firstStage] : undefined,
    auto_inspire: lvl >= 4 ? [encouraged] : undefined,
    vip_challenge: lvl >= 5 ? severalEntries.map((instance) => [instance, lvl < 10 ? 2 : 3]) : undefined,
    talking: lvl ? `uiRes/vip/talking_${badges.filter((from) => lvl >= from).length}.png` : undefined,
  })),

  /** By level × 100 and the number of the line. */
  cfg_vipprivilege: Object.fromEntries(
    Array.from({ length: topGrade + 1 }, (_, lvl) => [
      [
        100 * lvl,
        {
          describe: `快速战斗每日${2 + Math.floor(lvl / 2)}次`,
          title1: lvl ? `老主顾${lvl}级` : '新面孔',
          title2: lvl ? '阿满记得你的口味' : '先签字，再领东西',
        },
      ],
      [100 * lvl + 1, { describe: `摇钱树每日${shakes(lvl)}次${lvl ? `，金币+${goldBonus(lvl)}%` : ''}` }],
    ]).flat(),
  ),
} satisfies Rows;
