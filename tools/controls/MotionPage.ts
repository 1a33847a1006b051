import {
  backOut,
  bounceOut,
  cubicOut,
  elasticOut,
  gameClock,
  linear,
  type Node,
  sineInOut,
  tween,
} from '#engine';
import { MotionLayout } from '#layouts/Dev/Motion';
import { UE } from '#src/Const/UE';
import { startModules } from '../startModules';
import { ItemWindow } from './ItemWindow';
import { frames, icon } from './samples';

const eases = { linear, sineInOut, cubicOut, backOut, elasticOut, bounceOut };
const icons = ['sword', 'gun', 'potion', 'gene', 'armor', 'boots', 'ring', 'chest'];
const rarities = [6, 1, 2, 1, 5, 1, 3];
/** Lights by rarity; common things have none. */
const lights: Readonly<Record<number, number>> = {
  2: UE.GENE_RARE_2,
  3: UE.GENE_RARE_3,
  5: UE.GENE_RARE_5,
  6: UE.GENE_RARE_4,
};
const rarityOf = (index: number): number => rarities[index % rarities.length] ?? 1;

/** Bars, sliders, tweens, and a list of a thousand rows, in which rare things glow. */
export class MotionPage extends MotionLayout {
  private readonly window = new ItemWindow();
  private runs = 0;
  private canLight = false;

  constructor() {
    super();
    this.slider_count.on('change', this.showCount, this);
    this.slider_speed.on('change', this.showSpeed, this);
    this.btn_run.on('click', this.run, this);
    this.btn_pause.on('click', this.pause, this);
    this.list_row.fill(
      Array.from({ length: 1000 }, (_, i) => ({
        skin: icon(icons[i % icons.length] ?? ''),
        name: `补给箱 ${i + 1}`,
        value: `× ${((i * 37) % 90) + 1}`,
      })),
    );
    this.list_row.selectHandler = (index) => {
      this.txt_row.text = `第 ${index + 1} 行`;
      this.list_row.refresh();
      this.window.show({ frame: frames[rarityOf(index)], skin: icon(icons[index % icons.length] ?? '') });
    };
    this.list_row.renderHandler = (cell, index) => {
      const mark = cell.getChildByName('selectImg');
      if (mark) mark.visible = index === this.list_row.selectedIndex;
      this.light(cell, lights[rarityOf(index)] ?? 0);
    };
  }

  protected override enteredStage(): void {
    super.enteredStage();
    if (!this.canLight) void this.lightUp();
  }

  private async lightUp(): Promise<void> {
    await startModules();
    if (this.canLight) return;
    this.canLight = true;
    this.list_row.refresh();
  }

  /** Shows an effect behind the picture of a row, and none when the id is 0. */
  private light(cell: Node, id: number): void {
    const place = cell.getChildByName('light');
    if (!this.canLight || !place || (place.children[0]?._ueid ?? 0) === id) return;
    m.ueMgr.hide(UE.GENE_RARE_1, place);
    if (id) m.ueMgr.show(id, place, { x: 24, y: 24 }, null, { scale: [0.8] });
  }

  private showCount(): void {
    this.txt_count.text = `${this.slider_count.value}`;
    this.bar_exp.value = this.slider_count.value / this.slider_count.max;
  }

  private showSpeed(): void {
    gameClock.scale = this.slider_speed.value;
    this.txt_speed.text = this.slider_speed.value.toFixed(1);
  }

  /** Sends the three figures to the other end, each time with another easing. */
  private run(): void {
    const [name, ease] = Object.entries(eases)[this.runs % 6] ?? ['linear', linear];
    const there = this.runs % 2 === 0;
    this.runs++;
    this.txt_ease.text = name;
    gameClock.loop(50, this, this.roll);
    gameClock.once(1100, this, this.stopRolling);
    [this.runner0, this.runner1, this.runner2].forEach((runner, i) => {
      const x = there ? this.track.width - 64 - i * 90 : i * 90;
      tween.to(runner, { x }, 900, { ease, delay: i * 120 });
    });
  }

  /** The digits spin while the figures run, then show how often they ran. */
  private roll(): void {
    this.clip_tens.index = (this.clip_tens.index + 1) % 10;
    this.clip_ones.index = (this.clip_ones.index + 3) % 10;
  }

  private stopRolling(): void {
    gameClock.clear(this, this.roll);
    this.clip_tens.index = Math.floor(this.runs / 10) % 10;
    this.clip_ones.index = this.runs % 10;
  }

  private pause(): void {
    if (gameClock.paused) gameClock.resume();
    else gameClock.pause();
    this.btn_pause.label = gameClock.paused ? '继 续' : '暂 停';
  }
}
