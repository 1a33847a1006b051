import { gameClock, realClock } from '#engine';

// All files share one page: what the last one left running would go on in the next, without its modules.
for (const clock of [gameClock, realClock]) {
  for (const calls of ['timers', 'frameCalls']) Reflect.set(clock, calls, []);
  for (const steps of [clock.tweens, clock.animations]) Reflect.set(steps, 'list', []);
}
