import { Image, Label, set } from '#engine';
import type { IT_worldmap } from '#tables';

const picture = (name: string): string => `uiRes/battle/${name}.png`;

/** Name of a region on the map of the world, with a lock until the player comes there. */
export class ChapterBox {
  readonly image: Image;
  private readonly lock = set(new Image(), { skin: picture('img_word_lock_01'), x: 2, y: 2 });

  constructor(readonly row: IT_worldmap) {
    const [x, y] = row.pos;
    this.image = set(new Image(), { skin: picture('lab_word_01'), x, y });
    this.image.addChild(this.lock);
    this.image.addChild(
      set(new Label(), { text: row.name, fontSize: 26, color: '#FFFFFF', x: 70, centerY: 0 }),
    );
  }

  unlock(): void {
    this.lock.visible = false;
  }

  showPassed(): void {
    set(this.lock, { skin: picture('img_word_pass'), x: -6, y: -6, visible: true });
  }
}
