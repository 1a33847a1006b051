import type { Image, Label, List, Node, RecordOf } from '#engine';
import type { IT_treasurefever } from '#tables';
import { itemThing } from '../../../Common/goods/things';
import { tapRows } from '../../../Common/touch/tapRows';
import type { Prize } from './Hatches';

type RewardList = List<Node, RecordOf<[Node, { frame: Image; icon: Image; name: Label; num: Label }]>>;

/** Lists what a layer holds, each item once, and how much of it was found. */
export function showAllRewards(
  list: RewardList,
  rows: readonly IT_treasurefever[],
  found: readonly Prize[],
): void {
  const limits = new Map<number, number>();
  for (const { reward } of rows) limits.set(reward[0], (limits.get(reward[0]) ?? 0) + reward[1]);
  const rewards = [...limits].flatMap(([item, limit]) =>
    itemThing([item]).map((thing) => ({ ...thing, num: `${countIn(found, item)}/${limit}` })),
  );
  list.fill(rewards.map(({ frame, skin: icon, name, num }) => ({ frame, icon, name: { text: name }, num })));
  tapRows(
    list,
    () => rewards,
    ({ tip }) => tip?.(),
  );
}

const countIn = (found: readonly Prize[], item: number): number =>
  found.reduce((sum, { type_id, number }) => sum + (type_id === item ? number : 0), 0);
