import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { Location } from '#src/Bus/Bag/Inventory';
import { GeneModule } from '#src/Bus/Gene/GeneModule';
import { geneTabs } from '#src/Bus/Gene/geneTabs';
import { GeneStrongUIView } from '#src/Bus/Gene/UI/GeneStrongUIView';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { firstKind, genesDue, kinds } from '../../../content/tables/kit/genes';
import { gold, samples } from '../../../content/tables/kit/goods';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { initSquad, loadSquad } from './loadSquad';

const level = 100;

await openStage();
await startModules(stage);

/** What the client hears from the server, by id. */
const ears = new Map<number, (head: { data: object }, data: object) => void>();
const push = (id: number, data: object) => ears.get(id)?.({ data }, data);
const on = (id: number, listener: (head: { data: object }, data: object) => void) => ears.set(id, listener);
loadSquad({ on, tagLogOn: on, request: () => {} });
Object.assign(m, { gene_m: new GeneModule() });
// "?alone" is the page by itself: nothing in store, and no other pages with dots of their own
const isAlone = location.search === '?alone';
m.gene_m.afterStart();
m.gene_m.doBeforeLogin();
m.YMain.listenCurrencyChange();

/** All genes of a squad, and 200 more in the store. */
let ids = 0;
const gene = (rest: object) =>
  vorlane_pt.Pt_GeneMsg.create({ id: ++ids, star_rank: 1, strg_rank: 1, num: 1, ...rest });
const heroes = [1, 2, 3, 4, 5];
initSquad(level);
m.bag_m.initBagNumMap([]);
const bag_msg = Array.from({ length: isAlone ? 0 : 200 }, (_, i) =>
  gene({ base_id: firstKind + (i % kinds), star_rank: i % 2, limit_id: i % 3 ? 0 : 1 + (i % heroes.length) }),
);
push(10100001, vorlane_pt.Sc_10100001.create({ bag_msg }));
const slots = genesDue(level).map((due, i) => ({
  pos_id: i + 1,
  gene_item: gene({ ...due, strg_rank: 10 }),
}));
const hero_genes_aff = slots.map(({ pos_id }) => ({ pos_id, lv: 3, exp: 0 }));
const genesOf = (id: number) => ({
  hid: id,
  hero_id: id,
  talent_lv: slots.length,
  hero_genes_info: slots,
  hero_genes_aff,
});
push(10100012, vorlane_pt.Sc_10100012.create({ hero_gene_list: heroes.map(genesOf) }));
for (const [view_id, { page }] of Object.entries(geneTabs)) {
  if (isAlone && page !== GeneStrongUIView) continue;
  m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id: Number(view_id) });
}

/** What comes with each level: less samples and gold, then the gene. */
let left = 100_000;
const tellPrice = (): void => {
  left--;
  m.bag_m.gainAllItems([vorlane_pt.Pt_GoodsMsg.create({ id: 1, base_id: samples, num: left })], Location.bag);
  push(10010005, { asset: [{ asset_type: gold, asset_num: 10_000 * left }] });
};
tellPrice();
await m.gene_m.showGeneStrong();
repeat(60, frame);

window.measurements = {
  /** Answers to a held button. */
  answers: () =>
    repeat(30, () => {
      tellPrice();
      m.gene_m.changed.dispatch();
      frame();
    }),
  /** From another page of the genes to this one. */
  visits: async () => {
    for (let i = 0; i < 10; i++) {
      await m.gene_m.showGeneUnlock();
      frame();
      await m.gene_m.showGeneStrong();
      frame();
    }
    return 20;
  },
};
