import { type Node, set, tween } from '#engine';

/** ms */
const duration = 100;

/** Opens a panel from its middle. */
export function unfold(panel: Node, onOpen?: () => void): void {
  set(panel, { visible: true, touchable: true, scaleY: 0 });
  tween.to(panel, { scaleY: 1 }, duration, { onEnd: onOpen, coverBefore: true });
}

/** Closes a panel that is open. */
export function fold(panel: Node, isTween = true, onClosed?: () => void): void {
  if (!panel.visible) return;
  panel.touchable = false;
  const close = (): void => {
    panel.visible = false;
    onClosed?.();
  };
  tween.to(panel, { scaleY: 0 }, isTween ? duration : 0, { onEnd: close, coverBefore: true });
}
