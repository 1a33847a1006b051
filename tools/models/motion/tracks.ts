import { Quaternion, type Vector3 } from 'three';
import type { Clip } from '../../../content/models/kit/moves/Clip';
import type { Rig } from '../../../content/models/kit/rigs/Rig';
import { Puppet } from './Puppet';
import { Sway } from './Sway';
import { thin } from './thin';

const framesPerSecond = 30;

/** How one bone moves along a clip. */
export interface Track {
  readonly bone: string;
  readonly path: 'rotation' | 'translation' | 'scale';
  readonly times: readonly number[];
  /** Three numbers for each time, or four for a rotation. */
  readonly values: readonly number[];
}

/** Plays a clip on a rig and notes what moves. */
export function tracksOf(rig: Rig, clip: Clip): Track[] {
  const frames = Math.max(1, Math.round(clip.length * framesPerSecond));
  const times = Array.from({ length: frames + 1 }, (_, i) => (i / frames) * clip.length);
  const puppet = new Puppet(rig);
  const sway = new Sway(rig, puppet);
  const turns = new Map<string, Quaternion[]>();
  const places = new Map<string, Vector3[]>();
  for (const [name] of puppet.bones) {
    turns.set(name, []);
    places.set(name, []);
  }
  sway.begin(clip);
  for (const time of times) {
    puppet.take(clip.pose(time / clip.length));
    sway.step(clip.length / frames);
    for (const [name, bone] of puppet.bones) {
      turns.get(name)?.push(near(bone.quaternion, turns.get(name)?.at(-1)));
      places.get(name)?.push(bone.position.clone());
    }
  }
  if (clip.loop) sway.close(turns);
  return [...puppet.bones.keys()].flatMap((bone) => [
    ...track(bone, 'rotation', times, turns.get(bone) ?? [], new Quaternion()),
    ...track(bone, 'translation', times, places.get(bone) ?? [], puppet.restOf(bone)),
  ]);
}

/** Of the two ways to write a turn, the one next to the turn before. */
const near = (turn: Quaternion, before = turn): Quaternion => {
  const { x, y, z, w } = turn;
  return turn.dot(before) < 0 ? new Quaternion(-x, -y, -z, -w) : new Quaternion(x, y, z, w);
};

/** Nothing for a bone that stays at rest. */
function track<T extends Quaternion | Vector3>(
  bone: string,
  path: Track['path'],
  times: readonly number[],
  values: readonly T[],
  rest: T,
): Track[] {
  const numbers = values.map((value) => value.toArray());
  const still = rest.toArray();
  const distance = (from: readonly number[]) =>
    Math.max(...from.map((x, i) => Math.abs(x - (still[i] ?? 0))));
  if (numbers.every((value) => distance(value) < 1e-4)) return [];
  const kept = thin(times, numbers, path === 'rotation' ? 0.003 : 0.002);
  return [
    {
      bone,
      path,
      times: kept.map((i) => times[i] ?? 0),
      values: kept.flatMap((i) => numbers[i] ?? []),
    },
  ];
}
