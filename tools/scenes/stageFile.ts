import { Euler, MathUtils, Quaternion } from 'three';
import type { SceneExtras } from '#d3';
import type { Flight, StageSource } from '../../content/scenes/kit/StageSource';
import { GltfFile } from '../models/file/GltfFile';

/** Times between which a flight is written as straight lines. */
const step = 1 / 15;
const plain: SceneExtras = {
  ambient: '#ffffff',
  sun: { color: '#000000', direction: [0, -1, 0] },
  clear: '#000000',
};

/** A stage as a 3D file. Its flights move the camera's parent, so that code can place the camera itself. */
export function stageFile({ camera, flights }: StageSource): Promise<Uint8Array> {
  const file = new GltfFile();
  const root = file.node('root', null, { components: [{ type: 'Animator', state: 'idle' }] });
  const helpers = file.node('helpers', root);
  const lens = file.document
    .createCamera()
    .setType('perspective')
    .setYFov(MathUtils.degToRad(camera.fieldOfView))
    .setZNear(0.1)
    .setZFar(100);
  file
    .node('camera', helpers)
    .setCamera(lens)
    .setTranslation([...camera.position]);
  for (const [name, flight] of Object.entries(flights)) {
    const length = Math.max(...Object.keys(flight).map(Number));
    const times = Array.from({ length: Math.round(length / step) + 1 }, (_, i) => Math.min(length, i * step));
    const places = times.map((time) => placeAt(flight, time));
    const turns = places.flatMap(({ yaw, pitch }) =>
      new Quaternion()
        .setFromEuler(new Euler(MathUtils.degToRad(-pitch), MathUtils.degToRad(yaw), 0, 'YXZ'))
        .toArray(),
    );
    const offs = places.flatMap(({ yaw, off: [x, y, z] }) => {
      const angle = MathUtils.degToRad(yaw);
      return [x * Math.cos(angle) + z * Math.sin(angle), y, z * Math.cos(angle) - x * Math.sin(angle)];
    });
    file.clip(
      name,
      [
        { bone: 'helpers', path: 'rotation', times, values: turns },
        { bone: 'helpers', path: 'translation', times, values: offs },
      ],
      new Map([['helpers', helpers]]),
      name === 'idle' ? { loop: true } : {},
    );
  }
  file.scene.setExtras({ ...plain });
  return file.bytes();
}

/** Starts and arrives gently at each place. */
function placeAt(flight: Readonly<Record<number, Flight>>, time: number): Required<Flight> {
  const keys = Object.keys(flight)
    .map(Number)
    .sort((a, b) => a - b);
  const next = Math.max(
    1,
    keys.findIndex((key) => key >= time),
  );
  const [from = 0, to = 1] = [keys[next - 1], keys[next]];
  const share = MathUtils.smoothstep(time, from, to);
  const [a, b] = [flight[from] ?? {}, flight[to] ?? {}];
  const mixed = (low = 0, high = 0): number => low + (high - low) * share;
  return {
    yaw: mixed(a.yaw, b.yaw),
    pitch: mixed(a.pitch, b.pitch),
    off: [mixed(a.off?.[0], b.off?.[0]), mixed(a.off?.[1], b.off?.[1]), mixed(a.off?.[2], b.off?.[2])],
  };
}
