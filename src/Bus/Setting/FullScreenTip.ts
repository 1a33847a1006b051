import { stage } from '#engine';

/** Least height in CSS pixels that the tip needs. */
const room = 40;

const styles = {
  tip:
    'position:fixed;left:0;right:0;align-items:center;justify-content:center;gap:12px;' +
    'font:15px Vorlane,sans-serif;color:#b6c4d2;background:#0d131b',
  on:
    'min-width:0;margin:0;padding:7px 16px;border:0;color:#3a1d02;' +
    'background:linear-gradient(#ffc86b,#e07f16);font:inherit;font-weight:700',
  off: 'min-width:0;margin:0;padding:7px 12px;border:0;color:inherit;background:none;font:inherit',
};

/** Tells of the choice that lets the picture fill a long screen, in the bar below it that stays empty until then. */
export class FullScreenTip {
  private readonly element = document.createElement('div');

  constructor(turnOn: () => void) {
    this.element.style.cssText = styles.tip;
    this.element.append(
      '画面可以铺满屏幕',
      this.button('全屏适配', styles.on, turnOn),
      this.button('知道了', styles.off),
    );
    document.body.append(this.element);
    stage.on('resize', this.place, this);
    this.place();
  }

  /** Whether the screen is so long that the tip has a place. */
  static get hasRoom(): boolean {
    return barBelow() >= room;
  }

  private place(): void {
    const { style } = this.element;
    style.display = FullScreenTip.hasRoom ? 'flex' : 'none';
    style.top = `${innerHeight - barBelow()}px`;
    style.height = `${barBelow()}px`;
  }

  private button(text: string, style: string, task = (): void => {}): HTMLButtonElement {
    const button = document.createElement('button');
    button.style.cssText = style;
    button.textContent = text;
    button.addEventListener('click', () => {
      this.close();
      task();
    });
    return button;
  }

  private close(): void {
    stage.off('resize', this.place, this);
    this.element.remove();
  }
}

const barBelow = (): number => Math.max(0, innerHeight - stage.host.getBoundingClientRect().bottom);
