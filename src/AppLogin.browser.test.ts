import { expect, it, vi } from 'vitest';
import { realClock, stage } from '#engine';

it('boots both parts of the client into one application', async () => {
  await import('../boot/boot');
  const { started } = await import('./AppLogin');
  await started;
  const log = vi.spyOn(ELog, 'i');
  const environment = m.env;
  expect(Object.keys(m).slice(0, 3)).toEqual(['env', 'err', 'screen']);
  expect(m.env.env.game_channel_id).toBe(1);

  const onResize = vi.fn();
  m.gEventMgr.on('ResizeStage', onResize);
  stage.emit('resize');
  expect(onResize).toHaveBeenCalledOnce();

  const object = { onLoop: vi.fn() };
  m.rtMgr.add(object);
  m.rtMgr.add(object);
  const frames = object.onLoop.mock.calls;
  await vi.waitFor(() => expect(frames.length).toBeGreaterThan(1));
  expect(frames.every(([ms, realMs]) => ms > 0 && realMs > 0)).toBe(true);
  m.rtMgr.remove(object);
  const { length } = frames;
  const { now } = realClock;
  await vi.waitFor(() => expect(realClock.now).toBeGreaterThan(now));
  expect(frames).toHaveLength(length);

  await vi.waitFor(() => expect(log).toHaveBeenCalledWith('启动成功'));
  expect(m.st).toBeDefined();
  expect(m.env).toBe(environment);
});
