import type { AtlasFile } from '../assets/AtlasFile';
import { loader } from '../assets/Loader';
import { gameClock } from '../time/clocks';
import type { Stepper } from '../time/Steps';
import { frameSets } from './frameSets';
import { Image } from './Image';

/** Content of an ".ani" file. */
interface AnimationFile {
  readonly frames: readonly string[];
  /** Names of frames to start from. */
  readonly labels?: Readonly<Record<string, number>>;
}

/** Pictures shown one after the other, on the game clock or step by step. */
export class FrameAnimation extends Image {
  /** Milliseconds per frame. */
  interval = 50;
  loop = true;
  /** The owner calls `step`; no clock runs. */
  manual = false;

  private origin = '';
  private pictures: readonly string[] = [];
  private labels: Readonly<Record<string, number>> = {};
  private frame = 0;
  private running = false;
  /** Since the present frame came. */
  private passed = 0;
  /** Where to start when the source arrives. */
  private waiting: number | string | null = null;
  private readonly clockwork: Stepper = { step: (ms) => this.run(ms) };

  /** Atlas path, ".ani" file or name of a frame set. */
  get source(): string {
    return this.origin;
  }
  set source(path: string) {
    if (path === this.origin) return;
    this.origin = path;
    this.pictures = [];
    if (path) void this.read(path);
  }

  get index(): number {
    return this.frame;
  }
  set index(value: number) {
    this.frame = Math.min(Math.max(0, value), Math.max(0, this.pictures.length - 1));
    this.skin = this.pictures[this.frame] ?? '';
  }

  get playing(): boolean {
    return this.running;
  }

  /** From a frame or a label. Before the source has loaded it starts when it arrives. */
  play(start: number | string = 0): void {
    this.waiting = start;
    if (this.pictures.length > 0) this.begin();
  }

  stop(): void {
    this.running = false;
    this.waiting = null;
    gameClock.animations.remove(this.clockwork);
  }

  /** Shows the next frame. */
  step(): void {
    if (this.frame < this.pictures.length - 1) {
      this.index = this.frame + 1;
    } else if (this.loop) {
      this.index = 0;
    } else if (this.running) {
      this.stop();
      this.emit('complete');
    }
  }

  protected override leftStage(): void {
    super.leftStage();
    this.waiting = null;
    gameClock.animations.remove(this.clockwork);
  }

  protected override enteredStage(): void {
    super.enteredStage();
    if (this.running && !this.manual) gameClock.animations.add(this.clockwork);
  }

  private begin(): void {
    const start = this.waiting;
    this.waiting = null;
    this.index = typeof start === 'string' ? (this.labels[start] ?? 0) : (start ?? 0);
    this.passed = 0;
    this.running = true;
    if (!this.manual) gameClock.animations.add(this.clockwork);
  }

  private run(ms: number): boolean {
    if (this.destroyed) return false;
    const interval = Math.max(1, this.interval);
    this.passed += ms;
    while (this.running && this.passed >= interval) {
      this.passed -= interval;
      this.step();
    }
    return this.running;
  }

  private async read(path: string): Promise<void> {
    const set = frameSets.get(path);
    if (set) {
      this.pictures = set;
    } else {
      await loader.load([path]);
      if (this.destroyed || path !== this.origin) return;
      const file = loader.get<AtlasFile | AnimationFile>(path);
      if (file) {
        this.pictures = Array.isArray(file.frames) ? file.frames : Object.keys(file.frames).sort();
        this.labels = 'labels' in file && file.labels ? file.labels : {};
      }
    }
    if (this.pictures.length === 0) this.complete();
    else if (this.waiting !== null) this.begin();
    else this.index = 0;
  }

  /** There is nothing to show: whoever waits for the end goes on. */
  private complete(): void {
    if (this.waiting === null) return;
    this.waiting = null;
    this.emit('complete');
  }
}
