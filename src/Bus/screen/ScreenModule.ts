import { stage } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { isAppleTouchDevice, isDesktop } from '#src/Torv/TorvCore/utils/device';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';
import { EEnv } from '../../../boot/EnvDescriptor';

/** An Apple device has settled its window after this many ms. */
const settleTime = 50;

/** Fits the stage to the screen, and lets go of the game server while the app is in the background. */
export class ScreenModule extends Module {
  static readonly _name = 'screen';

  override afterStart(): void {
    this.autoScreen();
    this.onVisibility();
    this.inputting();
  }

  /** The whole design area stays visible, in the middle of the screen. */
  autoScreen(): void {
    stage.scaleMode = 'showall';
    stage.on('resize', () => m.gEventMgr.event(TorvEventType.RESIZE_STAGE), this);
  }

  onVisibility(): void {
    stage.on('visibility', this.#onVisibility, this);
  }

  /** Closing the on-screen keyboard leaves Apple devices with a wrong stage size. */
  inputting(): void {
    if (!isAppleTouchDevice()) return;
    addEventListener('resize', () => {
      if (!stage.typing) setTimeout(() => stage.fitWindow(), settleTime);
    });
  }

  #onVisibility(): void {
    const isApp = !isDesktop() || m.env.isEnv(EEnv.native);
    if (!stage.shown && isApp) m.netMgr.getNet()?.disconnect();
    stage.keyboard?.clearHeld();
  }
}

declare global {
  interface Registry {
    screen: ScreenModule;
  }
}
