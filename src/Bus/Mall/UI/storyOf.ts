import type { MallGoodsCell } from './MallGoodsCell';

/** Where the trader has his treasures from, by item. */
const stories: { readonly [item: number]: string } = {
  20064: '票是司仪输给我的，\n他还欠我两张。',
  20093: '这书烧过一次，\n字反而清楚了。',
  21702: '瓶塞别拔。上一位，\n狗跟了他三天。',
  22705: '整盘没断过。\n后半段我不敢听。',
  22805: '飞艇上掉的，\n落地还在响。',
  30002: '封条没拆，我发誓。\n摇着像三样东西。',
  30101: '石磊年轻时的卡。\n照片上他有头发。',
  31901: '出纳跑得快，\n钱袋跑得慢。',
};

/** What the trader says of his goods: he sells nothing without its story. */
export function storyOf(cells: readonly MallGoodsCell[]): string {
  const left = cells.filter(({ isSoldOut }) => !isSoldOut);
  if (left.length === 0) return cells.length > 0 ? '都有主了，喝口水。\n明早五点再来。' : '';
  const told = left.flatMap(({ row }) => (row.rare ? (stories[row.counts[0]] ?? []) : []));
  return told[0] ?? '好东西先走了，\n剩下的也有来历。';
}
