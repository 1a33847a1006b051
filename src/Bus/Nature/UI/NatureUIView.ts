import { NatureViewLayout } from '#layouts/Scenes/Nature/NatureView';
import { LayerType } from '#src/Const/LayerType';
import { HeroPage } from '../../Common/pages/HeroPage';
import { LearnDialog } from './LearnDialog';
import { PageCarousel } from './PageCarousel';
import { ResetDialog } from './ResetDialog';
import { TalentTree } from './TalentTree';

/** The talents of one hero, page by page. */
export class NatureUIView extends HeroPage<NatureViewLayout> {
  static readonly _name = 'NatureView';
  static readonly layout = NatureViewLayout;
  static readonly ress = ['res/atlas/uiRes/nature.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.nature_m.model.talents.changed];
  private tree: TalentTree | undefined;
  private carousel: PageCarousel | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { natureSkill, repeat, btnReset } = this.ui;
    this.tree = new TalentTree(natureSkill, (talent) => {
      m.nature_m.model.selectId = talent;
      void m.uiMgr.showUI(LearnDialog);
    });
    this.carousel = new PageCarousel(repeat, (page) => this.openPage(page));
    btnReset.on('click', () => void m.uiMgr.showUI(ResetDialog), this);
  }

  override afterShow(): void {
    this.carousel?.reset();
    this.openPage(1);
    super.afterShow();
    void this.showHeads(this.ui.heads);
  }

  protected override load() {
    return m.nature_m.model.talents.load();
  }

  protected override choose(hid: number): void {
    m.nature_m.model.selectHero = hid;
    super.choose(hid);
  }

  protected override draw(): void {
    const { talents, nodes, heroTalents } = m.nature_m.model;
    this.ui.natureSkill.visible = talents.value !== undefined;
    if (!talents.value) return;
    this.tree?.draw(nodes);
    const used = nodes.reduce((sum, { level }) => sum + level, 0);
    const all = nodes.reduce((sum, { talent }) => sum + talent.talent_points, 0);
    this.carousel?.tell(`${used}/${all}`);
    this.ui.txt_point.text = `可用天赋点： ${heroTalents?.talent_point ?? 0}`;
  }

  private openPage(page: number): void {
    m.nature_m.model.selectPage = page;
    this.tree?.scrollToTop();
    this.redraw();
  }
}
