import { Button, type Node, set } from '#engine';
import { Colors } from '#src/Const/Colors';

/** What the player should press, what he may press, and what does nothing yet. */
const looks = {
  yellow: Colors.ON_AMBER,
  blue: Colors.WHITE_BRIGHT,
  gray: Colors.WHITE_BRIGHT,
} as const;

/** Gives a small button its picture and word. */
export function dressButton(button: Node | null | undefined, kind: keyof typeof looks, label: string): void {
  if (!(button instanceof Button)) return;
  set(button, { skin: `uiRes/common2/ty_btn_${kind}_small.png`, label });
  set(button.labelStyle, { color: looks[kind] });
}
