import { Language } from '#src/Const/Language';
import type { Rows } from '#src/Its/tables';
import { diamonds, talentGems } from './kit/goods';
import { type Odds, wishes } from './kit/odds';
import { pack } from './kit/offers';
import { points } from './kit/texts';
import materials from './materials';
import reagents from './reagents';

const [, , guardGem] = talentGems;

const items = { ...materials.cfg_item, ...reagents.cfg_item };

/** What can be won, and how often. */
const chances = (odds: Odds): string =>
  odds.map(([[item, count], percent]) => `${items[item]?.name}×${count} ${percent}%`).join('、');

export default {
  cfg_texts: {
    [Language.PRAY_TITLE]: {
      txt: points(
        '每天5点起可免费许愿1次。奖品先放进许愿仓库，随时可以取出。',
        '每次许愿增加幸运值，攒够就能领取幸运奖励。',
        '活动结束后，仓库里的奖品和没领的奖励以邮件寄出。',
        `稀有奖品：${chances(wishes.best)}。`,
        `普通奖品：${chances(wishes.others)}。`,
      ),
    },
  },
  cfg_wishingwell: {
    1: {
      awards_show1: wishes.best.map(([prize]) => prize),
      awards_show2: wishes.others.map(([prize]) => prize),
      luck_award: [pack(guardGem, 120)],
      vow1: [diamonds, 30],
      vow2: [diamonds, 270],
      vow_integral: 10,
    },
  },
} satisfies Rows;
