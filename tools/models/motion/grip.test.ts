import { Vector3 } from 'three';
import { expect, test } from 'vitest';
import { models } from '../content';
import { Puppet } from './Puppet';

const holding = [...models.values()].flatMap(({ name, rig, clips }) =>
  rig.limbs.some(({ hold }) => hold) ? Object.keys(clips).map((clip) => [name, clip] as const) : [],
);

test.each(holding)('both hands of %s stay on the weapon in "%s"', (name, clip) => {
  const { rig, clips } = models.get(name) ?? expect.fail();
  const { end, hold } = rig.limbs.find((limb) => limb.hold) ?? expect.fail();
  const puppet = new Puppet(rig);
  const gaps = Array.from({ length: 41 }, (_, i) => {
    const pose = clips[clip]?.pose(i / 40) ?? {};
    puppet.take(pose);
    const grip = pose[`${end}.grip`]?.[0] ?? 0;
    if (!hold || grip < 1) return 0;
    const place = puppet.bone(hold.bone).localToWorld(new Vector3(...hold.at));
    return puppet.bone(end).getWorldPosition(new Vector3()).distanceTo(place);
  });
  expect(Math.max(...gaps)).toBeLessThan(0.02);
});
