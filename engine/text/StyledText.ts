import { TextNode } from './TextNode';
import type { Align, TextStyle, VerticalAlign } from './TextStyle';

type Writable<T> = { -readonly [K in keyof T]: T[K] };

/** All that a label's look is made of. */
export interface Look extends Writable<TextStyle> {
  font: string;
  align: Align;
  valign: VerticalAlign;
  wordWrap: boolean;
  leading: number;
}

const plain: Look = {
  font: '',
  fontSize: 24,
  color: '',
  bold: false,
  italic: false,
  underline: false,
  stroke: 0,
  strokeColor: '#000000',
  letterSpacing: 0,
  rise: 0,
  bitmap: null,
  align: 'left',
  valign: 'top',
  wordWrap: false,
  leading: 0,
};

/** Text in one style, key by key. */
export abstract class StyledText extends TextNode {
  /** Shared until a key is written. */
  protected look = plain;

  /** Name of a loaded bitmap font; every other name is the shipped sans. */
  get font(): string {
    return this.look.font;
  }
  set font(value: string) {
    this.restyle('font', value);
  }
  get fontSize(): number {
    return this.look.fontSize;
  }
  set fontSize(value: number) {
    this.restyle('fontSize', value);
  }
  /** "#rgb", "#rrggbb" or a plain name; "" is white, or the own colours of a bitmap font. */
  get color(): string {
    return this.look.color;
  }
  set color(value: string) {
    this.restyle('color', value);
  }
  get bold(): boolean {
    return this.look.bold;
  }
  set bold(value: boolean) {
    this.restyle('bold', value);
  }
  get underline(): boolean {
    return this.look.underline;
  }
  set underline(value: boolean) {
    this.restyle('underline', value);
  }
  /** Width of the outline; half of it lies outside of the letters. */
  get stroke(): number {
    return this.look.stroke;
  }
  set stroke(value: number) {
    this.restyle('stroke', value);
  }
  get strokeColor(): string {
    return this.look.strokeColor;
  }
  set strokeColor(value: string) {
    this.restyle('strokeColor', value);
  }
  /** Place of each line in the box. */
  get align(): Align {
    return this.look.align;
  }
  set align(value: Align) {
    this.restyle('align', value);
  }
  /** Place of all lines in the box. */
  get valign(): VerticalAlign {
    return this.look.valign;
  }
  set valign(value: VerticalAlign) {
    this.restyle('valign', value);
  }
  /** Breaks lines at the set width. */
  get wordWrap(): boolean {
    return this.look.wordWrap;
  }
  set wordWrap(value: boolean) {
    this.restyle('wordWrap', value);
  }
  /** Room between two lines. */
  get leading(): number {
    return this.look.leading;
  }
  set leading(value: number) {
    this.restyle('leading', value);
  }
  get letterSpacing(): number {
    return this.look.letterSpacing;
  }
  set letterSpacing(value: number) {
    this.restyle('letterSpacing', value);
  }

  private restyle<K extends keyof Look>(key: K, value: Look[K]): void {
    if (value === this.look[key]) return;
    if (this.look === plain) this.look = { ...plain };
    this.look[key] = value;
    this.textChanged();
  }
}
