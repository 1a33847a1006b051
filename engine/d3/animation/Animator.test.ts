/*
 * Plays clips on a model with a single bone and reads the bone's height after steps given in
 * milliseconds. The bone is added and named before bind, since nodes that come later aren't moved.
 * Idle and run hold it at 0 and 10, so in a blend of the two the height is ten times run's weight;
 * attack and dead rise to 4 and 2 within a second.
 */
import { AnimationClip, VectorKeyframeTrack } from 'three';
import { beforeEach, expect, test, vi } from 'vitest';
import { Sprite3D } from '../tree/Sprite3D';
import { Animator } from './Animator';
import type { Clip } from './AnimState';

/** Moves the bone from one height to another within a second. */
const lift = (name: string, from: number, to: number, loop = false): Clip => ({
  clip: new AnimationClip(name, -1, [
    new VectorKeyframeTrack('bone.position', [0, 1], [0, from, 0, 0, to, 0]),
  ]),
  loop,
  moves: new Set(['bone']),
  values: [],
});

let model: Sprite3D;
let bone: Sprite3D;
let animator: Animator;

beforeEach(() => {
  model = new Sprite3D();
  bone = model.addChild(new Sprite3D());
  bone.object.name = 'bone';
  animator = model.addScript(Animator);
  animator.bind([
    lift('idle', 0, 0, true),
    lift('run', 10, 10, true),
    lift('attack', 0, 4),
    lift('dead', 0, 2),
  ]);
});

/**
 * Rounded to hundredths, so that float noise doesn't fail the comparisons.
 */
const height = (): number => Math.round(bone.localPosition.y * 100) / 100;

test('a cross-fade begins at the old pose and ends after its share of the old clip', () => {
  animator.play('idle');
  // A share of 0.1 of idle's one second is 100 ms, so 50 ms is half way: height 5.
  expect(animator.crossFade('run', 0.1)).toBe(true);
  const heights = [height()];
  for (let i = 0; i < 3; i++) {
    animator.step(50);
    heights.push(height());
  }
  expect(heights).toEqual([0, 5, 10, 10]);
  expect(animator.crossFade('swim')).toBe(false);
});

test('a clip that comes back within a blend goes on from the weight it has', () => {
  animator.play('run');
  animator.crossFade('idle');
  animator.crossFade('run');
  expect(height()).toBe(10);
  animator.crossFade('idle');
  animator.step(40);
  expect(height()).toBe(6);
  // Run still has a weight of 0.6 here. The rest takes another full 100 ms, so half of that gives
  // 0.8, height 8.
  animator.crossFade('run');
  const heights = [height()];
  for (let i = 0; i < 2; i++) {
    animator.step(50);
    heights.push(height());
  }
  expect(heights).toEqual([6, 8, 10]);
});

test('a clip reports its end once, or that it was replaced', () => {
  const exits = vi.fn();
  animator.play('attack');
  const attack = animator.current;
  if (attack) attack.onExit = (how) => exits(how, animator.current?.name);
  animator.step(3000);
  // The clip already stands at its end, so neither this step nor the play of run reports it again.
  animator.step(3000);
  expect([exits.mock.calls, height()]).toEqual([[['ended', 'attack']], 4]);
  animator.play('run');
  animator.play('attack');
  animator.step(500);
  animator.play('attack');
  animator.crossFade('run');
  expect(exits.mock.calls).toEqual([
    ['ended', 'attack'],
    ['replaced', 'attack'],
  ]);
});

test('a state that the callback starts gives way to the one that was asked for', () => {
  const exits = vi.fn();
  const { states } = animator;
  const attack = states.get('attack');
  const dead = states.get('dead');
  if (attack) attack.onExit = () => animator.play('dead');
  if (dead) dead.onExit = exits;
  animator.play('attack');
  // Attack's callback starts dead before run takes over; dead is then replaced in turn, and run
  // remains.
  animator.play('run');
  expect([animator.current?.name, height(), exits.mock.calls]).toEqual(['run', 10, [['replaced']]]);
});

test('begins within a clip, stands still at a share of it, and keeps the last pose', () => {
  animator.play('dead', 0.99);
  expect(height()).toBe(1.98);
  animator.step(100);
  animator.step(100);
  expect(height()).toBe(2);
  // Both at 0.5 hold the clip at half a second, height 2, however far it is stepped.
  Object.assign(animator.states.get('attack') ?? {}, { clipStart: 0.5, clipEnd: 0.5 });
  animator.play('attack');
  animator.step(700);
  expect(height()).toBe(2);
});

test('speed counts for all states, a switched-off animator freezes', () => {
  animator.speed = 2;
  animator.play('attack');
  animator.step(250);
  animator.enabled = false;
  // Adds nothing: 250 ms at speed 2 have made half a second, height 2.
  animator.step(250);
  expect(height()).toBe(2);
});

test('whether a clip loops is what the file says again when the model leaves its scene', () => {
  const attack = animator.states.get('attack');
  if (attack) attack.loop = true;
  animator.leftScene();
  expect(attack?.loop).toBe(false);
});

test('moves only what the model had when it was made', () => {
  const wing = new Sprite3D();
  wing.object.name = 'bone';
  // Same name, and in front of the bone: a search by name at play time would find this one first.
  model.addChild(wing, 0);
  animator.play('attack');
  animator.step(1000);
  expect([height(), wing.localPosition.y]).toEqual([4, 0]);
});
