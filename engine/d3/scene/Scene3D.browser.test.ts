/*
 * Checks on a real stage how a scene behaves while its page is covered and after graphics memory
 * is lost. The first test steps the clock by hand and reads a bone's height, while the second
 * reads a pixel of the box on top. Each opens its own stage, so neither needs the other.
 */
import { AnimationClip, VectorKeyframeTrack } from 'three';
import { expect, test, vi } from 'vitest';
import { Animator, Camera3D, emptySprite, Scene3D } from '#d3';
import { Box, gameClock, Shape, set, stage } from '#engine';
import { frames, loseMemory, openStage, pixelAt } from '../../../test/stage';

test('under a page clips go on and end, and the pose follows with the next picture', async () => {
  await openStage();
  const page = stage.addChild(new Box());
  const scene = page.addChild(new Scene3D());
  scene.world.addChild(new Camera3D());
  const model = scene.world.addChild(emptySprite());
  const bone = model.addChild(emptySprite());
  bone.object.name = 'bone';
  const animator = model.addScript(Animator);
  const rise = new VectorKeyframeTrack('bone.position', [0, 1], [0, 0, 0, 0, 8, 0]);
  animator.bind([
    { clip: new AnimationClip('rise', -1, [rise]), loop: false, moves: new Set(['bone']), values: [] },
  ]);
  const ended = vi.fn();
  animator.play('rise');
  if (animator.current) animator.current.onExit = ended;
  frames(1, 250);
  // The number is taken at once because the getter hands out the same vector each time. A quarter
  // of the one-second rise to 8 gives 2.
  const heights = [bone.localPosition.y];
  page.covered = true;
  frames(10, 250);
  heights.push(bone.localPosition.y);
  expect(ended).toHaveBeenCalledOnce();
  // With the clock paused, the next frame adds no time, so the step from 2 to 8 comes from
  // catching up on the pose, not from playing on.
  gameClock.pause();
  page.covered = false;
  frames();
  gameClock.resume();
  expect([...heights, bone.localPosition.y]).toEqual([2, 2, 8]);
});

test('a page over the scene comes back after the browser has taken the graphics memory', async () => {
  await openStage();
  const field = stage.addChild(new Box());
  field.addChild(new Scene3D()).world.addChild(new Camera3D());
  frames();
  field.covered = true;
  stage.addChild(set(new Shape(), { width: 100, height: 100, color: '#ff0000' }));
  expect(pixelAt(50, 50)).toBe('255,0,0');
  await (await loseMemory())();
  expect(pixelAt(50, 50)).toBe('255,0,0');
});
