import { Language } from '#src/Const/Language';
import type { Rows } from '#src/Its/tables';
import { list } from './kit/list';

/** The tiers from the lowest, with their colours. */
const tiers = list(
  ['锈铁', '#b98a6a'],
  ['青铜', '#d39a4c'],
  ['白银', '#cfd8e0'],
  ['黄金', '#ffc332'],
  ['铂金', '#8fe3d6'],
  ['钛金', '#6db8ff'],
  ['传奇', '#ff7a4a'],
);

/** Score at which a tier begins; there is none above the end of the last one. */
const from = (tier: number) => (tier === 1 ? 1 : tier > tiers.length ? 2500 : 900 + 100 * tier);

/** Honour that a season gives: [first place, last place, amount]. */
const prizes = list([1, 1, 600], [2, 2, 500], [3, 3, 400], [4, 10, 300], [11, 20, 200], [21, 200, 100]);

/** Names of the rules' pages are texts of the language table; the rules stand under the same ids. */
const { ARENA_LISTNOTICE_1, ARENA_LISTNOTICE_2, ARENA_LISTNOTICE_3, ARENA_LISTNOTICE_4 } = Language;

export default {
  cfg_texts: {
    [ARENA_LISTNOTICE_1]: {
      txt: '石磊把你领到一个和你差不多的人面前，睡着的也算。<br/>赢了加20分，打平加5分，输了扣15分。别人来找你，不动你的分。<br/>每场得2本战术手册，输赢都有。每天5点，次数补满。',
    },
    [ARENA_LISTNOTICE_2]: {
      txt: '每天5点，按当时的段位发荣誉币，这一季打过一场就有。<br/>第二天5点前没来领的，阿满写信送来。',
    },
    [ARENA_LISTNOTICE_3]: {
      txt: '一季从周一5点到下周一5点。<br/>结束时按名次发荣誉币，随信送到，打过一场就算数。<br/>新的一季从1000分加队里最高等级的7倍开始。',
    },
    [ARENA_LISTNOTICE_4]: {
      txt: '上一季结束时的名次，石磊照着抄下来的。<br/>奖励已经随信发出。上面一行是你现在的名次。',
    },
  },
  cfg_arenamatching: Object.fromEntries(
    tiers.map(([name, color], i) => [
      i + 1,
      { ranking: [from(i + 1), from(i + 2) - 1], name: `[t=color:${color}]${name}[/t]`, award: 20 * (i + 1) },
    ]),
  ),
  cfg_arenarewards: Object.fromEntries(
    prizes.map(([first = 0, last = 0, award = 0], i) => [i + 1, { ranking: [first, last], award }]),
  ),
} satisfies Rows;
