import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sound, stage, storage } from '#engine';
import { smallStore } from '../../../../test/smallStore';
import { frames, openStage } from '../../../../test/stage';
import { TorvApp } from '../../TorvCore/TorvApp';
import { AudioManager } from './AudioManager';
import { AudioMgr } from './AudioMgr';

/** What the engine has been asked for. */
let log: string[];

beforeEach(async () => {
  await openStage();
  log = [];
  for (const method of ['playMusic', 'playEffect', 'stopFile'] as const) {
    const original = sound[method].bind(sound);
    vi.spyOn(sound, method).mockImplementation((path: string) => {
      log.push(`${method} ${path.replace('res/audio/Pc/', '')}`);
      return original(path);
    });
  }
  for (const key of ['AudioOneKey', 'BgVol', 'EffectVol']) storage.remove(key);
  Object.assign(m, { env: { isEnv: () => false }, audioMgr: new AudioMgr(new TorvApp()) });
  sound.muted = false;
});

afterEach(() => {
  sound.muted = true;
  vi.restoreAllMocks();
});

test('nothing sounds before the first tap, which starts the music asked for last', () => {
  vi.spyOn(navigator.userActivation, 'hasBeenActive', 'get').mockReturnValue(false);
  sound.muted = true;
  m.audioMgr.init();
  m.audioMgr.playBg('music_field');
  expect(m.audioMgr.getCurBGMChannel()).toBeNull();
  stage.emit('click');
  expect(m.audioMgr.getCurBGMChannel()?.path).toBe('res/audio/Pc/music_field.mp3');
});

test('in the background the game is silent', () => {
  const suspend = vi.spyOn(AudioContext.prototype, 'suspend');
  const resume = vi.spyOn(AudioContext.prototype, 'resume');
  const show = (isShown: boolean): void => {
    vi.spyOn(document, 'hidden', 'get').mockReturnValue(!isShown);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  show(false);
  expect(suspend).toHaveBeenCalledOnce();
  // it would be heard on coming back, together with all others
  expect(m.audioMgr.playSound('effect_check_bag')).toBeNull();
  show(true);
  expect(resume).toHaveBeenCalledOnce();
});

test('of two sounds within 100 ms only the first is heard; a repeated one takes the place of its last run', () => {
  const first = m.audioMgr.playSound('effect_check_bag', true);
  frames(1, 50);
  expect(m.audioMgr.playSound('effect_open_gift')).toBe(first);
  frames(1, 60);
  m.audioMgr.playSound('effect_check_bag', true);
  expect(first?.stopped).toBe(true);
  expect(log).toEqual([
    'playEffect effect_check_bag.mp3',
    'stopFile effect_check_bag.mp3',
    'playEffect effect_check_bag.mp3',
  ]);
});

test('what answers a tap is heard after its click', () => {
  const cfg_sound = { 206: { type: 3, music_name: 'effect_forge_equip' } };
  Object.assign(m, { st: smallStore({ cfg_sound }) });
  m.audioMgr.playSound('effect_ui_click');
  AudioManager.ins.answerTap(206);
  frames(10, 16);
  expect(log).toEqual(['playEffect effect_ui_click.mp3', 'playEffect effect_forge_equip.mp3']);
});

test('music that is asked for while it is off plays when it is on again', () => {
  m.audioMgr.playBg('music_loading');
  m.audioMgr.setSoundState(false);
  m.audioMgr.playBg('music_field');
  frames(1, 200);
  m.audioMgr.setSoundState(true);
  expect(log).toEqual(['playMusic music_loading.mp3', 'playMusic music_field.mp3']);
});

test('music goes on when it is asked for again, and begins anew when its file was lost', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  m.audioMgr.playBg('music_field');
  m.audioMgr.playBg('music_field');
  frames(1, 200);
  m.audioMgr.playBg('lost');
  await vi.waitFor(() => expect(m.audioMgr.getCurBGMChannel()?.stopped).toBe(true));
  frames(1, 200);
  m.audioMgr.playBg('lost');
  expect(log).toEqual(['playMusic music_field.mp3', 'playMusic lost.mp3', 'playMusic lost.mp3']);
});

test.each([
  [undefined, undefined, [true, 0.5], ['1', null]],
  ['0', '30', [false, 0.3], ['0', '30']],
  ['1', 'abc', [true, 0.5], ['1', '50']],
  ['1', '0', [true, 0], ['1', '0']],
])('with the switch kept as %s and the volume as %s', (state, volume, applied, kept) => {
  if (state) storage.set('AudioOneKey', state);
  if (volume) storage.set('BgVol', volume);
  m.audioMgr.checkAudioCache();
  expect([m.audioMgr.getSoundState(), m.audioMgr.getBgVolume()]).toEqual(applied);
  expect([storage.get('AudioOneKey'), storage.get('BgVol')]).toEqual(kept);
});

test('a fighter who stops running ends the sound of his steps', () => {
  const st = smallStore({
    cfg_mode: { 7: { url: 'a.lh', sound: 'run,302;idle,303;ride,' } },
    cfg_sound: {
      302: { type: 2, music_name: 'effect_check_bag' },
      303: { type: 2, music_name: 'effect_open_gift' },
      304: { type: 1, music_name: 'music_field' },
    },
  });
  Object.assign(m, { st });
  const fighter = { modelId: 7 };
  AudioManager.ins.playEffect(304);
  AudioManager.ins.playSkillSound(fighter, 'run', 'ride', true);
  frames(1, 200);
  AudioManager.ins.playSkillSound(fighter, 'idle', 'run');
  expect(log.slice(0, 2)).toEqual(['playEffect effect_check_bag.mp3', 'stopFile effect_check_bag.mp3']);
  expect(log.at(-1)).toBe('playEffect effect_open_gift.mp3');
});
