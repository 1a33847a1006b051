import { expect, test, vi } from 'vitest';
import { loader, stage } from '#engine';
import type { Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { frames, openStage, tap } from '../../../test/stage';
import { loadLayout } from '../loadLayout';
import { FieldPage } from './FieldPage';

const follower = () => m.yd3Mgr?.getCurShowScene()?.getCamera()?.getScript(CameraFollowScript);

/** Waits for files, while the game goes on. */
const until = (happened: () => void): Promise<void> =>
  vi.waitFor(
    () => {
      frames();
      happened();
    },
    { timeout: 90_000, interval: 500 },
  );

test('the hero takes the stairs to where one taps, rides, and stands there again', async () => {
  await openStage();
  await loader.load(['fileconfig.json']);
  loader.atlasMap = loader.get('fileconfig.json') ?? {};
  await loadLayout('Dev/Field.scene');
  stage.addChild(new FieldPage());
  await until(() => expect(follower()?.target).toBeTruthy());
  const hero = follower()?.target?.ctrl as Role3DSprite;
  const height = (): number => Math.round((hero.d3Model?.position.y ?? 0) * 100) / 100;
  expect(height()).toBe(0);
  await tap(340, 420);
  frames(6, 1000);
  expect(height()).toBe(0.4);
  await tap(124, 1155);
  await until(() => expect(height()).toBeGreaterThan(1));
  await tap(124, 1155);
  expect([height(), hero.isRide]).toEqual([0.4, false]);
});
