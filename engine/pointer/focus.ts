import type { Node } from '../nodes/Node';

/** A text field that has the keyboard. */
export interface Focusable extends Node {
  blur(): void;
}

let focused: Focusable | null = null;

export function focusedField(): Focusable | null {
  return focused;
}

/** Says which field has the keyboard; null is none. */
export function setFocusedField(field: Focusable | null): void {
  focused = field;
}

/** A press beside the field ends its focus, before anybody hears of the press. */
export function pressedNode(node: Node): void {
  if (focused && focused !== node) focused.blur();
}
