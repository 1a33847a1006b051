import type { Node } from '../nodes/Node';
import { type Focusable, focusedField, setFocusedField } from '../pointer/focus';
import type { PointerInfo } from '../pointer/PointerInfo';
import { stage } from '../stage/Stage';
import type { Flow } from '../text/flow';
import { Label } from '../text/Label';
import { shareBefore } from '../text/TextStyle';
import { realClock } from '../time/clocks';
import { fieldBox } from './fieldBox';
import { type Keys, PageField } from './PageField';

const promptColor = '#8fa3b5';

/** A label that can be typed into. */
export class TextInput extends Label implements Focusable {
  /** In UTF-16 units; 0 is no limit. */
  maxLength = 0;
  /** What the on-screen keyboard offers. A number is chosen as a whole, so that typing replaces it. */
  keyboard: Keys = 'text';
  private field: PageField | null = null;
  private promptText = '';
  private hidden = false;
  private manyLines = false;
  private open = true;

  constructor() {
    super();
    this.overflow = 'clip';
  }

  /** Writing it sends no event. */
  override get text(): string {
    return super.text;
  }
  override set text(value: string | number | null | undefined) {
    super.text = value;
    if (this.field && this.field.text !== super.text) this.field.text = super.text;
  }

  /** The text with what an input method is still at work on. */
  get typed(): string {
    return this.field?.text ?? this.text;
  }

  /** Shown while there is no text. */
  get prompt(): string {
    return this.promptText;
  }
  set prompt(value: string) {
    this.promptText = value ?? '';
    this.textChanged();
  }

  /** Shows a dot for each character. */
  get password(): boolean {
    return this.hidden;
  }
  set password(value: boolean) {
    this.hidden = value;
    this.textChanged();
  }

  /** Text may have many lines, and is broken at the set width. */
  get multiline(): boolean {
    return this.manyLines;
  }
  set multiline(value: boolean) {
    this.manyLines = value;
    this.textChanged();
  }

  get editable(): boolean {
    return this.open;
  }
  set editable(value: boolean) {
    this.open = value;
    if (!value) this.blur();
  }

  /** Gives it the keyboard; browsers allow that only while they deliver a pointer or key event. */
  focus(): void {
    if (this.field || !this.open || !this.onStage || !isVisible(this)) return;
    focusedField()?.blur();
    const field = new PageField(this.manyLines ? 'multiline' : this.hidden ? 'password' : 'text', {
      edited: (composing) => this.edited(composing),
      keyDown: (key) => {
        if (key !== 'Enter' || this.manyLines) return;
        if (this.has('enter')) this.emit('enter');
        else this.blur();
      },
      tab: (way) => this.neighbour(way)?.focus(),
      keyUp: (key) => this.emit('keyUp', key),
      left: () => this.blur(),
    });
    field.maxLength = this.maxLength;
    field.keyboard = this.keyboard;
    field.text = this.text;
    this.field = field;
    this.placeField();
    field.focus();
    this.focusChanged(this);
  }

  blur(): void {
    const { field } = this;
    if (!field || field.closed) return;
    field.close();
    this.report();
    this.field = null;
    this.focusChanged(null);
  }

  override get reacts(): boolean {
    return true;
  }

  override react(event: PointerInfo): void {
    super.react(event);
    if (event.kind === 'click') this.focus();
  }

  /** While the page's field shows the text, nothing is drawn here. */
  override paint(): void {
    if (this.field?.text) this.display.setQuad(null, 0, 0, 0, 0);
    else super.paint();
  }

  protected override get wrapWidth(): number | null {
    return this.manyLines ? this.setWidth : super.wrapWidth;
  }

  protected override makeLines(wrapWidth: number | null): Flow {
    const text = this.typed;
    if (text === '') return this.linesOf(this.promptText, promptColor, wrapWidth);
    return this.linesOf(this.hidden ? '•'.repeat(text.length) : text, this.color, wrapWidth);
  }

  protected override leftStage(): void {
    super.leftStage();
    this.blur();
  }

  private focusChanged(focused: this | null): void {
    setFocusedField(focused);
    if (focused) realClock.everyFrame(this, this.placeField);
    else realClock.clear(this, this.placeField);
    this.textChanged();
    this.emit(focused ? 'focus' : 'blur');
    stage.typingChanged();
  }

  /** The next field, or the one before, in the smallest part of the layout that has another one. */
  private neighbour(way: 'on' | 'back'): TextInput | undefined {
    for (let part = this.parent; part; part = part.isRoot() ? null : part.parent) {
      const fields = fieldsIn(part);
      if (fields.length > 1)
        return fields.at((fields.indexOf(this) + (way === 'on' ? 1 : -1)) % fields.length);
    }
    return undefined;
  }

  private edited(composing: boolean): void {
    this.textChanged();
    if (!composing) this.report();
  }

  /** Takes over what was typed. */
  private report(): void {
    const { field } = this;
    if (!field) return;
    const text = cut(field.text, this.maxLength);
    if (text !== field.text) field.text = text;
    if (text === this.text) return;
    super.text = text;
    this.emit('input');
  }

  /** Lays the page's field exactly over the text; an input out of sight gives the keyboard back. */
  private placeField(): void {
    if (!isVisible(this)) {
      this.blur();
      return;
    }
    const { look, width, height, manyLines } = this;
    const room = Math.max(0, height - Math.max(this.textHeight, look.fontSize));
    this.field?.place(this, fieldBox(look, width, height, room * shareBefore(look.valign), manyLines));
  }
}

function isVisible(input: Node): boolean {
  for (let node: Node | null = input; node; node = node.parent) if (!node.visible) return false;
  return true;
}

/** The fields that can be typed into. */
function fieldsIn(node: Node): TextInput[] {
  if (!node.visible) return [];
  if (node instanceof TextInput) return node.editable ? [node] : [];
  return node.children.flatMap(fieldsIn);
}

/** Never leaves half of a character that takes two units. */
function cut(text: string, maxLength: number): string {
  if (maxLength === 0 || text.length <= maxLength) return text;
  return text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');
}
