import type { Node } from '#engine';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { beSeen } from '../touch/outlastTap';

/** Time in ms after which the window begins to show. */
const delay = 650;

/** Lets a result come in. Until it can be seen no tap closes it, or falls on one of its buttons. */
export function enterResult(window: Node | null, banner: Node | null, type?: number): void {
  EffectUtil.tweenScale(window, banner, type);
  beSeen(delay);
}
