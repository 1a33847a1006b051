import type { Node } from '../nodes/Node';

/** Sends the browser's keys to the stage and knows which are held. */
export class Keyboard {
  private readonly held = new Set<string>();

  constructor(stage: Node) {
    window.addEventListener('keydown', (event) => {
      if (event.key === 'Tab') event.preventDefault();
      this.held.add(event.key);
      stage.emit('keyDown', event.key);
    });
    window.addEventListener('keyup', (event) => {
      this.held.delete(event.key);
      stage.emit('keyUp', event.key);
    });
  }

  /** By the browser's key name: "Enter", "a". */
  isHeld(key: string): boolean {
    return this.held.has(key);
  }

  /** Forgets what is held; the stage does it when the page is hidden. */
  clearHeld(): void {
    this.held.clear();
  }
}
