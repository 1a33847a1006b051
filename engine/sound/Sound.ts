import { loader } from '../assets/Loader';
import { Channel } from './Channel';

/** How a sound is played. */
export interface SoundOptions {
  readonly loop?: boolean;
  /** When it has played to its end; not when it is stopped. */
  readonly onEnd?: () => void;
}

/** One music and any number of effects. */
export class Sound {
  private context: AudioContext | null = null;
  private musicGain: GainNode | null = null;
  private effectGain: GainNode | null = null;
  private music: Channel | null = null;
  private readonly effects = new Set<Channel>();
  private readonly decoded = new Map<string, Promise<AudioBuffer>>();
  private silent = true;
  private loudnessOfMusic = 1;
  private loudnessOfEffects = 1;

  /** True at the start: browsers allow sound only after a touch. While it is, nothing starts. */
  get muted(): boolean {
    return this.silent;
  }
  set muted(value: boolean) {
    this.silent = value;
    if (!value) this.open();
    this.suspendOrResume();
  }

  get musicVolume(): number {
    return this.loudnessOfMusic;
  }
  set musicVolume(value: number) {
    this.loudnessOfMusic = value;
    if (this.musicGain) this.musicGain.gain.value = clampVolume(value);
  }
  get effectVolume(): number {
    return this.loudnessOfEffects;
  }
  set effectVolume(value: number) {
    this.loudnessOfEffects = value;
    if (this.effectGain) this.effectGain.gain.value = clampVolume(value);
  }

  /** Replaces the music that plays. */
  playMusic(path: string, options: SoundOptions = {}): Channel | null {
    this.stopMusic();
    this.music = this.play(path, options, () => this.musicGain);
    return this.music;
  }

  /** On a hidden page nothing starts: all of it would sound at once when the page is seen again. */
  playEffect(path: string, options: SoundOptions = {}): Channel | null {
    if (document.hidden) return null;
    const channel = this.play(path, options, () => this.effectGain);
    if (channel) this.effects.add(channel);
    return channel;
  }

  /** Stops every playing sound of one file. */
  stopFile(path: string): void {
    for (const channel of [this.music, ...this.effects]) if (channel?.path === path) channel.stop();
  }

  stopEffects(): void {
    for (const channel of this.effects) channel.stop();
  }

  stopMusic(): void {
    // decoded music takes some ten times the room of its file
    if (this.music) this.decoded.delete(this.music.path);
    this.music?.stop();
    this.music = null;
  }

  private play(path: string, options: SoundOptions, output: () => AudioNode | null): Channel | null {
    if (this.silent || !path) return null;
    const context = this.open();
    const channel = new Channel(path, context, options, () => this.effects.delete(channel));
    const target = output();
    this.decode(path).then(
      (buffer) => target && channel.start(buffer, target),
      () => channel.stop(),
    );
    return channel;
  }

  private open(): AudioContext {
    if (this.context) return this.context;
    const context = new AudioContext();
    this.context = context;
    this.musicGain = new GainNode(context, { gain: clampVolume(this.loudnessOfMusic) });
    this.effectGain = new GainNode(context, { gain: clampVolume(this.loudnessOfEffects) });
    this.musicGain.connect(context.destination);
    this.effectGain.connect(context.destination);
    document.addEventListener('visibilitychange', () => this.suspendOrResume());
    return context;
  }

  /** In the background the game is silent; back in front it goes on where it was. */
  private suspendOrResume(): void {
    if (this.silent || document.hidden) void this.context?.suspend();
    else void this.context?.resume();
  }

  private decode(path: string): Promise<AudioBuffer> {
    let buffer = this.decoded.get(path);
    if (!buffer) {
      buffer = this.read(path);
      this.decoded.set(path, buffer);
      buffer.catch(() => this.decoded.delete(path));
    }
    return buffer;
  }

  private async read(path: string): Promise<AudioBuffer> {
    await loader.load([path]);
    const bytes = loader.get<ArrayBuffer>(path);
    if (!bytes) throw new Error(path);
    // decoding takes the bytes away from whoever else has them
    return this.open().decodeAudioData(bytes.slice(0));
  }
}

const clampVolume = (value: number): number => Math.min(1, Math.max(0, value));

export const sound = new Sound();
