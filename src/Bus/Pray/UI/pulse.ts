import { type Node, realClock, set, tween } from '#engine';

/** In ms, and how far the crystal grows and leans. */
const time = 600;
const [growth, lean] = [0.09, 3];
const beats = 3;

/** Lets the crystal beat as if it thought about a wish. */
export function pulse(crystal: Node): Promise<void> {
  const beat = { done: 0 };
  const onUpdate = (): void => {
    const strength = Math.sin(Math.PI * beat.done);
    const phase = 2 * Math.PI * beats * beat.done;
    const scale = 1 + growth * strength * Math.abs(Math.sin(phase / 2));
    set(crystal, { scaleX: scale, scaleY: scale, rotation: lean * strength * Math.sin(phase) });
  };
  return tween.to(beat, { done: 1 }, time, { clock: realClock, onUpdate }).ended;
}
