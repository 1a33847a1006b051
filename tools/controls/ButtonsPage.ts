import { ButtonsLayout } from '#layouts/Dev/Buttons';
import { frames, icon } from './samples';

/** Buttons, checks and tabs; says what reached its handlers. */
export class ButtonsPage extends ButtonsLayout {
  private clicks = 0;

  constructor() {
    super();
    for (const button of [
      this.btn_main,
      this.btn_plain,
      this.btn_disabled,
      this.btn_grey,
      this.btn_selected,
    ]) {
      button.on('click', this.count, this, [button.label]);
    }
    for (const check of [this.check_power, this.check_auto, this.switch_sound, this.switch_fast]) {
      check.on('change', this.showChoice, this);
    }
    this.tab_page.on('change', this.showChoice, this);
    this.list_rarity.fill(
      frames.map((frame, rarity) => ({
        frame,
        skin: icon('sword'),
        num: `${rarity}`,
      })),
    );
    this.showChoice();
  }

  private count(label: string): void {
    this.clicks++;
    this.txt_count.text = `${label} · 共 ${this.clicks} 次`;
  }

  private showChoice(): void {
    const ticks = [this.check_power, this.check_auto, this.switch_sound, this.switch_fast];
    const chosen = ticks.filter((check) => check.selected).length;
    this.txt_choice.text = `已选 ${chosen} 项 · 第 ${this.tab_page.selectedIndex + 1} 页`;
  }
}
