import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { UE } from '#src/Const/UE';

/** The way to the next fight of the main line. */
export class ChallengeButton {
  constructor(
    private readonly ui: MainViewLayout,
    onClick: () => void,
  ) {
    ui.goChallenge.on('click', onClick, this);
  }

  /** Leads to the present stage, or after the last one of a chapter to the next chapter. */
  show(isChapterEnd: boolean): void {
    const { goChallenge_box, effect_next, goChallenge } = this.ui;
    goChallenge_box.visible = true;
    // the longer words have the same room
    const name = isChapterEnd ? { text: '前往下一章', fontSize: 20 } : { text: '攻占领地', fontSize: 24 };
    goChallenge.data = { name, isGotoMap: isChapterEnd };
    if (isChapterEnd) m.ueMgr.show(UE.UE_ANNIU_NEXT, effect_next, { x: 62.4, y: 62.4 });
    else m.ueMgr.hide(UE.UE_ANNIU_NEXT, effect_next);
  }

  hide(): void {
    this.ui.goChallenge_box.visible = false;
  }
}
