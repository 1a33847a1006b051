import { WaitChangeUIView } from '../preloading/WaitChangeUIView';

/** The overlay that keeps touches away while the scene changes. */
export class ChangeWait {
  /** Whether the loading view of the start-up covers the screen. */
  get isPreloading(): boolean {
    return m.preLoad.isShowLoading();
  }

  /** Stays until `hideChangeWait`. */
  async showChangeWait(): Promise<void> {
    if (!this.isPreloading) await m.uiMgr.showUI(WaitChangeUIView);
  }

  updateWaitViewContent(content: string, alpha?: number): void {
    m.uiMgr.updateUI(WaitChangeUIView, { content, alpha });
  }

  hideChangeWait(): void {
    m.uiMgr.closeUI(WaitChangeUIView);
  }
}
