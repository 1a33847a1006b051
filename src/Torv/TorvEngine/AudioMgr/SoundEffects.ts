import { type Channel, sound } from '#engine';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { type AudioEvent, AudioType } from './AudioType';
import { StartGuard } from './StartGuard';

/** Plays any number of sounds at a time. */
export class SoundEffects {
  static readonly onAudioStart = new Signal<AudioEvent>('onAudioStart');
  static readonly onAudioComplete = new Signal<AudioEvent>('onAudioComplete');

  /** The sound that repeats, for each file. */
  private readonly _curLoopChannels = new Map<string, Channel>();
  private _curChannel: Channel | null = null;
  private readonly guard = new StartGuard();

  /** `pathOf` leads from a name to its file. */
  constructor(
    private readonly pathOf: (name: string) => string,
    volume: number,
  ) {
    this.setVolume(volume);
  }

  /** The sound started last. */
  getCurChannel(): Channel | null {
    return this._curChannel;
  }

  play(name: string, loop = false, callback?: () => void): Channel | null {
    if (!this.guard.accepts()) return this._curChannel;
    SoundEffects.onAudioStart.dispatch([AudioType.EFFECT, name]);
    this.clearSameLoopChannel(name);
    const path = this.pathOf(name);
    const onEnd = (): void => {
      callback?.();
      SoundEffects.onAudioComplete.dispatch([AudioType.EFFECT, name]);
    };
    const channel = sound.playEffect(path, { loop, onEnd });
    if (!channel) return null;
    this._curChannel = channel;
    if (loop) this._curLoopChannels.set(path, channel);
    return channel;
  }

  /** Ends the repetition of a sound, and every other sound of its file. */
  clearSameLoopChannel(name: string): void {
    const path = this.pathOf(name);
    if (this._curLoopChannels.delete(path)) sound.stopFile(path);
  }

  isLooping(name: string): boolean {
    return this._curLoopChannels.get(this.pathOf(name))?.stopped === false;
  }

  setVolume(volume: number): void {
    sound.effectVolume = volume;
  }
}
