import type { Image } from '#engine';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';
import { ClosableWindow } from './pages/ClosableWindow';

/** A window that tells of something obtained; its title is a picture, and it closes when the finger is lifted. */
export class GetEquipPopWinComp extends ClosableWindow {
  title: Image | null = null;
  protected override readonly bind = EngineUtil.bindUpEventEx;

  updateTitle(path: string): void {
    if (this.title) this.title.skin = path;
  }
}
