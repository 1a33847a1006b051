/*
 * Puts the same pictures and texts on the game's stage as the plain page does, and lets the real
 * ChestBoard deal its chests over them. The stage and its pictures have to be there first.
 */
import { Box, Image, Label, set, stage } from '#engine';
import { ChestBoard } from '#src/Bus/Active/appraise/ChestBoard';
import { flight, places } from '#src/Bus/Active/appraise/flight';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { pictures, textPlace, texts } from './scene';

await openStage(['res/atlas/uiRes/appraise.atlas', ...pictures.map(({ path }) => path)]);
for (const { path: skin, x, y } of pictures) stage.addChild(set(new Image(), { skin, x, y }));
for (const [i, text] of texts.entries()) {
  stage.addChild(set(new Label(), { text, ...textPlace(i), fontSize: 24, color: '#ffffff' }));
}
const board = new ChestBoard(stage.addChild(set(new Box(), { width: 750, height: 1334 })), () => {});

window.measurements = {
  /** All chests of a deal go to their places. */
  chests: () => {
    board.deal([], () => {});
    // As many frames of 16 ms as all flights take one after the other, the same count as in
    // bare.ts.
    return repeat((places.length * flight) / 16, frame);
  },
};
