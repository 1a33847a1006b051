import { expect, it, vi } from 'vitest';
import { type LoginHooks, runAfterLogin } from './loginHooks';

it('runs what all features do in the written order, also when one of them fails', () => {
  const done: unknown[] = [];
  const features: LoginHooks[] = [
    {
      afterLogin: {
        'main_m.afterLogin': () => done.push('main screen'),
        'YMain.initPlayer': (roleInfo) => done.push('player', roleInfo),
      },
    },
    {
      afterLogin: {
        'bag_m.initBagNumMap': () => {
          throw new Error('broken');
        },
        'YMain.StartHeartBeat': () => done.push('heartbeat'),
      },
    },
  ];
  const reported = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
  runAfterLogin(features, null);
  expect(done).toEqual(['heartbeat', 'player', null, 'main screen']);
  expect(reported).toHaveBeenCalledOnce();
});
