import type { Image } from '#engine';
import { ClosableWindow } from './pages/ClosableWindow';

/** A window that tells of something obtained; its title is a picture. */
export class GetEquipPopWinComp extends ClosableWindow {
  title: Image | null = null;

  updateTitle(path: string): void {
    if (this.title) this.title.skin = path;
  }
}
