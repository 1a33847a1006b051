import type { Ease } from '#engine';

const linear: Ease = (elapsed, begin, change, duration) => begin + (change * elapsed) / duration;

/**
 * Moves numbers of any object to new values on a timer of the platform, so that it can slow and speed up the
 * engine's clocks. Each tick counts as one frame. Properties that are 0 or missing stay as they are.
 */
export function tween<T extends object>(
  target: T | null | undefined,
  values: { readonly [K in keyof T]?: number },
  duration: number,
  onEnd?: () => void,
  ease = linear,
): void {
  if (!target) return;
  const moves = Object.entries<number | undefined>(values).flatMap(([name, end = 0]) => {
    const start: unknown = Reflect.get(target, name);
    return typeof start === 'number' && start !== 0 ? [{ name, start, change: end - start }] : [];
  });
  const step = m.rtMgr.detlatime;
  let used = 0;
  const timer = setInterval(() => {
    used += step;
    const isOver = used >= duration;
    const ratio = isOver ? 1 : ease(used, 0, 1, duration);
    for (const { name, start, change } of moves) Reflect.set(target, name, start + ratio * change);
    if (!isOver) return;
    clearInterval(timer);
    onEnd?.();
  }, step);
}
