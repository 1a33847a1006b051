import { Vector3 } from 'three';
import { expect, test } from 'vitest';
import { models } from '../content';
import { Puppet } from './Puppet';

const walkers = [...models.values()].flatMap(({ name, rig, clips }) =>
  Object.entries(clips)
    .filter(([, { speed, offGround }]) => speed && !offGround && rig.limbs.some(({ base }) => base === null))
    .map(([clip]) => [name, clip] as const),
);

test.each(walkers)('the feet of %s do not slide in "%s"', (name, clipName) => {
  const { rig, clips } = models.get(name) ?? expect.fail();
  const { pose, length, speed = 0 } = clips[clipName] ?? expect.fail();
  const puppet = new Puppet(rig);
  const frames = 60;
  const step = length / frames;
  const feet = rig.limbs.filter(({ base }) => base === null);
  // heel and ball of each foot
  const soles = (share: number) => {
    puppet.take(pose(share));
    return feet.map(({ end, home }) => {
      const ankle = (home ?? rig.bones.find(({ name }) => name === end)?.at)?.[1] ?? 0;
      return [-0.04, 0.04].map((z) => puppet.bone(end).localToWorld(new Vector3(0, -ankle, z)));
    });
  };
  const flat = (sole: readonly Vector3[] = []) => sole.every(({ y }) => Math.abs(y) < 0.003);
  let worst = 0;
  let planted = 0;
  for (let i = 0; i < frames; i++) {
    const [now, next] = [soles(i / frames), soles((i + 0.5) / frames)];
    for (const [f, sole] of now.entries()) {
      const [heel] = sole;
      const [later] = next[f] ?? [];
      if (!heel || !later || !flat(sole) || !flat(next[f])) continue;
      planted++;
      worst = Math.max(worst, Math.abs((later.z - heel.z) / (step / 2) + speed));
    }
  }
  expect(planted).toBeGreaterThan(frames / 8);
  // units a second
  expect(worst).toBeLessThan(speed * 0.03);
});
