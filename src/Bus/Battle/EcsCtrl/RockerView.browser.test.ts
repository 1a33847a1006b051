import { expect, it } from 'vitest';
import { Box, set, stage } from '#engine';
import { RoleCtrlViewLayout } from '#layouts/Scenes/common/RoleCtrlView';
import { finger } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { RockerView } from './RockerView';

it('leads where the finger goes, and on when that comes back to the middle', async () => {
  await openViews();
  await m.resMgr.load(RoleCtrlViewLayout.files);
  const ground = set(stage.addChild(new Box()), { hit: 'area', width: 750, height: 1334 });
  const stick = new RockerView(ground, stage.addChild(new RoleCtrlViewLayout()));
  const ways: number[] = [];
  stick.onJoystickMoving.add(({ degree }) => ways.push(Math.round(degree)));
  stick.onEvents(() => true);
  await finger('down', 300, 600);
  for (const [x, y] of [
    [305, 600],
    [360, 600],
    [298, 603],
    [300, 660],
  ] as const)
    await finger('move', x, y);
  await finger('up', 300, 660);
  expect(ways).toEqual([90, 90, 180]);
});
