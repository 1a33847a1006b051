import type { Label } from '#engine';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { ClosableWindow } from './pages/ClosableWindow';

/** The usual window: "contentBg" in it comes up at every show. */
export class PopUpWindowComp extends ClosableWindow {
  isScaleTween = true;
  title: Label | null = null;

  override onEnable(): void {
    super.onEnable();
    const panel = this.owner.getChildByName('contentBg');
    if (panel && this.isScaleTween) popIn(panel);
  }

  updateTitle(text: string): void {
    if (this.title) this.title.text = text;
  }
}
