/*
 * Moves the animated numbers of a clip into materials: each value track is matched to a renderer
 * by node name, interpolated at the action's present time and written to the material property of
 * the track's name.
 */
import type { ValueTrack } from '../formats';
import type { Renderer3D } from '../materials/Renderer3D';
import type { Sprite3D } from '../tree/Sprite3D';
import type { AnimState } from './AnimState';

/** Drives the material values of a model along its clips. */
export class MaterialValues {
  /**
   * Null stands for a node that was looked up without finding a renderer, so that the tree is not
   * searched again in each frame.
   */
  private readonly renderers = new Map<ValueTrack, Renderer3D | null>();

  constructor(private readonly owner: Sprite3D) {}

  /** Sets the values of a clip where it stands now. */
  drive({ source, action }: AnimState): void {
    for (const track of source.values) {
      const material = this.rendererOf(track)?.material;
      if (material) Reflect.set(material, track.name, valueAt(track, action.time));
    }
  }

  private rendererOf(track: ValueTrack): Renderer3D | null {
    let renderer = this.renderers.get(track);
    if (renderer === undefined) {
      const { owner } = this;
      renderer = (owner.name === track.node ? owner : owner.findDeep(track.node))?.renderer ?? null;
      this.renderers.set(track, renderer);
    }
    return renderer;
  }
}

function valueAt({ times, values }: ValueTrack, time: number): number {
  let next = 0;
  while (next < times.length && (times[next] ?? 0) <= time) next++;
  // Before the first key and from the last one on, the end value holds; a track without keys gives
  // 0.
  if (next === 0 || next === times.length) return values[Math.max(0, next - 1)] ?? 0;
  const before = times[next - 1] ?? 0;
  const from = values[next - 1] ?? 0;
  // The loop left before <= time < times[next], so the divisor is above 0 even where keys share a
  // time. Keys 10 at 1 and 20 at 3: time 1.5 has share 0.25 and gives 12.5.
  const share = (time - before) / ((times[next] ?? 0) - before);
  return from + ((values[next] ?? 0) - from) * share;
}
