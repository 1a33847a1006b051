import { type Label, type Node, type PointerInfo, Script } from '#engine';
import { tapBeside } from './touch/tapBeside';

const highest = 9999;

/** A number that the player types on keys of its own. */
export class NumInputComp extends Script {
  numLabel: Label | null = null;
  maxNum = highest;
  /** The keys with their ground. */
  inputBox: Node | null = null;
  /** Each child is a key, called after what it enters: "0" to "9", "c" and "ok". */
  btnsBox: Node | null = null;
  /** "ok" was pressed. */
  okCb: ((value: number) => void) | null = null;
  /** Any other key was pressed. */
  inputCb: ((value: number) => void) | null = null;
  private typed = '';
  private value = 0;
  private stopWatching = (): void => {};

  get inputValue(): number {
    return this.value;
  }

  override onEnable(): void {
    this.maxNum ||= highest;
    this.setNumLabelShow(this.value);
    this.hidePanel();
    this.owner.on('click', this.showPanel, this);
    for (const key of this.btnsBox?.children ?? []) key.on('click', this.press, this);
  }

  override onDisable(): void {
    this.hidePanel();
  }

  /** Shows a number that the page holds; what was typed stays. */
  setNumLabelShow(value: number): void {
    if (this.numLabel) this.numLabel.text = String(value);
  }

  showPanel(): void {
    if (!this.inputBox || this.inputBox.visible) return;
    this.inputBox.visible = true;
    this.stopWatching = tapBeside(this.owner, () => this.hidePanel());
  }

  /** The next digit begins a new number. */
  hidePanel(): void {
    this.stopWatching();
    this.typed = '';
    if (this.inputBox) this.inputBox.visible = false;
  }

  private press(event: PointerInfo): void {
    // the field below would open the keys again
    event.stop();
    const key = event.node.name;
    if (key === 'ok') {
      this.hidePanel();
      this.okCb?.(this.value);
    } else {
      this.enter(key === 'c' ? '0' : this.typed === '0' ? key : this.typed + key);
    }
  }

  private enter(text: string): void {
    const number = Number(text);
    if (number < this.maxNum) this.typed = text;
    this.value = Math.min(number, this.maxNum);
    this.setNumLabelShow(this.value);
    this.inputCb?.(this.value);
  }
}
