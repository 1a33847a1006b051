import type { Node } from '../nodes/Node';
import { stage } from '../stage/Stage';
import { nextFrame } from '../time/later';
import type { FieldBox } from './fieldBox';

/** What happens in the field. */
interface FieldEvents {
  /** `composing`: an input method is still at work on the text. */
  edited(composing: boolean): void;
  keyDown(key: string): void;
  /** Tab, or with Shift "back"; the browser would leave the stage. */
  tab(way: 'on' | 'back'): void;
  keyUp(key: string): void;
  /** The browser took the keyboard away. */
  left(): void;
}

/** Kinds of on-screen keyboards. */
export type Keys = 'text' | 'numeric' | 'tel' | 'email';

/** Between the field and the on-screen keyboard, in CSS pixels. */
const keyboardRoom = 12;

/** Code of a key that an input method has used up. Safari has ended the composition by then, and tells by this alone. */
const usedUp = 229;

const fieldStyle =
  'position:absolute;left:0;top:0;box-sizing:border-box;margin:0;border:0;outline:0;border-radius:0;' +
  'background:none;resize:none;scrollbar-width:none;overflow-wrap:anywhere;transform-origin:0 0;';

/**
 * The browser's own text field, over the text input that has the focus: input methods, paste and selection are its.
 * Each focus gets a new one, so that undoing never brings up what was typed elsewhere.
 */
export class PageField {
  private readonly element: HTMLInputElement | HTMLTextAreaElement;
  closed = false;

  constructor(kind: 'text' | 'password' | 'multiline', events: FieldEvents) {
    const element = document.createElement(kind === 'multiline' ? 'textarea' : 'input');
    if (element instanceof HTMLInputElement) element.type = kind;
    element.style.cssText = fieldStyle;
    element.spellcheck = false;
    element.autocomplete = 'off';
    element.autocapitalize = 'off';
    this.element = element;
    this.listen(element, events);
    stage.host.append(element);
  }

  get text(): string {
    return this.element.value;
  }
  /** Puts the cursor behind the new text. */
  set text(text: string) {
    this.element.value = text;
    this.element.setSelectionRange(text.length, text.length);
  }

  /** In UTF-16 units; 0 is no limit. */
  set maxLength(length: number) {
    if (length > 0) this.element.maxLength = length;
    else this.element.removeAttribute('maxlength');
  }

  set keyboard(keys: Keys) {
    this.element.inputMode = keys;
  }

  focus(): void {
    const { element } = this;
    element.focus({ preventScroll: true });
    if (element.inputMode === 'numeric') element.setSelectionRange(0, element.value.length);
  }

  /** Lies over a node and moves with it. */
  place(node: Node, { top, css }: FieldBox): void {
    const origin = node.toStage(0, top);
    const right = node.toStage(1, top);
    const below = node.toStage(0, top + 1);
    const sides = [right.x - origin.x, right.y - origin.y, below.x - origin.x, below.y - origin.y];
    const scale = stage.host.getBoundingClientRect().width / stage.width;
    const transform = `scale(${scale}) matrix(${[...sides, origin.x, origin.y].join()})`;
    Object.assign(this.element.style, css, { transform });
    this.keepInSight();
  }

  /** Gives the keyboard back. The field goes when the stage draws the text in its place. */
  close(): void {
    this.closed = true;
    this.element.blur();
    this.element.style.pointerEvents = 'none';
    nextFrame(this, this.remove);
  }

  /** Moves the whole picture up as far as the on-screen keyboard would cover the field. */
  private keepInSight(): void {
    const { host } = stage;
    const { offsetTop = 0, height = window.innerHeight } = window.visualViewport ?? {};
    const { top, bottom } = this.element.getBoundingClientRect();
    const raised = host.offsetTop - window.scrollY - host.getBoundingClientRect().top;
    const covered = bottom + raised + keyboardRoom - offsetTop - height;
    const way = Math.min(covered, top + raised - offsetTop);
    host.style.translate = way > 0 ? `0 ${-way}px` : '';
  }

  private listen(element: HTMLElement, events: FieldEvents): void {
    element.addEventListener('input', (event) => {
      events.edited(event instanceof InputEvent && event.isComposing);
    });
    element.addEventListener('compositionend', () => events.edited(false));
    element.addEventListener('keydown', (event) => {
      const { key, keyCode, isComposing, shiftKey } = event;
      if (!isComposing && keyCode !== usedUp) events.keyDown(key);
      if (key !== 'Tab') return;
      event.preventDefault();
      events.tab(shiftKey ? 'back' : 'on');
    });
    element.addEventListener('keyup', ({ key }) => events.keyUp(key));
    element.addEventListener('blur', () => {
      // a page that goes to the background keeps its active field
      if (!this.closed && document.activeElement !== element) events.left();
    });
  }

  private remove(): void {
    this.element.remove();
  }
}
