import { TreasuresHoleViewLayout } from '#layouts/Scenes/Treasures/TreasuresHoleView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { itemThing } from '../../../Common/goods/things';
import { LiveView } from '../../../Common/pages/LiveView';
import { showRules } from '../../../Common/pages/showRules';
import { UID3ModelShowComp } from '../../../Common/UID3ModelShowComp';

/** The cave that comes next: who waits in it, and what he guards. */
export class TreasuresHoleView extends LiveView<TreasuresHoleViewLayout> {
  static readonly _name = 'TreasuresHoleView';
  static readonly layout = TreasuresHoleViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.active_m.hunt.treasuresData.changed];
  private shown = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { helpBtn, btn_challage } = this.ui;
    helpBtn.on('click', () => showRules(Language.TREASURES, Language.TREASURES_DES_1), this);
    btn_challage.on('click', () => void this.press(btn_challage, () => this.fight()), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.shown = 0;
    this.preview?.show();
  }

  override afterHide(): void {
    this.preview?.hide();
    super.afterHide();
  }

  override onClickMask(): void {
    m.common_tab.hideETabView();
  }

  protected override draw(): void {
    const { ui } = this;
    const cave = m.active_m.hunt.caves.next;
    if (!cave) return;
    const monster = cave.boss_id[0]?.[0] ?? 0;
    ui.level_name.text = `第${cave.lv}层`;
    ui.monster_name.text = m.st.getMosterName(monster) ?? '';
    ui.monster_says.text = m.st.getMoster(monster)?.desc ?? '';
    if (monster !== this.shown) this.preview?.showModel(m.st.getMonsterModelRes(monster) ?? '');
    this.shown = monster;
    const { items = [] } = m.st.getGiftAllItemsAndGenes(cave.award[0]);
    const things = items.flatMap(itemThing);
    ui.list.fill(things.map(({ frame: _quality, skin: _icon, num: _num }) => ({ _quality, _icon, _num })));
    ui.list.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') things[index]?.tip?.();
    };
  }

  private async fight() {
    const { caves } = m.active_m.hunt;
    return caves.next && caves.reqTreasuresStarChallage(caves.next);
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.monster_model_show.getScript(UID3ModelShowComp);
  }
}
