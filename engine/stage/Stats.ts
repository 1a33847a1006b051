/** Frames a second and script time a frame, in a corner above the stage. */
export class Stats {
  private readonly label = document.createElement('div');
  private frames = 0;
  private busy = 0;
  private since = performance.now();

  constructor() {
    this.label.style.cssText =
      'position:fixed;left:0;top:0;padding:4px 8px;font:12px monospace;color:#62e643;background:#0d131bcc;pointer-events:none';
    document.body.append(this.label);
  }

  /** A frame was drawn that took this long. */
  count(ms: number): void {
    this.frames++;
    this.busy += ms;
    const passed = performance.now() - this.since;
    if (passed < 1000) return;
    const rate = Math.round((this.frames * 1000) / passed);
    this.label.textContent = `${rate} fps ${(this.busy / this.frames).toFixed(1)} ms`;
    this.frames = 0;
    this.busy = 0;
    this.since = performance.now();
  }

  remove(): void {
    this.label.remove();
  }
}
