import { expect, test } from 'vitest';
import { registerClass, stage } from '#engine';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { getItem } from '#src/Torv/TorvCore/utils/localItems';
import { AudioMgr } from '#src/Torv/TorvEngine/AudioMgr/AudioMgr';
import { openViews } from '../../../../test/views';
import { TriggleBoxComp } from '../../Common/TriggleBoxComp';
import { SettingModule } from '../SettingModule_torv';
import { SettingView } from './SettingView';

test('choices hold at once and are kept; the sound comes back as loud as it was', async () => {
  await openViews();
  registerClass('Bus/Common/TriggleBoxComp', TriggleBoxComp);
  localStorage.clear();
  const audioMgr = new AudioMgr(new TorvApp());
  const YMain = { plyId: 7, gameServerIP: '::1', nickName: '', curServer: undefined };
  Object.assign(m, { audioMgr, YMain, setting_m: new SettingModule(new TorvApp()) });
  const view = await m.uiMgr.showUI(SettingView);
  if (!view) throw new Error('The settings do not show.');
  const { hslider_bg, audioSettingBox, effect_triggle_4 } = view.ui;

  hslider_bg.value = 30;
  expect([audioMgr.getBgVolume(), getItem('BgVol')]).toEqual([0.3, '30']);
  audioSettingBox.emit('click');
  expect([audioMgr.getSoundState(), getItem('AudioOneKey'), getItem('BgVol')]).toEqual([false, '0', '0']);
  audioSettingBox.emit('click');
  expect([audioMgr.getSoundState(), hslider_bg.value]).toEqual([true, 30]);

  effect_triggle_4.emit('click');
  expect([stage.scaleMode, getItem('StageFixedSwitch7::1')]).toEqual(['fixed-auto', '1']);
  YMain.plyId = 8;
  m.setting_m.checkPlayerCache();
  expect(stage.scaleMode).toBe('showall');
});
