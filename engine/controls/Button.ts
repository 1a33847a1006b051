import { partOf } from '../assets/strips';
import type { Texture2D } from '../assets/Texture2D';
import { set } from '../nodes/set';
import type { PointerInfo } from '../pointer/PointerInfo';
import { toBgr } from '../render/color';
import { Label, type LabelStyle } from '../text/Label';
import { Image } from './Image';

/** A picture with a label that gives way under the finger. */
export class Button extends Image {
  private readonly text = new Label();
  private pictureStates: 1 | 2 | 3 = 1;
  private isSelected = false;
  private isDisabled = false;
  private isPressed = false;

  constructor() {
    super();
    const { text } = this;
    set(text, { left: 0, right: 0, top: 0, bottom: 0, align: 'center', valign: 'middle' });
    text.touchable = false;
    this.addChild(text);
  }

  get label(): string {
    return this.text.text;
  }
  set label(value: string) {
    this.text.text = value;
  }

  /** Style of the label; the same keys as on a label. */
  get labelStyle(): LabelStyle {
    return this.text;
  }

  /** Pictures in the skin file, top to bottom: normal, pressed, selected. */
  get states(): 1 | 2 | 3 {
    return this.pictureStates;
  }
  set states(value: 1 | 2 | 3) {
    this.pictureStates = value;
    this.pictureChanged();
  }

  get selected(): boolean {
    return this.isSelected;
  }
  set selected(value: boolean) {
    if (value === this.isSelected) return;
    this.isSelected = value;
    this.pictureChanged();
  }

  /** Grey and without its own pointer events; it still covers what lies under it. */
  get disabled(): boolean {
    return this.isDisabled;
  }
  set disabled(value: boolean) {
    if (value === this.isDisabled) return;
    this.isDisabled = value;
    this.press(false);
    this.shade();
    this.greyChanged();
  }

  override get reacts(): boolean {
    return true;
  }

  override get silent(): boolean {
    return this.isDisabled;
  }

  override react({ kind }: PointerInfo): void {
    if (kind === 'down') this.press(!this.isDisabled);
    else if (kind === 'up' || kind === 'out') this.press(false);
  }

  override valueKey(): string {
    return 'label';
  }

  protected override get drawnGrey(): boolean {
    return super.drawnGrey || this.isDisabled;
  }

  protected override get picture(): Texture2D | null {
    const whole = super.picture;
    const states = this.pictureStates;
    if (!whole || states === 1) return whole;
    const selected = this.isSelected && states === 3;
    return partOf(whole, 'down', states, selected ? 2 : this.isPressed || this.isSelected ? 1 : 0);
  }

  private press(value: boolean): void {
    if (value === this.isPressed) return;
    this.isPressed = value;
    this.shade();
    this.redraw();
  }

  /**
   * Darker while it is pressed, if its picture has no state for that, and while it is disabled: bright greys would
   * outshine the buttons that work.
   */
  private shade(): void {
    const isDark = this.isDisabled || (this.isPressed && this.pictureStates === 1);
    this.display.color = toBgr(isDark ? '#a0a0a0' : '#ffffff');
  }
}
