import { GeneShopViewLayout } from '#layouts/Scenes/shop/GeneShopView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_marketItemgene } from '#tables';
import { PageTurner } from '../../Common/pages/PageTurner';
import { showRules } from '../../Common/pages/showRules';
import type { GoodsOffer } from '../goodsOffers';
import { GoodsPage } from './GoodsPage';
import { ShopType } from './ShopPage';

/** Classes that stand side by side. */
const jobsInRow = 6;
/** Row of `cfg_market` with the view where honour is earned. */
const wayToHonour = 3;

/** Genes and what they feed on, class by class. */
export class GeneShopView extends GoodsPage<GeneShopViewLayout> {
  static readonly _name = 'GeneShopView';
  static readonly layout = GeneShopViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods, ResConfig.engineUIRes.atlas.gene];
  protected override readonly resetText = Language.SHOP_RESET;
  private jobs: readonly number[] = [];
  private job = 0;
  private turner: PageTurner | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { jobList, left_move, right_move, clickEnter, rule_tips } = this.ui;
    const pitch = jobsInRow * (jobList.cellWidth + jobList.gapX);
    this.turner = new PageTurner(jobList, pitch, [left_move, right_move]);
    jobList.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.selectJob(this.jobs[index]);
    };
    rule_tips.on('click', () => showRules(Language.GENE_RULE, Language.SHOP_GENE_RULES), this);
    clickEnter.on('click', this.earnHonour, this);
  }

  override onLanguage(): void {
    const { txt_iconHead, clickEnter, rule_tips } = this.ui;
    txt_iconHead.text = m.st.getLanguage(Language.SHOP_GENE_PRESEND_INFO);
    clickEnter.text = m.st.getLanguage(Language.SHOP_GENE_CONTINUE);
    rule_tips.label = m.st.getLanguage(Language.GENE_RULE);
  }

  protected override draw(): void {
    const { jobList, left_move, right_move, gene_ness_tips } = this.ui;
    this.jobs = m.shop.getHeroData();
    if (!this.jobs.includes(this.job)) this.job = this.jobs[0] ?? 0;
    const pages = Math.ceil(this.jobs.length / jobsInRow);
    if (this.turner) this.turner.count = pages;
    left_move.visible = right_move.visible = pages > 1;
    // few stand in the middle
    jobList.width = Math.min(jobsInRow, this.jobs.length) * (jobList.cellWidth + jobList.gapX) - jobList.gapX;
    jobList.fill(
      this.jobs.map((job) => ({
        icon: m.st.GetHeroHeadRes(job) ?? '',
        name: m.st.getProfessionName(job),
        seclect: job === this.job,
        bg: job !== this.job,
        dot: m.shop.getGeneJobRed(job),
      })),
    );
    const offers = m.shop.getGeneData().filter(({ row }) => row.hero_id?.includes(this.job));
    gene_ness_tips.visible = offers.length === 0 && m.shop.purchases.value !== undefined;
    this.fill(offers);
  }

  protected override choose({ row, resetAt }: GoodsOffer): void {
    void this.offer(ShopType.gene, row, resetAt ? 0 : 1);
  }

  protected override async buy(goods: IT_marketItemgene, count?: number): Promise<void> {
    if (goods.hero_id?.some((job) => m.role_m.ifHadRoleId(job))) await super.buy(goods, count);
    else refuse(m.st.getLanguage(Language.SHOP_NOT_HAD_POINTER_CAREER));
  }

  private selectJob(job = this.job): void {
    if (job === this.job) return;
    this.job = job;
    this.ui.geneList.scrollBar.value = 0;
    this.redraw();
  }

  private earnHonour(): void {
    const { uiview } = m.st.getMarketData(wayToHonour) ?? {};
    if (uiview) void m.main_m.openViewById(uiview, () => m.common_tab.hideETabView());
  }
}
