import { WindowLayout } from '#layouts/Dev/Window';
import { openWindow } from './openWindow';

/** Leads into pages that stand in the frame of the game. */
export class WindowPage extends WindowLayout {
  constructor() {
    super();
    this.btn_open.on('click', openWindow, this);
  }
}
