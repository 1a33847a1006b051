import type { Node } from '#engine';
import { Tween } from '#src/Torv/TorvEngine/Tween/Tween';

/** ms */
const duration = 100;

/** Opens a panel from its middle. */
export function unfold(panel: Node, onOpen?: () => void): void {
  Object.assign(panel, { visible: true, touchable: true, scaleY: 0 });
  void Tween.to(panel, { scaleY: 1 }, duration, null, null, onOpen, 0, true);
}

/** Closes a panel that is open. */
export function fold(panel: Node, isTween = true, onClosed?: () => void): void {
  if (!panel.visible) return;
  panel.touchable = false;
  const close = (): void => {
    panel.visible = false;
    onClosed?.();
  };
  void Tween.to(panel, { scaleY: 0 }, isTween ? duration : 0, null, null, close, 0, true);
}
