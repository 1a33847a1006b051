/*
 * Loads a squad with two hundred pieces of gear and all recipes, then measures what crafting adds
 * to a small change in the bag and how long its pages take to open. Requests are answered on the
 * spot from a small table. Modules have to be on m before they are started, and the squad and bag
 * are filled before the events that open the functions. With "?alone" the crafting modules are
 * made but neither started nor opened, which gives change a measure to compare with.
 */
import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { Location } from '#src/Bus/Bag/Inventory';
import { ComposeModule } from '#src/Bus/Compose/ComposeModule_torv';
import { ComposeForgeModule } from '#src/Bus/ComposeForge/ComposeForgeModule_torv';
import { ForgeModule } from '#src/Bus/Forge/ForgeModule';
import { ForgeModule as ForgePages } from '#src/Bus/Forge/ForgeModule_torv';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { alloy } from '../../../content/tables/kit/goods';
import { gearItem, tiers } from '../../../content/tables/kit/growth';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { initSquad, loadSquad } from './loadSquad';

const level = 120;

await openStage();
await startModules(stage);

const on = (): void => {};
/** Every recipe there is. */
const compound_list = [...m.st.table.cfg_compound.rows.keys()].map((id) => ({
  small_card_id: Number(id),
  compound_times: 0,
}));
const answers: { readonly [id: number]: object } = { 10060009: { res: { result: 1 }, compound_list } };
/**
 * The answer comes before request returns, not later as over a network. Ids without an entry are
 * dropped, and their callback is never called.
 */
const request = (id: number, _: object, answer: (reply: { data: object }) => void): void => {
  if (answers[id]) answer({ data: answers[id] });
};
loadSquad({ on, tagLogOn: on, request });
Object.assign(m, { compose_m: new ComposeModule() });
Object.assign(m, {
  composeForge_m: new ComposeForgeModule(),
  forge: new ForgeModule(),
  forge_m: new ForgePages(),
});
// the buttons of the main screen, which ask for their dots
const { compose_m, forge_m } = m;
const updateBtnById = (button: number): unknown =>
  button === 401 ? compose_m.hasItemCompose() : forge_m.getActiveNum();
// Replaces one method on the main_m that is already there, so that module must exist by now.
// Button 401 asks the crafting module, and any other asks forge_m.
Object.assign(m.main_m, { updateBtnById });
// "?alone" is the game without crafting
const isAlone = location.search === '?alone';
if (!isAlone) {
  m.compose_m.afterStart();
  m.composeForge_m.afterStart();
}

initSquad(level);
/** Two hundred pieces of which no three are alike. */
const positions = [2, 3, 4, 5, 8, 9, 10, 11];
/**
 * Ids start at 2 because the alloy in change uses id 1. The tier moves on with each piece and the
 * position once per round of tiers, starting over after the eighth.
 */
const pieces = Array.from({ length: 200 }, (_, i) =>
  vorlane_pt.Pt_GoodsMsg.create({
    id: i + 2,
    base_id: gearItem(1 + (i % tiers), 3, positions[Math.floor(i / tiers) % positions.length] ?? 2),
    num: 1,
  }),
);
m.bag_m.initBagNumMap(pieces);
for (const view_id of isAlone ? [] : [391201, 391202, 391203, 391204, 391205]) {
  m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id });
}
repeat(60, frame);

let left = 100;
window.measurements = {
  /** A little alloy comes and goes. */
  change: () =>
    repeat(30, () => {
      // Switches between 50 and 100: 150 - 100 is 50, and 150 - 50 is 100. Thirty steps end where
      // they began, at 100.
      left = 150 - left;
      m.bag_m.gainAllItems(
        [vorlane_pt.Pt_GoodsMsg.create({ id: 1, base_id: alloy, num: left })],
        Location.bag,
      );
      frame();
    }),
  /** From another tab to the gear, with all its categories open. */
  visits: async () => {
    for (let i = 0; i < 10; i++) {
      await m.compose_m.showComposeUIView(0, 0, 391203);
      frame();
      await m.compose_m.showComposeUIView();
      frame();
    }
    // Counts round trips, each of which opens two pages and runs two frames.
    return 10;
  },
};
