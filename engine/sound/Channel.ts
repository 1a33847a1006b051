import { call } from '../events/call';
import type { SoundOptions } from './Sound';

/** One sound that plays, or will when its file arrives. */
export class Channel {
  private readonly gain: GainNode;
  private source: AudioBufferSourceNode | null = null;
  private ended = false;

  /** `left` runs once when it has ended or was stopped. */
  constructor(
    readonly path: string,
    private readonly context: AudioContext,
    private readonly options: SoundOptions,
    private readonly left: () => void,
  ) {
    this.gain = new GainNode(context);
  }

  get stopped(): boolean {
    return this.ended;
  }

  get volume(): number {
    return this.gain.gain.value;
  }
  set volume(value: number) {
    this.gain.gain.value = Math.min(1, Math.max(0, value));
  }

  /** The file has arrived. */
  start(buffer: AudioBuffer, output: AudioNode): void {
    if (this.ended) return;
    this.source = new AudioBufferSourceNode(this.context, { buffer, loop: this.options.loop ?? false });
    this.source.connect(this.gain).connect(output);
    this.source.onended = () => {
      const { onEnd } = this.options;
      this.end();
      if (onEnd) call(this, onEnd, []);
    };
    this.source.start();
  }

  stop(): void {
    if (this.ended) return;
    if (this.source) {
      this.source.onended = null;
      this.source.stop();
    }
    this.end();
  }

  private end(): void {
    this.ended = true;
    this.gain.disconnect();
    this.left();
  }
}
