import { ColorGroup } from '#src/Const/Colors';
import type { IT_itemequipsuitattribute } from '#tables';
import { countAt, groupOf, sharesOf, tiersOf } from '../sets';
import { type Suit, type SuitPiece, suits } from '../suits';
import type { SetTier } from './showTiers';

/** Green for what the hero has. */
const colorOf = (has: boolean): string => (has ? ColorGroup.COLOR_GREEN : ColorGroup.COLOR_WHITE);

/** The set that a piece belongs to at its level, by what a hero has of it. */
export function describeSet(suit: Suit, owned: readonly SuitPiece[], { part, level, set }: SuitPiece) {
  const group = groupOf(part);
  const row = m.st.getSuitAttr(set);
  if (!group || !row) return undefined;
  const count = countAt(owned, group, level);
  const next = row.activate.find((pieces) => pieces > count);
  return {
    title: `${level}阶${group.name} (${count}/${group.parts.length})`,
    parts: row.parts.map((id) => ({
      txt_partname: {
        text: suits[suit].piece(m.st, id)?.name ?? '',
        color: colorOf(owned.some((piece) => piece.id === id)),
      },
    })),
    tiers: tiersBy(row, count),
    /** What it takes to wake the next tier. */
    next: next ? `再有${next - count}件到${level}阶，激活【${next}】件效果` : '',
  };
}

function tiersBy(set: IT_itemequipsuitattribute, owned: number): SetTier[] {
  return tiersOf(set).map(({ count, gives }) => ({
    title: `【${count}】件激活：`,
    lines: [
      ...gives.map(([id, value]) => `${m.st.getRoleSumAttr(id)?.display_name ?? ''} +${Math.floor(value)}`),
      ...sharesOf(set).flatMap(([name, share]) => {
        const value = share?.find(([pieces]) => pieces === count)?.[1];
        return value ? `${name}${(value / 100).toFixed(2)}%` : [];
      }),
    ],
    color: colorOf(count <= owned),
  }));
}
