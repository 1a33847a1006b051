import type { Pairs } from '#src/Its/Goods';
import { merged } from '../../Common/goods/merged';
import { gainsOf } from '../sets';
import type { Suit, SuitPiece } from '../suits';
import { describeSet } from './describeSet';

/** What a step gives the hero at once, and what it takes to wake more of the new set. */
export function describeStep(suit: Suit, owned: readonly SuitPiece[], held: SuitPiece, next: SuitPiece) {
  const after = owned.map((piece) => (piece.id === held.id ? next : piece));
  const gains = rises(gainsOf(m.st, owned), gainsOf(m.st, after));
  const texts = gains.map(([id, more]) => `${m.st.getRoleSumAttr(id)?.display_name ?? ''}+${more}`);
  const more = describeSet(suit, after, next)?.next;
  return [texts.length > 0 && `升阶后：${texts.join('  ')}`, more].filter(Boolean).join('\n');
}

/** By how much each attribute rises, without those that don't. */
function rises(before: Pairs, after: Pairs): Pairs {
  const lost = before.map(([id, value]) => [id, -value] as const);
  return merged([...lost, ...after]).filter(([, more]) => more > 0);
}
