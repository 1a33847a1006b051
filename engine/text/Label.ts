import { ImageSource, Rectangle, Texture } from 'pixi.js';
import { fontFamily } from '../assets/fonts';
import { Node } from '../nodes/Node';
import type { Size } from '../nodes/Placed';
import { Picture } from '../render/Picture';

/** Look of a label; the same keys style the label inside other controls. */
export type LabelStyle = Pick<
  Label,
  | 'font'
  | 'fontSize'
  | 'color'
  | 'bold'
  | 'underline'
  | 'stroke'
  | 'strokeColor'
  | 'align'
  | 'valign'
  | 'wordWrap'
  | 'leading'
  | 'letterSpacing'
>;

/** Room around the text in its picture, for tails and outlines. */
const margin = 8;
const measuring = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;

/** Plain text in one style. */
export class Label extends Node {
  declare readonly display: Picture;
  private content = '';
  private lines: string[] = [];
  private readonly style = {
    font: '',
    fontSize: 24,
    color: '',
    bold: false,
    underline: false,
    stroke: 0,
    strokeColor: '#000000',
    align: 'left' as 'left' | 'center' | 'right',
    valign: 'top' as 'top' | 'middle' | 'bottom',
    wordWrap: false,
    leading: 0,
    letterSpacing: 0,
    overflow: 'visible' as 'visible' | 'clip' | 'scroll',
    scrollX: 0,
    scrollY: 0,
  };

  constructor() {
    super(new Picture());
  }

  get text(): string {
    return this.content;
  }
  set text(value: string | number | null | undefined) {
    const text = value === null || value === undefined ? '' : String(value);
    if (text === this.content) return;
    this.content = text;
    this.restyle();
  }

  get textWidth(): number {
    return Math.max(0, ...this.lines.map((line) => this.widthOf(line)));
  }
  get textHeight(): number {
    const { fontSize, leading } = this.style;
    return this.content ? this.lines.length * (fontSize + leading) - leading : 0;
  }

  override valueKey(): string {
    return 'text';
  }

  protected override measure(): Size {
    return { width: this.textWidth, height: this.textHeight };
  }

  protected override sizeChanged(): void {
    this.redraw();
  }

  private restyle(): void {
    this.lines = this.content.replaceAll('\\n', '\n').split('\n');
    this.contentChanged();
    this.redraw();
  }

  private fontText(): string {
    return `${this.style.bold ? '700' : '400'} ${this.style.fontSize}px ${fontFamily}, sans-serif`;
  }

  private widthOf(line: string): number {
    measuring.font = this.fontText();
    return measuring.measureText(line).width;
  }

  private redraw(): void {
    const { style, textWidth, textHeight, settledWidth, settledHeight } = this;
    const canvas = document.createElement('canvas');
    canvas.width = Math.ceil(textWidth + margin * 2) * 2;
    canvas.height = Math.ceil(textHeight + margin * 2) * 2;
    const context = canvas.getContext('2d');
    if (!context) return;
    context.scale(2, 2);
    context.font = this.fontText();
    context.fillStyle = style.color || 'white';
    context.strokeStyle = style.strokeColor;
    context.lineWidth = style.stroke;
    context.lineJoin = 'round';
    const share = { left: 0, center: 0.5, right: 1 }[style.align];
    this.lines.forEach((line, index) => {
      const x = margin + (textWidth - this.widthOf(line)) * share;
      const y = margin + index * (style.fontSize + style.leading) + style.fontSize * 0.88;
      if (style.stroke) context.strokeText(line, x, y);
      context.fillText(line, x, y);
    });
    const source = new ImageSource({ resource: canvas });
    const texture = new Texture({ source, frame: new Rectangle(0, 0, canvas.width, canvas.height) });
    const left = (settledWidth - textWidth) * share;
    const top = (settledHeight - textHeight) * { top: 0, middle: 0.5, bottom: 1 }[style.valign];
    this.display.setQuad(texture, left - margin, top - margin, canvas.width / 2, canvas.height / 2);
  }

  // one accessor for each key of the style
  get font(): string {
    return this.style.font;
  }
  set font(value: string) {
    this.style.font = value;
    this.restyle();
  }
  get fontSize(): number {
    return this.style.fontSize;
  }
  set fontSize(value: number) {
    this.style.fontSize = value;
    this.restyle();
  }
  get color(): string {
    return this.style.color;
  }
  set color(value: string) {
    this.style.color = value;
    this.restyle();
  }
  get bold(): boolean {
    return this.style.bold;
  }
  set bold(value: boolean) {
    this.style.bold = value;
    this.restyle();
  }
  get underline(): boolean {
    return this.style.underline;
  }
  set underline(value: boolean) {
    this.style.underline = value;
    this.restyle();
  }
  get stroke(): number {
    return this.style.stroke;
  }
  set stroke(value: number) {
    this.style.stroke = value;
    this.restyle();
  }
  get strokeColor(): string {
    return this.style.strokeColor;
  }
  set strokeColor(value: string) {
    this.style.strokeColor = value;
    this.restyle();
  }
  get align(): 'left' | 'center' | 'right' {
    return this.style.align;
  }
  set align(value: 'left' | 'center' | 'right') {
    this.style.align = value;
    this.restyle();
  }
  get valign(): 'top' | 'middle' | 'bottom' {
    return this.style.valign;
  }
  set valign(value: 'top' | 'middle' | 'bottom') {
    this.style.valign = value;
    this.restyle();
  }
  get wordWrap(): boolean {
    return this.style.wordWrap;
  }
  set wordWrap(value: boolean) {
    this.style.wordWrap = value;
    this.restyle();
  }
  get leading(): number {
    return this.style.leading;
  }
  set leading(value: number) {
    this.style.leading = value;
    this.restyle();
  }
  get letterSpacing(): number {
    return this.style.letterSpacing;
  }
  set letterSpacing(value: number) {
    this.style.letterSpacing = value;
    this.restyle();
  }
  get overflow(): 'visible' | 'clip' | 'scroll' {
    return this.style.overflow;
  }
  set overflow(value: 'visible' | 'clip' | 'scroll') {
    this.style.overflow = value;
    this.restyle();
  }
  get scrollX(): number {
    return this.style.scrollX;
  }
  set scrollX(value: number) {
    this.style.scrollX = value;
    this.restyle();
  }
  get scrollY(): number {
    return this.style.scrollY;
  }
  set scrollY(value: number) {
    this.style.scrollY = value;
    this.restyle();
  }
}
