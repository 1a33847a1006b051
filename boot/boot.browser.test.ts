import { expect, it, vi } from 'vitest';
import { H5Env } from './H5Env';
import page from './index.html?raw';

it('says that the start has failed when a module does, and offers to reload', async () => {
  document.body.innerHTML = new DOMParser().parseFromString(page, 'text/html').body.innerHTML;
  class BrokenEnv extends H5Env {
    override config(): void {
      throw new Error('broken');
    }
  }
  Object.assign(globalThis, { env: new BrokenEnv() });
  const reported = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
  await import('./boot');
  const failure = document.getElementById('failure');
  await vi.waitFor(() => expect(failure?.hidden).toBe(false));
  expect(document.getElementById('loading')?.checkVisibility()).toBe(false);
  expect(reported).toHaveBeenCalledOnce();
});
