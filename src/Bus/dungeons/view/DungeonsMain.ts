import { DungeonsMainLayout } from '#layouts/Scenes/Dungeons/DungeonsMain';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { towerFloors } from '#src/Const/towerFloors';
import { format } from '#src/Torv/TorvCore/utils/format';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import type { IT_instanceTower } from '#tables';
import { showRewards } from '../../Common/goods/showRewards';
import { showRules } from '../../Common/pages/showRules';
import { TierPage } from '../../Common/pages/TierPage';
import { startFloor } from '../startFloor';

/** How high the house is on its picture. */
const house = 492;

/** The house whose lift only goes up: its tiers, and how high one has come in one's own. */
export class DungeonsMain extends TierPage<DungeonsMainLayout> {
  static readonly _name = 'DungeonsMain';
  static readonly layout = DungeonsMainLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.dungons.info.changed];
  protected override readonly title = Language.DUN_TITLE;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_challenge, btn_add, btn_vip, _notice } = this.ui;
    btn_challenge.on('click', this.challenge, this);
    btn_add.on('click', () => void m.dungons.popupBuyDialog(), this);
    btn_vip.visible = m.vip.hasVipFunc(ECopy.Dungeons);
    btn_vip.on('click', () => m.dungons.entries.choose(() => this.redraw()), this);
    _notice.on('click', () => showRules(Language.DUN_RULE, Language.DUN_RULE_DES), this);
  }

  override onLanguage(): void {
    this.ui.btn_vip.label = m.st.getLanguage(Language.COM_VIP);
    this.ui._notice.label = m.st.getLanguage(Language.DUN_LISTNOTICE);
  }

  /** The first floor of each tier says from when on it is open. */
  protected override get tiers(): readonly IT_instanceTower[] {
    return [...m.st.table.cfg_instanceTower.rows.values()].filter(({ instance_lv }) => instance_lv === 1);
  }

  protected override load() {
    return m.dungons.info.load();
  }

  protected override draw(): void {
    const { ui, current } = this;
    const { challenge_num, challenge_total } = m.dungons.entries.counts;
    ui.title.visible = current >= 0;
    ui._surplus.text = format(m.st.getLanguage(Language.DUN_SURPLUS), challenge_num, challenge_total);
    this.drawHouse(m.dungons.info.value?.top[current] ?? 0);
    this.drawChallenge();
  }

  private get floorsHere(): readonly IT_instanceTower[] {
    return m.dungons.floorsOf(this.current + 1);
  }

  /** Lights the windows up to the best floor, and tells what the next one brings. */
  private drawHouse(best: number): void {
    const { ui, floorsHere } = this;
    ui.unseen.height = house * (1 - best / towerFloors);
    ui.lift_floor.text = ui.best_floor.text = String(best);
    ui.floors_all.text = `/${towerFloors}关`;
    const next = floorsHere[best]?.afk_monster ?? [];
    const exp = next.reduce((sum, [id, count]) => sum + count * (m.st.getMoster(id)?.monsterexp ?? 0), 0);
    ui.next_exp.text = `+${numTranfer(exp)}经验`;
    // above the last floor there is only the one of the rewards
    ui.next_floor.visible = best < towerFloors;
    showRewards(ui.top_reward, { items: floorsHere[0]?.item_show ?? [] });
    const start = startFloor(best);
    ui.start_floor.text = start > 1 ? `这次从第${start}关开始` : '';
  }

  private drawChallenge(): void {
    const { text, btn_challenge } = this.ui;
    const { entries, run } = m.dungons;
    const { price, several } = entries;
    const word = m.st.getLanguage(Language.COM_CHALLENGE);
    btn_challenge.disabled = entries.isOut && !run.isOpen;
    text.markup = RichTxt.convertAll(
      several > 1
        ? format(m.st.getLanguage(Language.DUN_EXP_DOUBLE_CHALLENGE), several)
        : word + (price && !run.isOpen ? `[钻石] ${price}` : ''),
    );
  }

  private async challenge(): Promise<void> {
    const { dungons, YMain } = m;
    if (YMain.checkExpPoolisFull()) {
      YMain.tipExpPoolisFull(() => dungons.hidePanel());
      return;
    }
    if (!dungons.run.isOpen && !((await dungons.entries.getReady()) && this.isShow())) return;
    void this.press(this.ui.btn_challenge, () => dungons.enter(this.current + 1));
  }
}
