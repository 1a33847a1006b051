import { loader, stage } from '#engine';
import { TreasuresViewLayout } from '#layouts/Scenes/Treasures/TreasuresView';
import { Hatches } from '#src/Bus/Active/treasures/UI/Hatches';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { drawnIn } from './drawn';

/** The hatches of the prize board. */
await openStage();
await startModules(stage);
// effects are measured elsewhere
m.ueMgr.show = () => undefined;
await loader.load(TreasuresViewLayout.files);
const { puzzle, puzzle_effect } = new TreasuresViewLayout();
const hatches = new Hatches(stage.addChild(puzzle), puzzle_effect);
hatches.fill(new Map());
repeat(3, frame);
window.drawn = drawnIn(stage);
window.measurements = {
  mixing: async () => {
    void hatches.mix(() => {});
    let frames = 0;
    // what follows where they meet comes between two frames
    for (; frames < 70; frames++) await frame();
    return frames;
  },
};
