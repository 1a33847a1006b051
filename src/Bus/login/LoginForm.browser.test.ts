import { expect, test } from 'vitest';
import { loader, storage } from '#engine';
import { LoginViewLayout } from '#layouts/Scenes/login/LoginView';
import { openStage } from '../../../test/stage';
import { ACCOUNT_CACHE_KEY } from './accountCache';
import { LoginForm } from './LoginForm';
import { digestOf } from './passwords';

test('a known account goes with its digest until something is typed; passwords of old versions are kept no longer', async () => {
  const stage = await openStage();
  await loader.load(['res/atlas/uiRes/loginPre.atlas', 'Scenes/login/LoginView.scene']);
  storage.set(ACCOUNT_CACHE_KEY, JSON.stringify([`newer,${digestOf('a,b')}`, 'older,secret,1']));
  const ui = stage.addChild(new LoginViewLayout());
  const form = new LoginForm(ui);

  ui.nameInput.emit('focus');
  expect(storage.get(ACCOUNT_CACHE_KEY)).not.toContain('secret');
  form.onAccountListItemClick(1);
  expect([form.name, form.digest, ui.pwdInput.text]).toEqual(['older', digestOf('secret,1'), '']);

  ui.pwdInput.text = 'other';
  ui.pwdInput.emit('input');
  expect(form.digest).toBe(digestOf('other'));
});
