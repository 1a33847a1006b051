import { expect, it } from 'vitest';
import { Box, set } from '#engine';
import { drag, finger, frames, openStage } from '../../../../test/stage';
import { FormationDrag } from './FormationDrag';

it('a finger carries who stands in a place onto another, once, and nobody out of an empty one', async () => {
  const stage = await openStage();
  const group = stage.addChild(set(new Box(), { x: 100, y: 100, scaleX: 2, scaleY: 2 }));
  const places = [0, 100, 200].map((x) => group.addChild(set(new Box(), { x, width: 60, height: 60 })));
  const head = group.addChild(set(new Box(), { width: 60, height: 60 }));
  const moves: number[][] = [];
  new FormationDrag(
    places,
    head,
    (place) => place !== 3,
    (...move) => moves.push(move),
  );
  frames();
  await drag([160, 160], [200, 160], [360, 160], [560, 160]);
  expect([moves, head.visible]).toEqual([[[1, 2]], false]);
  await drag([560, 160], [500, 160], [360, 160]);
  await finger('down', 360, 160);
  await finger('move', 360, 300);
  expect([head.visible, Math.round(head.x), Math.round(head.y)]).toEqual([true, 100, 70]);
  await finger('up', 360, 500);
  expect([moves.length, head.visible]).toEqual([1, false]);
});
