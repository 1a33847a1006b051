import { Module } from '#src/Torv/TorvCore/Module';
import { describeEnergyStone } from './content/describeEnergyStone';
import { describeGene, type Gene } from './content/describeGene';
import { addPrice, contentOf, type Purchase, purchaseOf } from './content/describeGoods';
import { describeItem, type FollowUp } from './content/describeItem';
import { describePiece, pieceInBag, wornPiece } from './content/describePiece';
import { describeSkill, type SkillTipArgs } from './content/describeSkill';
import { describeTitle } from './content/describeTitle';
import { GmGets } from './GmGets';
import { DetailsView } from './view/DetailsView';

/** A filled tip, for those who add buttons; nothing when there is none, or another one by now. */
type Tip = Promise<DetailsView | undefined>;

const nothing = Promise.resolve(undefined);

/** The way to the tip that tells what a thing is: `(await m.tip_m.showDetail())?.items(id)`. */
export class TipModule extends Module {
  static readonly _name = 'tip_m';
  private _detailPanel: DetailsView | undefined;
  private readonly gets = new GmGets();

  /** Fill the open tip, each with one kind of thing. */
  readonly detailPrefab = {
    items: (id: number, action?: FollowUp, showAccess?: boolean): Tip => this.item(id, action, showAccess),

    /** An item in the bag, by its own id. */
    bag: (id: number, itemUid: number): Tip => this.item(id, describePiece(pieceInBag(itemUid))),

    /** What a hero wears. */
    equip: (id: number, roleId: number): Tip => this.item(id, describePiece(wornPiece(id, roleId))),

    /** Goods of a shop: 1 items, 2 genes, 3 gifts, 4 mystery shops. */
    shop: (shopType: number, shopId: number, maxCount = 10): Tip => {
      const goods = m.st.getShopTableByType(shopType, shopId);
      const { gene, item } = contentOf(goods);
      const most = shopType === 1 ? maxCount : 1;
      if (gene) return this.gene(gene, (tip) => goods && addPrice(tip, purchaseOf(goods)));
      return this.item(item, (_, tip) => goods && addPrice(tip, purchaseOf(goods), most));
    },

    /** What somebody sells by himself, for how much, and how many of it. */
    ware: (id: number, price: Purchase['price'], brings = 1): Tip =>
      this.item(id, (_, tip) => addPrice(tip, { price, brings })),

    /** A title. */
    epithet: (id: number): Tip => this.fill(m.st.table.cfg_title.rows.get(String(id)), describeTitle),

    gene: (gene: Gene, action?: () => unknown): Tip => this.gene(gene, action),

    /** With `isWorkedOut` the description is that of the level in `args`. */
    skill: (id: number, isWorkedOut?: boolean, args?: SkillTipArgs): Tip =>
      this.fill(m.st.getSkillItem(id), (tip, skill) => describeSkill(tip, skill, isWorkedOut, args)),

    /** An energy stone, with the level of its hole and how many of its set are worn. */
    energy: (id: number, level?: number, worn?: number): Tip =>
      this.fill(m.st.GetItemData(id), (tip, item) => describeEnergyStone(tip, item, level, worn)),
  };

  /** Opens the tip. Nothing while it tells about something. */
  async showDetail(): Promise<typeof this.detailPrefab | null> {
    if (this.gets.isOn) return this.detailPrefab;
    this._detailPanel = await this.detailPanel();
    return this._detailPanel?.clean ? this.detailPrefab : null;
  }

  /** The open tip, for those who fill it themselves. */
  async detailPanel(): Promise<DetailsView | undefined> {
    return this.gets.isOn ? undefined : m.uiMgr.showUI(DetailsView);
  }

  hideDetail(): void {
    m.uiMgr.hideUI(DetailsView);
  }

  private item(id: number | undefined, followUp?: FollowUp, showAccess?: boolean): Tip {
    const row = m.st.GetItemData(id);
    if (row && this.gets.gmCheck('get_item', row.id)) return nothing;
    return this.fill(row, (tip, item) => describeItem(tip, item, followUp, showAccess));
  }

  private gene(gene: Gene, followUp?: (tip: DetailsView) => unknown): Tip {
    const [id, star, level] = gene;
    const row = m.st.GetGeneItemData(id);
    if (row && this.gets.gmCheck('get_gene', id, star, level)) return nothing;
    return this.fill(row, (tip, kind) => {
      describeGene(tip, kind, gene);
      return followUp?.(tip);
    });
  }

  /**
   * Fills the tip from a row, and shows it. What another one has begun to put there goes; it then completes with
   * nothing. Without a row the tip closes.
   */
  private async fill<Row>(
    row: Row | undefined,
    describe: (tip: DetailsView, row: Row) => unknown,
  ): Promise<DetailsView | undefined> {
    const tip = this._detailPanel;
    if (!tip?.isShow()) return undefined;
    if (!row) {
      this.hideDetail();
      return undefined;
    }
    tip.clearPanel();
    const { stands } = tip;
    await describe(tip, row);
    return stands() ? tip.buildView() : undefined;
  }
}

declare global {
  interface Registry {
    tip_m: TipModule;
  }
}
