import { Container, Ticker, type WebGLRenderer } from 'pixi.js';
import type { Point, Rect } from '../nodes/coordinates';
import { Node } from '../nodes/Node';
import { settle } from '../nodes/settling';
import { focusedField } from '../pointer/focus';
import { hitNode } from '../pointer/hit';
import { Keyboard } from '../pointer/Keyboard';
import { type PointerPlace, pathOf } from '../pointer/PointerInfo';
import { Pointers } from '../pointer/Pointers';
import { runDrawingsBeforeStage } from '../render/beforeStage';
import { createRenderer } from '../render/renderer';
import { realClock } from '../time/clocks';
import { designHeight, designWidth, fitStage, type ScaleMode } from './fit';
import { longestStep, runFrame } from './frame';
import { Loop } from './Loop';
import { Stats } from './Stats';
import { watchMemory } from './watchMemory';

/** More pixels than this for one of the page cost time and show nothing. */
const maxPixelRatio = 2;
const touchDevice = matchMedia('(pointer: coarse)');
/** The on-screen keyboard has gone this long (ms) after the focus. */
const keyboardClosing = 400;

/** Root of everything drawn. Layers, tips and effects are its children. */
export class Stage extends Node {
  /** Last pointer position, readable outside an event. */
  readonly pointer: Point = { x: 0, y: 0 };
  /** The stage in canvas pixels. */
  readonly canvasRect: Rect = { x: 0, y: 0, width: designWidth, height: designHeight };
  /** Canvas pixels that one stage unit takes; texts are rasterised by it. */
  pixelScale = 1;
  /** Page around the canvas; holds what only the page can show, such as a text field. */
  readonly host = document.createElement('div');

  /** Where the canvas stood at the last fit. */
  private fitted = '';
  private readonly root = new Container();
  private readonly canvas = document.createElement('canvas');
  private renderer: WebGLRenderer | null = null;
  private pointers: Pointers | null = null;
  private keys: Keyboard | null = null;
  private mode: ScaleMode = 'showall';
  private rate: 'slow' | 'fast' = 'slow';
  private stats: Stats | null = null;
  /** Asks for the frames; tests stop it and run their own. */
  readonly loop = new Loop((ms) => this.runFrame(ms, Math.min(ms, longestStep)));

  constructor() {
    super();
    this.onStage = true;
    this.width = designWidth;
    this.height = designHeight;
    this.root.addChild(this.display);
  }

  /** Puts the canvas into the page and begins to run; called once. */
  async start(parent: HTMLElement = document.body): Promise<void> {
    // the picture rises and comes down with the on-screen keyboard
    this.host.style.cssText = 'position:absolute;overflow:hidden;background:#000;transition:translate 0.2s';
    this.canvas.style.cssText = 'display:block;width:100%;height:100%;touch-action:none;outline:none';
    this.host.append(this.canvas);
    parent.append(this.host);
    this.renderer = await createRenderer(this.canvas);
    this.fitWindow();
    this.pointers = new Pointers(this, this.canvas, (event) => this.toPlace(event));
    this.keys = new Keyboard(this);
    window.addEventListener('resize', () => this.windowResized());
    document.addEventListener('visibilitychange', () => this.visibilityChanged());
    watchMemory(this.canvas, () => this.emit('lost'));
    this.loop.start();
  }

  get scaleMode(): ScaleMode {
    return this.mode;
  }
  set scaleMode(mode: ScaleMode) {
    this.mode = mode;
    this.fitWindow();
  }

  /** "slow" draws at most 30 frames a second, "fast" 60; lists that move get 60 in any case. */
  get frameRate(): 'slow' | 'fast' {
    return this.rate;
  }
  set frameRate(rate: 'slow' | 'fast') {
    this.rate = rate;
    this.loop.limit = rate === 'fast' ? 60 : 30;
  }

  /** False while the page is hidden. */
  get shown(): boolean {
    return !document.hidden;
  }
  override get seen(): boolean {
    return this.shown;
  }

  /** True while a text field has the focus. */
  get typing(): boolean {
    return focusedField() !== null;
  }

  /** What is held on the keyboard; null before the start. */
  get keyboard(): Keyboard | null {
    return this.keys;
  }

  /** Fits the canvas to the window now. */
  fitWindow(): void {
    const page = { width: window.innerWidth, height: window.innerHeight };
    // a page that opens in the background has no size yet
    if (page.width === 0 || page.height === 0) return;
    const fit = fitStage(this.mode, page);
    const width = fit.width * fit.scale;
    const height = fit.height * fit.scale;
    const left = (page.width - width) / 2;
    const top = (page.height - height) / 2;
    const ratio = Math.min(window.devicePixelRatio, maxPixelRatio);
    const place = [left, top, width, height, ratio].join();
    if (place === this.fitted) return;
    this.fitted = place;
    for (const [key, value] of Object.entries({ left, top, width, height })) {
      this.host.style.setProperty(key, `${value}px`);
    }
    this.canvasRect.width = Math.round(width * ratio);
    this.canvasRect.height = Math.round(height * ratio);
    this.renderer?.resize(this.canvasRect.width, this.canvasRect.height);
    // which has left the canvas black
    this.loop.renew();
    this.height = fit.height;
    if (this.pixelScale !== fit.scale * ratio) {
      this.pixelScale = fit.scale * ratio;
      this.root.scale.set(this.pixelScale);
      tellPixelScale(this);
    }
    settle();
    this.emit('resize');
  }

  /** Whether a finger that has pressed a node would still press it at this place. */
  reaches(node: Node, x: number, y: number): boolean {
    const path = pathOf(node);
    return !node.silent && pathOf(hitNode(this, x, y, path)).includes(node);
  }

  showStats(on: boolean): void {
    this.stats?.remove();
    this.stats = on ? new Stats() : null;
  }

  /** A text field got or lost the keyboard. */
  typingChanged(): void {
    this.emit('typing', this.typing);
    if (this.typing) return;
    realClock.everyFrame(this, this.comeDown);
    realClock.once(keyboardClosing, this, this.keyboardGone);
  }

  /** A change of size is told once, by `fitWindow`. */
  override settled(): void {}

  runFrame(ms: number, gameMs?: number): void {
    const start = this.stats ? performance.now() : 0;
    runFrame(ms, this.shown ? this.draw : null, gameMs);
    this.stats?.count(performance.now() - start);
  }

  private readonly draw = (): void => {
    runDrawingsBeforeStage();
    this.renderer?.render({ container: this.root });
    Ticker.system.update();
    this.emit('afterDraw');
  };

  private toPlace(event: PointerEvent | WheelEvent): PointerPlace {
    const { left, top, width } = this.canvas.getBoundingClientRect();
    const scale = designWidth / width;
    this.pointer.x = (event.clientX - left) * scale;
    this.pointer.y = (event.clientY - top) * scale;
    const pointerId = event instanceof PointerEvent ? event.pointerId : 0;
    return { stageX: this.pointer.x, stageY: this.pointer.y, pointerId, time: event.timeStamp };
  }

  /** The on-screen keyboard of a touch device resizes the window too: that is made good after typing. */
  private windowResized(): void {
    if (!this.typing || !touchDevice.matches) this.fitWindow();
  }

  /** Never under the finger whose press took the focus. */
  private comeDown(): void {
    if (this.pointers?.isPressed) return;
    realClock.clear(this, this.comeDown);
    if (!this.typing) this.host.style.translate = '';
  }

  private keyboardGone(): void {
    if (!this.typing) this.fitWindow();
  }

  private visibilityChanged(): void {
    if (!this.shown) this.keys?.clearHeld();
    this.loop.follow();
    this.emit('visibility', this.shown);
  }
}

function tellPixelScale(node: Node): void {
  node.pixelScaleChanged();
  for (const child of node.drawn) tellPixelScale(child);
}

export const stage = new Stage();
