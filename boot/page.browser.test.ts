import { expect, it } from 'vitest';
import page from './index.html?raw';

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
  frame.remove();
});
