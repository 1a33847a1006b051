import { expect, test } from 'vitest';
import { letPass, tap } from '../../../test/stage';
import { hearBelow, openViews } from '../../../test/views';
import { hideWay } from '../Common/fights/hideWay';
import { WayUIView } from './WayUIView';

test('whoever taps on at the end of a way touches nothing that lies there, however soon he has come', async () => {
  await openViews();
  m.uiMgr.registUI(WayUIView);
  const tapped = hearBelow();
  const tapOn = async (): Promise<void> => {
    await tap(375, 1000);
    await letPass(250);
  };
  await m.uiMgr.loadUIAsync(WayUIView, true);
  await hideWay(tapOn);
  for (let taps = 0; taps < 3; taps++) await tapOn();
  expect(tapped).not.toHaveBeenCalled();
  await letPass(250);
  await tapOn();
  expect(tapped).toHaveBeenCalledOnce();
});
