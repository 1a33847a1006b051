import { box, fill, image, middle, view } from '../../kit';

/** A hero by his picture, which is 400 wide; the feet stand at x and y from the middle of the screen. */
const hero = (name: string, x: number, y: number, scale: number) =>
  image('', '', { name, centerX: x, centerY: y - 290 * scale, scaleX: scale, scaleY: scale });

export default view([
  box('bg', { width: 750 }, [image('', 'uiRes/outpost.jpg', middle)]),
  // those in front come last
  box('squad', { ...fill, hit: 'through' }, [
    hero('hero4', -62, 92, 0.5),
    hero('hero5', 72, 88, 0.5),
    hero('hero2', -128, 160, 0.62),
    hero('hero3', 140, 168, 0.62),
    hero('hero1', 0, 262, 0.8),
  ]),
]);
