import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { stage } from '#engine';
import { MainViewState } from '#src/Const/MainViewState';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openViews } from '../../../test/views';
import { SettingModule } from './SettingModule_torv';

test('who plays on a long screen hears once how the picture fills it', async () => {
  await openViews();
  localStorage.clear();
  stage.scaleMode = 'showall';
  const viewStateChange = new Signal<MainViewState>('viewStateChange');
  Object.assign(m, {
    main_m: { viewStateChange },
    common_tab: { registETabBtn() {} },
    st: { getLanguage: String },
    YMain: { plyId: 7, gameServerIP: '' },
  });
  new SettingModule(m.uiMgr.app).initSettingModel();
  const button = () => [...document.querySelectorAll('button')].find((one) => one.textContent === '全屏适配');

  viewStateChange.dispatch(MainViewState.FIELD);
  expect(button()).toBeUndefined();
  await page.viewport(360, 800);
  await vi.waitFor(() => expect(stage.host.clientWidth).toBe(360));
  viewStateChange.dispatch(MainViewState.FIELD);
  button()?.click();
  expect([stage.scaleMode, button()]).toEqual(['fixed-auto', undefined]);
  stage.scaleMode = 'showall';
  viewStateChange.dispatch(MainViewState.MAIN_CITY);
  expect(button()).toBeUndefined();
  await page.viewport(750, 1334);
});
