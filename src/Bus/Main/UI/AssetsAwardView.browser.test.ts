import { beforeEach, expect, test } from 'vitest';
import { TopCoinType } from '#src/Const/coins';
import { frames } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { AssetsAwardView } from './AssetsAwardView';

beforeEach(openViews);

test('gains rise one after the other, the newest of those that wait first, and then the view goes', async () => {
  const view = await m.uiMgr.showUI(AssetsAwardView);
  const { img_head5, img_head4 } = view?.ui ?? {};
  const textOf = (node: typeof img_head5) => Reflect.get(node?.findDeep('txt_count') ?? {}, 'text');
  view?.add([TopCoinType.gold_coin, 150_000]);
  for (let amount = 1; amount <= 12; amount++) view?.add([TopCoinType.diamond, amount]);
  expect([textOf(img_head5), img_head4?.alpha]).toEqual(['+15万', 0]);
  frames(6, 100);
  expect(textOf(img_head4)).toBe('+12');
  frames(100, 100);
  expect(view?.isShow()).toBe(false);
  await m.uiMgr.showUI(AssetsAwardView);
  view?.add([TopCoinType.honner, 5]);
  expect(view?.isShow()).toBe(true);
});
