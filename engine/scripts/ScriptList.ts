import { call, type Handler } from '../events/call';
import type { Node } from '../nodes/Node';
import type { Script } from './Script';

interface Entry {
  readonly script: Script;
  awake: boolean;
  enabled: boolean;
}

const none: readonly unknown[] = [];

/** The scripts of one node. */
export class ScriptList {
  private readonly entries: Entry[] = [];

  constructor(private readonly owner: Node) {}

  add<S extends Script>(type: new () => S): S {
    const script = new type();
    Object.defineProperty(script, 'owner', { value: this.owner });
    this.entries.push({ script, awake: false, enabled: false });
    return script;
  }

  get<S extends Script>(type: new () => S): S | null {
    for (const { script } of this.entries) if (script instanceof type) return script;
    return null;
  }

  /** The owner came onto the stage. */
  enable(): void {
    for (const entry of this.entries) {
      if (entry.enabled) continue;
      entry.enabled = true;
      if (!entry.awake) {
        entry.awake = true;
        run(entry.script, entry.script.onAwake);
      }
      if (entry.enabled) run(entry.script, entry.script.onEnable);
    }
  }

  disable(): void {
    for (const entry of this.entries) {
      if (!entry.enabled) continue;
      entry.enabled = false;
      run(entry.script, entry.script.onDisable);
    }
  }

  destroy(): void {
    this.disable();
    for (const { script } of this.entries) run(script, script.onDestroy);
    this.entries.length = 0;
  }
}

function run(script: Script, hook: Handler | undefined): void {
  if (hook) call(script, hook, none);
}
