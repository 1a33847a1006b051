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

it('the page itself says so when nothing has come for long, until the client does', async () => {
  const frame = document.createElement('iframe');
  frame.srcdoc = page.replace('./boot.ts', 'data:text/javascript,');
  const loaded = new Promise((done) => frame.addEventListener('load', done));
  document.body.append(frame);
  await loaded;
  const [failure, loading] = ['failure', 'loading'].map((id) => frame.contentDocument?.getElementById(id));
  const isSaid = () => failure?.checkVisibility({ visibilityProperty: true });
  const said = [isSaid()];
  for (const animation of failure?.getAnimations() ?? []) animation.finish();
  said.push(isSaid());
  loading?.toggleAttribute('hidden', true);
  expect([...said, isSaid()]).toEqual([false, true, false]);
});
