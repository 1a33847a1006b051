/*
 * Opens the view of gene bonds over a made-up store and five made-up heroes, then plays answers
 * into it. The modules and signals that are used sit on the shared m, and the gene module gets its
 * data in afterStart, before the view opens. Both measurements run sixty frames with work in ten
 * of them: held changes the bag and dispatches the genes' signal, while redrawn emits a change on
 * a button of the open view.
 */
import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { BagModule } from '#src/Bus/Bag/BagModule';
import { Location } from '#src/Bus/Bag/Inventory';
import { CommonTabModule } from '#src/Bus/CommonBg/CommonTabModule';
import { EquipModule } from '#src/Bus/Equip/EquipModule';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';

/** Pictures of a second, and from one answer to the next. */
const second = 60;
const perAnswer = 6;

await openStage();
await startModules(stage);
const nothing = (): void => {};
const YMain = {
  coinItemChange: new Signal('coinItemChange'),
  getCurrencyItemByType: nothing,
  getCurrencyItemByTypes: () => [],
};
Object.assign(m, { netMgr: { request: nothing, tagLogOn: nothing }, YMain, role_m: new RoleModule() });
Object.assign(m, {
  bag_m: new BagModule(),
  equip_m: new EquipModule(),
  common_tab: new CommonTabModule(new TorvApp()),
});
/**
 * Static imports run before any statement here, so this one waits until m has been filled.
 */
const { GeneModule } = await import('#src/Bus/Gene/GeneModule');

/** Has 200 genes, and five heroes with seven each. */
class Genes extends GeneModule {
  override afterStart(): void {
    super.afterStart();
    const kinds = [...m.st.table.cfg_gene.rows.keys()].map(Number);
    // Star rank follows the id: even ids get 0 and odd ones 1, so half of the 200 stored genes
    // have each.
    const gene = (id: number) =>
      vorlane_pt.Pt_GeneMsg.create({
        id,
        base_id: kinds[id % kinds.length],
        star_rank: id % 2,
        strg_rank: 1,
        num: 1,
      });
    const many = <T>(length: number, make: (i: number) => T): T[] =>
      Array.from({ length }, (_, i) => make(i));
    this.FirstBagStorage(vorlane_pt.Sc_10100001.create({ bag_msg: many(200, gene) }));
    const places = many(7, (i) => i + 1);
    // Place 1 holds gene 1000 + 2 + 1 = 1003 and place 7 holds 1015. Worn genes thus have odd ids
    // and star rank 1, clear of the stored ids 0 to 199; all five heroes wear the same ids.
    const hero_gene_list = many(5, (i) =>
      vorlane_pt.Pt_HeroGeneMsg.create({
        hid: i + 1,
        hero_id: i + 1,
        talent_lv: 7,
        hero_genes_info: places.map((pos_id) => ({ pos_id, gene_item: gene(1000 + 2 * pos_id + 1) })),
        hero_genes_aff: places.map((pos_id) => ({ pos_id, lv: 5, exp: 0 })),
      }),
    );
    this.ListenRoleGene(vorlane_pt.Sc_10100012.create({ hero_gene_list }));
  }
}
const genes = new Genes();
Object.assign(m, { gene_m: genes, main_m: { updateBtnById: () => genes.redot_all() } });

const heroes = [1, 2, 3, 4, 5].map((id) => vorlane_pt.Pt_HeroMsg.create({ id, hero_id: id, grade: 60 }));
m.role_m.rolesMapInit(heroes);
m.bag_m.initBagNumMap([]);
genes.afterStart();
for (let view_id = 390_301; view_id <= 390_306; view_id++)
  m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id });
// the frame comes in over some pictures
const running = setInterval(frame, 16);
await genes.showGeneAffinity();
await m.common_tab.loadRoleHeadList();
// From here on frames come from repeat alone; a timer left running would slip more of them in
// between the runs.
clearInterval(running);
repeat(second, frame);

/**
 * Counts down over all runs, so no two answers bring the same amount.
 */
let left = 1_000_000;
/** What an answer brings: an item less in the bag, and a bond that has grown. */
function answer(): void {
  m.bag_m.gainAllItems(
    [vorlane_pt.Pt_GoodsMsg.create({ id: 1, base_id: 21_701, num: left-- })],
    Location.bag,
  );
  genes.changed.dispatch();
}

const everyAnswer = (run: () => void) => (): number =>
  repeat(second, (i) => {
    // Steps 0, 6, 12 and so on to 54 do the work before their frame.
    if (i % perAnswer === 0) run();
    frame();
  });

window.measurements = {
  held: everyAnswer(answer),
  redrawn: everyAnswer(() => m.uiMgr.getUI('GeneAffineUIView')?.ui.btn_auto.emit('change')),
};
