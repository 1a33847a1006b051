import { realClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { dress } from '../Battle/ECS/Systems/dress';
import { merged } from '../Common/goods/merged';
import { watchDot } from '../Common/opening/watchDot';
import { GenePages } from './GenePages';
import type { GeneItem } from './GeneRecords';
import { remainsOf } from './geneRemains';
import { GeneUIView } from './UI/GeneUIView';

type Asked<Reply = unknown> = Promise<Answer<Reply>>;

/** Button of the main screen that leads to the genes. */
const geneButton = 100;
/** Time in ms from one gained item to the next. */
const betweenGains = 500;

/** The player's genes: records, rules, dots and pages, each a class built on the one before. */
export class GeneModule extends GenePages implements AppModule {
  static readonly _name = 'gene_m';

  /** The highest level of a gene. */
  get maxGeneLv(): number {
    return Math.max(1, ...[...m.st.table.cfg_genelv.rows.values()].map(({ lv }) => lv));
  }

  start(): void {}

  afterStart(): void {
    m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, ({ view_id }) => this.addTab(view_id));
    const { bag_m, YMain, role_m } = m;
    watchDot(geneButton, this.changed, bag_m.item_num_change, YMain.coinItemChange, role_m.onRoleUpGrade);
  }

  doBeforeLogin(): void {
    m.main_m.viewStateChange.add(() => void this.showNewGene());
    hear(10100001, (genes) => this.FirstBagStorage(genes));
    hear(10100002, (change) => this.onChange(change));
    hear(10100012, (heroes) => this.onHeroes(heroes));
  }

  /** Puts a gene of the bag into a slot. What was there goes back to the bag. */
  async GeneWearProto(hero_id: number, gene_id: number, pos_id: number): Asked {
    const wasFree = !this.slotOf(hero_id, pos_id)?.gene_item;
    const answer = await ask(10100004, { hero_id, gene_id, pos_id });
    // nobody is shown off to a player who has gone on meanwhile
    if (answer.ok && wasFree && m.uiMgr.isShowing(GeneUIView)) void this.showHerosPopup(hero_id);
    return answer;
  }

  /** Opens the next slots of a hero; the answer names them. */
  async GeneUnlockPosProto(id: number) {
    const answer = await ask(10100007, { id });
    const hero = this.getRoleGene(id);
    if (!answer.ok || !hero) return answer;
    hero.talent_lv = answer.data.talent_lv;
    const free = answer.data.pos_id.filter((pos) => !this.slotOf(id, pos));
    hero.hero_genes_info.push(...free.map((pos_id) => ({ pos_id, gene_item: null })));
    this.changed.dispatch();
    return answer;
  }

  /** Raises a gene by one level; with `flag` 2 by up to ten. */
  async GeneStrengProto(hero_id: number, gene_id: number, pos_id: number, flag: 1 | 2): Asked {
    const answer = await ask(10100008, { hero_id, gene_id, pos_id, flag });
    if (answer.ok) this.take(hero_id, pos_id, answer.data.gene_msg);
    return answer;
  }

  /** Gives a gene one more star; `cost_gene_list` are the genes of other kinds that go for it. */
  async GeneFuseProto(hero_id: number, gene_id: number, pos_id: number, cost_gene_list: number[]): Asked {
    const answer = await ask(10100009, { hero_id, gene_id, pos_id, cost_gene_list });
    if (answer.ok) this.take(hero_id, pos_id, answer.data.gene_msg);
    return answer;
  }

  /** Breaks genes of the bag down, and tells what that gave. */
  async reqResolveGene(gene_id_list: number[]): Asked {
    const answer = await ask(10100010, { gene_id_list });
    if (!answer.ok) return answer;
    const gains = merged(answer.data.item_list.map(({ id, num }) => [id, num]))
      .filter(([id]) => m.st.GetItemData(id))
      .sort(([a], [b]) => a - b);
    for (const [i, [id, amount]] of gains.entries()) {
      const text = `恭喜获得${m.st.GetItemName(id)}*${amount}`;
      realClock.once(i * betweenGains, this, () => tell(text));
    }
    return answer;
  }

  /** Breaks one gene of the bag down, once the player knows what that gives. */
  oneDecomposeDialog(uid: number): void {
    const gene = this.oneGeneByUid(uid);
    const gains = gene ? merged(remainsOf(m.st, gene)) : [];
    if (gains.length === 0) return;
    const things = gains.map(([item, amount]) => `${m.st.GetItemName(item)}*${amount}`).join('、');
    const decompose = async (): Promise<void> => explain(await this.reqResolveGene([uid]));
    void m.common_tips.showTipsDialog({
      content: `分解获得[color='${Colors.GAIN}']${things}[-],是否确认分解`,
      sureBtn: { btnName: m.st.getLanguage(Language.COM_CONFIRM), cb: () => void decompose() },
      cancelBtn: {},
    });
  }

  /** Feeds one item to a slot. */
  async GeneAffineProto(id: number, pos_id: number, item_id: number): Asked {
    const answer = await ask(10100011, { id, pos_id, item_id });
    const hero = this.getRoleGene(id);
    if (!answer.ok || !hero) return answer;
    const { gene_aff_lv: lv, gene_aff_exp: exp } = answer.data;
    const others = hero.hero_genes_aff.filter((bond) => bond.pos_id !== pos_id);
    hero.hero_genes_aff = [...others, { pos_id, lv, exp }];
    this.changed.dispatch();
    return answer;
  }

  /** Has genes that don't fit into a full bag broken down. */
  GeneBagFullProto(): Asked {
    return ask(10100013, { id: 1 });
  }

  async setAutoDecompose(if_atuo_resolve: 0 | 1): Asked {
    const answer = await ask(10100014, { if_atuo_resolve });
    if (answer.ok) this.breaksDown = if_atuo_resolve === 1;
    return answer;
  }

  /** What all the bonds of a hero give. */
  reqAffineAttr(id: number): Asked {
    return ask(10100016, { id });
  }

  /** Who stands in the world glows with his genes at once. */
  private onHeroes(heroes: vorlane_pt.Sc_10100012): void {
    this.ListenRoleGene(heroes);
    for (const { hid } of heroes.hero_gene_list) {
      const geneUnlockId = this.getRoleGeneUnlockID(hid) ?? '';
      for (const figure of m.ecsCtrl.figuresOf(hid)) dress(figure, { geneUnlockId });
    }
  }

  private onChange(change: vorlane_pt.Sc_10100002): void {
    this.ListenGeneBagOneItem(change);
    const [first] = change.gene_msg;
    if (first) void this.showNewGene(first);
  }

  /** The gene in a slot has grown. */
  private take(hid: number, pos: number, gene: GeneItem | null): void {
    const slot = this.slotOf(hid, pos);
    if (!slot || !gene) return;
    slot.gene_item = gene;
    this.changed.dispatch();
  }
}

declare global {
  interface Registry {
    gene_m: GeneModule;
  }
}
