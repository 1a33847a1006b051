import { loader, realClock } from '#engine';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { isReplaced } from '../preloading/versions';
import { WaitSignView } from './WaitSignView';

/** The sign's ring stays loaded: it shows when other files keep the line busy. */
const ring = 'AnimRes/uiAnimRes/ue/loading.atlas';
/** ms without a word: most views are there by then. */
const patience = 500;

/** Tells the player what becomes of views whose files are late, or don't come. */
export class LateViews {
  /** Whether he has been told to load the newer release. */
  private isTold = false;
  private asking: Promise<boolean> | undefined;

  start(): void {
    const { awaited } = m.uiMgr;
    awaited.changed.add(this.wait, this);
    awaited.failed.add(this.explain, this);
    loader.on('error', this.onLost, this);
    m.resMgr.retainRes(ring);
    void loader.load([ring]);
  }

  private wait(isWaiting: boolean): void {
    if (isWaiting) realClock.once(patience, this, this.showSign);
    else {
      realClock.clear(this, this.showSign);
      m.uiMgr.closeUI(WaitSignView);
    }
  }

  private showSign(): void {
    void m.uiMgr.showUI(WaitSignView);
  }

  private async explain(): Promise<void> {
    if (await this.ask()) this.offerNewer();
    else refuse('加载失败，请检查网络后重试');
  }

  /** Also what isn't a view shows that the release has gone: figures, maps, sounds. */
  private async onLost(): Promise<void> {
    if (!this.isTold && (await this.ask()) && !this.isTold) this.offerNewer();
  }

  /** Once for all files that are lost at the same time. */
  private ask(): Promise<boolean> {
    this.asking ??= isReplaced().finally(() => {
      this.asking = undefined;
    });
    return this.asking;
  }

  private offerNewer(): void {
    this.isTold = true;
    const sureBtn = { btnName: '重新加载', cb: () => location.reload() };
    void m.common_tips.showTipsDialog({ content: '游戏已更新，请重新加载后继续', sureBtn, cancelBtn: {} });
  }
}
