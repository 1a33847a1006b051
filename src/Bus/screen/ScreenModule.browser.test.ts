import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { stage } from '#engine';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { EEnv } from '../../../boot/EnvDescriptor';
import { ScreenModule } from './ScreenModule';

const iPhone = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148';
const disconnect = vi.fn();
let env: EEnv;

beforeEach(() => {
  env = EEnv.h5;
  disconnect.mockClear();
  const fakes = {
    env: { isEnv: (kind: EEnv) => kind === env },
    netMgr: { getNet: () => ({ disconnect }) },
  };
  Object.assign(globalThis, { m: fakes });
});

afterEach(() => {
  stage.offAll();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

function hide(isHidden: boolean): void {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(isHidden);
  stage.emit('visibility');
}

it('lets go of the game server in the background of an app or phone, not of a desktop browser', () => {
  new ScreenModule(new TorvApp()).afterStart();
  hide(true);
  expect(disconnect).not.toHaveBeenCalled();

  env = EEnv.native;
  hide(false);
  expect(disconnect).not.toHaveBeenCalled();
  hide(true);
  expect(disconnect).toHaveBeenCalledTimes(1);

  env = EEnv.h5;
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(iPhone);
  hide(true);
  expect(disconnect).toHaveBeenCalledTimes(2);
});

it('fits the stage of Apple devices again once the on-screen keyboard has gone', () => {
  vi.useFakeTimers();
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(iPhone);
  // a stage that runs hears the window itself
  const page = new EventTarget();
  vi.spyOn(globalThis, 'addEventListener').mockImplementation(page.addEventListener.bind(page));
  new ScreenModule(new TorvApp()).afterStart();
  const fit = vi.spyOn(stage, 'fitWindow');
  const typing = vi.spyOn(stage, 'typing', 'get').mockReturnValue(true);
  page.dispatchEvent(new Event('resize'));
  vi.advanceTimersByTime(100);
  expect(fit).not.toHaveBeenCalled();

  typing.mockReturnValue(false);
  page.dispatchEvent(new Event('resize'));
  vi.advanceTimersByTime(49);
  expect(fit).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(fit).toHaveBeenCalledOnce();
});
