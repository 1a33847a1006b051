import { beforeEach, expect, it, vi } from 'vitest';
import { Button, gameClock, set, stage } from '#engine';
import { openStage } from '../../../../test/stage';
import { pressItself } from './pressItself';

let button: Button;
beforeEach(async () => {
  await openStage();
  button = set(stage.addChild(new Button()), { label: '进入战斗' });
});

it('counts down on the button, and presses it once', () => {
  const press = vi.fn();
  pressItself(button, 2, press);
  const labels = [button.label];
  for (let second = 0; second < 3; second++) {
    gameClock.advance(1000);
    labels.push(button.label);
  }
  expect(labels).toEqual(['进入战斗(2s)', '进入战斗(1s)', '进入战斗', '进入战斗']);
  expect(press).toHaveBeenCalledOnce();
});

it('leaves the button to a player who touches something else', () => {
  const press = vi.fn();
  pressItself(button, 2, press);
  stage.emit('down', { target: stage });
  gameClock.advance(5000);
  expect([button.label, press.mock.calls.length]).toEqual(['进入战斗', 0]);
});
