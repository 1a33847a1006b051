import { type Node, set, tween } from '#engine';
import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { UE } from '#src/Const/UE';
import { showTipsBoxDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** What rises over the main screen and fades: a done task, a better income. */
export class Rising {
  constructor(private readonly ui: MainViewLayout) {}

  /** What a minute of the idle fight brings, before and after a new stage. */
  upDateIncome(pre1: number, now1: number, pre2: number, now2: number): void {
    const { exp_income_pre, exp_income_now, gold_income_pre, gold_income_now } = this.ui;
    exp_income_pre.text = `${pre1}/分`;
    exp_income_now.text = `${now1}/分`;
    gold_income_pre.text = `${pre2}/分`;
    gold_income_now.text = `${now2}/分`;
  }

  showHandIncome(): void {
    const { hand_income, exp_tips } = this.ui;
    const flash = (): void => void m.ueMgr.show(UE.UE_INCOME_FLASH, exp_tips, { x: 200, y: 37 });
    m.ueMgr.show(UE.UE_INCOME_UP, hand_income, { x: 100, y: 0 }, flash);
    rise(hand_income, 1000, 700);
  }

  showFinish(): void {
    rise(this.ui.finishBox);
  }
}

/** Raises a box and lets it fade; then it waits at its place for the next time. One that still rises begins anew. */
function rise(box: Node, fadeIn?: number, fadeOut?: number): void {
  const putBack = (): void => {
    set(box, { visible: false, centerY: box.centerY, top: box.top });
  };
  tween.stop(box);
  putBack();
  showTipsBoxDownToUp(box, putBack, fadeIn, fadeOut);
}
