import type { LayoutNode } from '#engine';
import { skillBands } from '../../../art/battle';
import { box, fill, image, middle, view } from '../../kit';

/** Head and body of a full-body picture, down to the band with the name, which covers where it ends. */
const portrait = (ref: string, picture: string): LayoutNode =>
  box(ref, { top: 330, width: 420, height: 364, clip: { x: 0, y: 0, width: 420, height: 364 } }, [
    image(picture, '', { x: -70, y: -30, width: 560, height: 800 }),
  ]);

const name = (
  ref: string,
  word: string,
  band: keyof typeof skillBands,
  left: number,
  right: number,
): LayoutNode =>
  box(ref, { top: 590, width: 420, height: 120 }, [
    image('', skillBands[band], { left, right, top: 0, height: 120 }),
    image(word, '', middle),
  ]);

/** Who casts a stunt, and its name: one's own people from the left, enemies from the right. */
export default view([
  box('main_box', { ...fill, touchable: false }, [
    portrait('img_hero', 'pic_hero'),
    name('box_name', 'img_name', 'skill_own', -430, -90),
    portrait('img_enemy_hero', 'pic_enemy'),
    name('box_enemy_name', 'img_enemy_name', 'skill_enemy', -90, -300),
  ]),
]);
