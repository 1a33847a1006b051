import { cubicOut, Image, Label, realClock, set, stage, tween, VBox } from '#engine';

/** In real time, as all tips. */
const clock = realClock;

/** One attribute and what it has gained. */
class PrpertyItem extends Image {
  private readonly label = this.addChild(new Label());

  constructor() {
    super();
    this.skin = 'uiRes/common2/lab_addition_01.png';
    const look = { fontSize: 20, color: '#e7c69b', stroke: 4, strokeColor: '#532a13' };
    set(this.label, { font: 'Microsoft YaHei', x: 70, centerY: 1, ...look });
  }

  setStr(text: string): void {
    this.label.text = text;
  }
}

/** Rows that rise together and leave one after the other. */
export class PropertyList extends VBox {
  constructor(texts: readonly string[]) {
    super();
    this.gap = 10;
    for (const text of texts) this.addChild(new PrpertyItem()).setStr(text);
    this.x = stage.width / 2 - 335;
    this.y = 1000;
  }

  /** The list destroys itself at the end. */
  play(): void {
    const riseTime = 500;
    tween.to<VBox>(this, { y: 750 }, riseTime, { clock, ease: cubicOut });
    this.children.forEach((row, i) => {
      const delay = riseTime + 750 + 50 * i;
      const onEnd = row === this.children.at(-1) ? () => this.destroy() : undefined;
      tween.to(row, { x: row.x + 100, alpha: 0 }, 300, { clock, ease: cubicOut, delay, onEnd });
    });
  }
}
