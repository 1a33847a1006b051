import { loader, set, stage } from '#engine';
import { vorlane_pt } from '#messages';
import { ArenaModule } from '#src/Bus/Arena/ArenaModule_torv';
import { ArenaSeasonUIView } from '#src/Bus/Arena/view/ArenaSeasonUIView';
import { YMainModule } from '#src/Bus/Main/YMainModule';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { drawnIn } from './drawn';

/** The arena's list with 200 players. */
await openStage();
await startModules(stage);
// effects move all the time; they are measured elsewhere
m.ueMgr.show = () => undefined;
const request = (): void => {};
Object.assign(m, { netMgr: { request }, role_m: new RoleModule(), YMain: new YMainModule() });
Object.assign(m, { arena_m: new ArenaModule() });
const rank_data = Array.from({ length: 200 }, (_, i) =>
  vorlane_pt.Pt_rank_item.create({
    role_rank_id: i + 1,
    role_id: i + 1,
    hero_id: (i % 5) + 1,
    nickname: `夜班车${i * 7}`,
    role_rank: 7 - Math.floor(i / 29),
    role_rank_score: 2400 - i * 5,
  }),
);
m.arena_m.season.set(vorlane_pt.Sc_10450008.create({ rank_data }));
const view = await m.uiMgr.showUI(ArenaSeasonUIView);
const list = view?.ui.rank_list;
// whole rows: nothing cuts off what is drawn again
if (list) set(list, { bottom: null, height: 6 * 128 - 12 });
frame();
await loader.load(drawnIn(stage).flatMap((drawn) => ('skin' in drawn ? drawn.skin : [])));
repeat(3, frame);
window.drawn = drawnIn(stage);
window.measurements = {
  scrolling: () =>
    repeat(40, (i) => {
      if (list) list.scrollBar.value = i * 40;
      frame();
    }),
};
