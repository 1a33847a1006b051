import { TreasuresHoleViewLayout } from '#layouts/Scenes/Treasures/TreasuresHoleView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import type { Pairs } from '#src/Its/Goods';
import type { IT_treasurecaves } from '#tables';
import { tellOnTap } from '../../../Common/goods/tellOnTap';
import { itemThing } from '../../../Common/goods/things';
import { LiveView } from '../../../Common/pages/LiveView';
import { showRules } from '../../../Common/pages/showRules';
import { UID3ModelShowComp } from '../../../Common/UID3ModelShowComp';
import { ticket } from '../Board';

/** The cave that comes next: who waits in it, and what he guards. */
export class TreasuresHoleView extends LiveView<TreasuresHoleViewLayout> {
  static readonly _name = 'TreasuresHoleView';
  static readonly layout = TreasuresHoleViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.active_m.hunt.treasuresData.changed];
  /** Whose model shows. */
  private shown: number | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { helpBtn, btn_challage } = this.ui;
    helpBtn.on('click', () => showRules(Language.TREASURES, Language.TREASURES_DES_1), this);
    btn_challage.on('click', () => void this.press(btn_challage, () => this.fight()), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.shown = undefined;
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
    const { left, caves, treasuresData } = m.active_m.hunt;
    const { next } = caves;
    if (next) this.drawCave(next);
    else if (treasuresData.value) this.drawEnd();
    const isOver = left === 0;
    ui.btn_challage.visible = next !== undefined || isOver;
    ui.btn_challage.disabled = isOver;
    ui.btn_challage.label = isOver ? '活动已结束' : '挑 战';
    if (isOver) ui.advice.text = '矿道封了，\n下回再来';
  }

  private drawCave({ lv, boss_id, award }: IT_treasurecaves): void {
    const { ui } = this;
    const [monster] = boss_id[0] ?? [];
    ui.level_name.text = `第${lv}层`;
    ui.monster_name.text = m.st.getMosterName(monster) ?? '';
    ui.monster_says.text = m.st.getMoster(monster)?.desc ?? '';
    ui.advice.text = '打不过就撤，\n东西还在原处';
    this.showMonster(monster);
    const { items = [] } = m.st.getGiftAllItemsAndGenes(award[0]);
    const hasTicket = m.active_m.hunt.treasuresData.value?.has_ticket;
    this.showAward(hasTicket ? [[ticket, 1], ...items] : items);
  }

  /** All caves are cleared. */
  private drawEnd(): void {
    const { ui } = this;
    ui.level_name.text = '矿底';
    ui.monster_name.text = '洞都空了';
    ui.monster_says.text = '「都上来了，收工。」';
    ui.advice.text = '剩下的，去探索物资那边找';
    this.showMonster();
    this.showAward();
  }

  private showMonster(monster?: number): void {
    if (monster === this.shown) return;
    this.shown = monster;
    this.preview?.showModel(monster ? (m.st.getMonsterModelRes(monster) ?? []) : []);
  }

  private showAward(items: Pairs = []): void {
    const { list } = this.ui;
    const things = items.flatMap(itemThing);
    list.fill(things.map(({ frame: _quality, skin: _icon, num: _num }) => ({ _quality, _icon, _num })));
    tellOnTap(list, things);
  }

  private async fight() {
    const { caves } = m.active_m.hunt;
    return caves.next && caves.reqTreasuresStarChallage(caves.next);
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.monster_model_show.getScript(UID3ModelShowComp);
  }
}
