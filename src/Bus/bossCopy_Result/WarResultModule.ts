import type { vorlane_pt } from '#messages';
import { WarRes } from '#src/Const/warResults';
import { Module } from '#src/Torv/TorvCore/Module';
import type { Fallen } from '../BossCommon/contest/StayKind';
import { WorldBossResultUIView } from './WorldBossResultUIView';

type Items = readonly vorlane_pt.Pt_BaseGoods[];
type Genes = readonly vorlane_pt.Pt_BaseGene[];

/** The result of fights for bosses. */
export class WarResultModule extends Module {
  static readonly _name = 'WarResult_m';
  war_res: WarRes = WarRes.lost;
  fallen: Fallen | undefined;
  private gainGood: Items = [];
  private gainGeneGood: Genes = [];
  GainGoodsCloseCb: () => unknown = () => {};
  /** The player is led on from here, in time by itself. */
  leadsOn = false;

  override afterStart(): void {
    m.uiMgr.registUI(WorldBossResultUIView);
  }

  readonly getGainGood = () => this.gainGood;
  readonly getGeneGood = () => this.gainGeneGood;

  /** Shows what was gained; `closeCb` runs when the player has seen it. */
  async setGainGoods(items: Items, genes: Genes, closeCb?: () => unknown): Promise<void> {
    this.gainGood = items;
    this.gainGeneGood = genes;
    await this.show(closeCb);
  }

  async showBossResult_lose(closeCb?: () => unknown): Promise<void> {
    this.war_res = WarRes.lost;
    await this.show(closeCb);
  }

  /** Shows what a fallen boss has left: nothing but for its owner. One that nobody owns has been beaten all the same. */
  async showSpoils(
    { base_goods_list: items, base_gene_list: genes }: vorlane_pt.Sc_10120014 | vorlane_pt.Sc_10140014,
    won: WarRes,
    fallen: Fallen,
    closeCb: () => unknown,
  ): Promise<void> {
    this.fallen = fallen;
    if (items.length + genes.length === 0 && fallen.owner) return this.showBossResult_lose(closeCb);
    this.war_res = won;
    await this.setGainGoods(items, genes, closeCb);
  }

  private async show(closeCb?: () => unknown): Promise<void> {
    this.leadsOn = closeCb !== undefined;
    this.GainGoodsCloseCb = closeCb ?? (() => {});
    // without its files nobody has to wait
    if (!(await m.uiMgr.showUI(WorldBossResultUIView))) await this.GainGoodsCloseCb();
  }
}

declare global {
  interface Views {
    WorldBossResultUIView: WorldBossResultUIView;
  }
  interface Registry {
    WarResult_m: WarResultModule;
  }
}
