import { type Channel, loader, sound, stage } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { isDesktop } from '#src/Torv/TorvCore/utils/device';
import { getItem, setItem } from '#src/Torv/TorvCore/utils/localItems';
import { EEnv } from '../../../../boot/EnvDescriptor';
import { SoundBg } from './SoundBg';
import { SoundEffects } from './SoundEffects';

/** Spoken when a class is looked at, chosen and left on the creation screen. */
const creationVoices = ['yingyan', 'cike', 'caozong', 'tiewei', 'leiting'].flatMap((hero) =>
  ['select', 'confirm', 'back'].map((event) => `effect_model_cj_${hero}_${event}`),
);

const clampVolume = (volume: number): number => Math.min(1, Math.max(0, volume));

/** Music and sounds by name, with the player's settings; silent until the player first touches the screen. */
export class AudioMgr extends Module {
  static readonly _name = 'audioMgr';
  private audioPath = 'res/audio/';
  /** Phones play other files than desktops. */
  private isPc = isDesktop();
  /** The master switch. */
  private soundState = true;
  private bgOn = true;
  effectOn = true;
  private bgVolume = 0.5;
  private effectVolume = 0.5;
  /** The music that should be playing, also while music is off. */
  private curBgName = 'music_loading';
  readonly bg = new SoundBg((name) => this.format(name), this.bgVolume);
  readonly effect = new SoundEffects((name) => this.format(name), this.effectVolume);

  /** Browsers allow sound from the first touch on. */
  init(): void {
    if (m.env.isEnv(EEnv.native)) this.isPc = false;
    if (navigator.userActivation?.hasBeenActive) this.unmute();
    else stage.once('click', this.unmute, this);
  }

  /** The file of a sound. */
  format(name: string): string {
    return this.isPc ? this.formatBg(name) : `${this.audioPath}App/${name}.wav`;
  }

  /** The file that desktops play. */
  formatBg(name: string): string {
    return `${this.audioPath}Pc/${name}.mp3`;
  }

  setPath(folder: string): void {
    this.audioPath = folder;
  }

  playSound(name: string, loop = false, callback?: () => void): Channel | null {
    return this.effectOn ? this.effect.play(name, loop, callback) : null;
  }

  playBGM(name: string, loop?: boolean, force?: boolean, callback?: () => void): void {
    this.curBgName = name;
    if (this.bgOn) this.bg.play(name, loop, force, callback);
  }

  /** Repeats a music; the one that plays already goes on. */
  playBg(name: string): void {
    const channel = this.getCurBGMChannel();
    if (name === this.curBgName && channel && !channel.stopped) return;
    this.curBgName = name;
    if (this.bgOn && this.soundState) this.bg.play(name);
  }

  stopBg(): void {
    this.bg.stop();
  }

  setEffectOn(on: boolean): void {
    this.effectOn = on;
    if (!on) sound.stopEffects();
  }

  /** Switched on again, the last music plays. */
  setBgOn(on: boolean): void {
    this.bgOn = on;
    if (on) this.playBg(this.curBgName);
    else this.stopBg();
  }

  getBgOn(): boolean {
    return this.bgOn;
  }

  /** 0 to 1. */
  setBgVolume(volume: number): void {
    this.bgVolume = clampVolume(volume);
    this.bg.setVolume(this.bgVolume);
  }

  getBgVolume(): number {
    return this.bgVolume;
  }

  /** 0 to 1. */
  setEffectVolume(volume: number): void {
    this.effectVolume = clampVolume(volume);
    this.effect.setVolume(this.effectVolume);
  }

  getEffectVolume(): number {
    return this.effectVolume;
  }

  setSoundState(on: boolean): void {
    this.soundState = on;
    this.handleSound(on);
  }

  getSoundState(): boolean {
    return this.soundState;
  }

  /** Switches music and effects together. */
  handleSound(on: boolean): void {
    this.setBgOn(on);
    this.setEffectOn(on);
  }

  setSound(state: string): void {
    if (this.soundState) this.handleSound(state === '1');
  }

  clearSameLoopChannel(name: string): void {
    this.effect.clearSameLoopChannel(name);
  }

  getCurBGMName(): string {
    return this.curBgName;
  }

  getCurBGMChannel(): Channel | null {
    return this.bg.getCurrSoundChannel();
  }

  getCurEffectChannel(): Channel | null {
    return this.effect.getCurChannel();
  }

  /** Fetches the voices of the creation screen ahead. */
  preload(): void {
    void loader.load(creationVoices.map((name) => this.format(name)));
  }

  /** Takes the settings over that the player made on this device. */
  checkAudioCache(): void {
    const state = getItem('AudioOneKey');
    if (state) this.setSoundState(Boolean(Number(state)));
    else setItem('AudioOneKey', this.soundState ? '1' : '0');
    this.restoreVolume('BgVol', this.bgVolume, (volume) => this.setBgVolume(volume));
    this.restoreVolume('EffectVol', this.effectVolume, (volume) => this.setEffectVolume(volume));
  }

  /** Kept as 0 to 100; what is no such number is replaced by the present volume. */
  private restoreVolume(key: string, present: number, apply: (volume: number) => void): void {
    const text = getItem(key);
    if (!text) return;
    const kept = Number(text);
    if (kept >= 0) apply(kept / 100);
    else setItem(key, present * 100);
  }

  private unmute(): void {
    sound.muted = false;
    if (this.curBgName) this.playBGM(this.curBgName, true);
  }
}

declare global {
  interface Registry {
    audioMgr: AudioMgr;
  }
}
