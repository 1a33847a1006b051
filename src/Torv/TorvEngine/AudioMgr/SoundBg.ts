import { type Channel, sound } from '#engine';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { type AudioEvent, AudioType } from './AudioType';
import { StartGuard } from './StartGuard';

/** Plays the music, one at a time. */
export class SoundBg {
  static readonly onAudioStart = new Signal<AudioEvent>('onAudioStart');
  static readonly onAudioStop = new Signal<AudioEvent>('onAudioStop');
  static readonly onAudioComplete = new Signal<AudioEvent>('onAudioComplete');

  private _currBg = '';
  private _currSoundChannel: Channel | null = null;
  private readonly guard = new StartGuard();

  /** `pathOf` leads from a name to its file. */
  constructor(
    private readonly pathOf: (name: string) => string,
    volume: number,
  ) {
    this.setVolume(volume);
  }

  /** Music that plays already goes on unless `force` begins it anew. */
  play(name: string, loop = true, force = false, callback?: () => void): Channel | null {
    if (name === this._currBg && !force && this._currSoundChannel?.stopped === false) return null;
    this._currBg = name;
    if (!this.guard.accepts()) return this._currSoundChannel;
    SoundBg.onAudioStart.dispatch([AudioType.BG, name]);
    const onEnd = (): void => {
      callback?.();
      SoundBg.onAudioComplete.dispatch([AudioType.BG, name]);
    };
    this._currSoundChannel = sound.playMusic(this.pathOf(name), { loop, onEnd });
    return this._currSoundChannel;
  }

  /** Whether something was playing. */
  stop(): boolean {
    const isPlaying = this._currSoundChannel !== null;
    sound.stopMusic();
    if (isPlaying) SoundBg.onAudioStop.dispatch([AudioType.BG, this._currBg]);
    this._currSoundChannel = null;
    this._currBg = '';
    return isPlaying;
  }

  setVolume(volume: number): void {
    sound.musicVolume = volume;
  }

  getCurrSoundChannel(): Channel | null {
    return this._currSoundChannel;
  }
}
