import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { frames } from '../../kit/things';
import machine from './PrayView';

const thing = (icon: string, rare: number, count: number) => ({
  frame: frames[rare],
  icon: `uiRes/goods/${icon}.png`,
  num: `X${count}`,
});

/** After ten wishes. */
export default async (): Promise<Node> =>
  stack(
    await machine(),
    await show('Scenes/Pray/PrayGetAwardTip.scene', {
      list_item: [
        thing('blade_3', 6, 1),
        thing('alloy', 2, 50),
        thing('sample', 3, 10),
        thing('gold', 2, 5),
        thing('crystal', 4, 20),
        thing('alloy', 2, 50),
        thing('battery', 2, 8),
        thing('exp_card', 3, 1),
        thing('gem_fire', 3, 1),
        thing('gold', 2, 5),
      ],
    }),
  );
