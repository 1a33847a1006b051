import { elasticOut, realClock, set, Timeline } from '#engine';
import { ForgeViewLayout } from '#layouts/Scenes/forge/ForgeView';
import { General } from '#src/Const/General';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { UE } from '#src/Const/UE';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { format } from '#src/Torv/TorvCore/utils/format';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { openItemsTip } from '../Common/goods/detailTips';
import { inPanel } from '../Common/growth/inPanel';
import { showGains } from '../Common/growth/showGains';
import { HeroPage } from '../Common/pages/HeroPage';
import { showRules } from '../Common/pages/showRules';
import { canPay } from '../Common/prices/purse';
import { showPrice } from '../Common/prices/showPrice';
import { forgeLadder } from './forgeLadder';
import { type ForgePlace, nextPlace } from './nextPlace';

/** Places on both sides, from top to bottom. */
const left = [2, 3, 4, 5, 6];
const right = [8, 9, 10, 11, 12];

/** Time in ms after which the next place is chosen. */
const settling = 100;

/** Strengthens the places where a hero wears something, one level a press. */
export class ForgeMain extends HeroPage<ForgeViewLayout> {
  static readonly _name = 'ForgeMain';
  static readonly layout = ForgeViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.forge.changed, m.role_m.roleDataChange, m.bag_m.item_num_change];
  /** The chosen place; 0 for none. */
  private pos = 0;
  private cheer = new Timeline();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_strong, rules, selected } = this.ui;
    btn_strong.on('click', () => void this.climb(btn_strong, () => this.strengthen()), this);
    rules.on('click', () => showRules(Language.FORGE_RULE, Language.FORGE_RULE_DES_1), this);
    selected.on('click', () => void this.showPiece(), this);
    for (const { list, places } of this.sides) {
      list.pointerHandler = ({ kind }, index) => {
        if (kind === 'click') this.select(places[index] ?? 0);
      };
    }
  }

  override onLanguage(): void {
    const { btn_strong, rules, nothing } = this.ui;
    btn_strong.label = m.st.getLanguage(Language.COM_STRONG);
    rules.label = m.st.getLanguage(Language.EQU_STRONGRULE);
    nothing.text = m.st.getLanguage(Language.EQU_TIP1);
  }

  override afterShow(): void {
    super.afterShow();
    this.pos = 0;
    void this.showHeads(this.ui.role_box, (hid) => m.forge.displayRedDot(hid), m.role_m.getCurHid());
  }

  override afterHide(): void {
    this.cheer.stop();
    this.ui.success.visible = false;
    m.ueMgr.hide(UE.UE_FORGE_MAIN_LEVEL_UP, this.ui.selected);
    super.afterHide();
  }

  protected override load() {
    return this.hid ? m.forge.send_EquipList(this.hid) : [];
  }

  protected override choose(hid: number): void {
    // the heads, once they are there, choose again whom the page shows already
    if (hid !== this.hid) this.pos = 0;
    super.choose(hid);
    void m.forge.know(hid);
  }

  protected override draw(): void {
    const { hid, ui, places } = this;
    if (!places.some(({ pos }) => pos === this.pos)) this.pos = this.next();
    for (const side of this.sides) side.list.fill(side.places.map((pos) => this.recordOf(pos)));
    const { pos } = this;
    const { next, gives, gains, price } = forgeLadder.at(m.st, m.forge.getStrongId(hid, pos));
    ui.selected.visible = pos > 0;
    ui.nothing.visible = pos === 0;
    if (pos) {
      const { frame, skin, strg_num } = this.recordOf(pos);
      const name = m.st.GetItemName(m.role_m.getEquipingIdByPos(hid, pos) ?? 0);
      ui.selected.data = { frame, skin, strg_num, name };
    }
    showGains(ui.gains, pos ? gives : [], next && gains);
    ui.in_panel.text = pos ? inPanel(hid, gives, next && gains) : '';
    showPrice(ui.price, pos ? price : []);
    ui.btn_strong.visible = pos === 0 || next !== undefined;
    ui.btn_strong.disabled = pos === 0;
    ui.btn_strong.data = { dot: pos > 0 && m.forge.soltIsCanForge(hid, pos) };
    ui.highest.visible = pos > 0 && !next;
  }

  private get sides() {
    const { equips_l, equips_r } = this.ui;
    return [
      { list: equips_l, places: left },
      { list: equips_r, places: right },
    ];
  }

  private get places(): ForgePlace[] {
    const { hid } = this;
    return m.forge.wornPlaces(hid).map((pos) => ({
      pos,
      level: this.levelOf(pos),
      isReady: m.forge.soltIsCanForge(hid, pos),
    }));
  }

  private levelOf(pos: number): number {
    return forgeLadder.at(m.st, m.forge.getStrongId(this.hid, pos)).now?.lv ?? 0;
  }

  private next(last?: number): number {
    return nextPlace(this.places, m.st.generalCfgItem(General.forgeGroups)?.value2 ?? [], last) ?? 0;
  }

  private recordOf(pos: number) {
    const worn = m.role_m.getRoleEquipBySlot(this.hid, pos);
    if (!worn) return {};
    const { rare = 1, src = '' } = m.st.GetItemData(worn.item_id) ?? {};
    const level = this.levelOf(pos);
    return {
      frame: rareFrameSrc[rare] ?? '',
      skin: src,
      strg_num: level ? `+${level}` : '',
      dot: m.forge.soltIsCanForge(this.hid, pos),
      selectFrame: pos === this.pos,
    };
  }

  private select(pos: number): void {
    if (m.role_m.getRoleEquipBySlot(this.hid, pos)) {
      this.pos = pos;
      this.redraw();
    } else {
      tell(m.st.getLanguage(Language.EQU_TIP3));
    }
  }

  /** Asks for one level more, if the hero is ready for it. */
  private async strengthen(): Promise<Answer<unknown> | undefined> {
    const { hid, pos } = this;
    const { now, next, price } = forgeLadder.at(m.st, m.forge.getStrongId(hid, pos));
    if (!pos || !next) return undefined;
    if (!canPay(price)) {
      tell(m.st.getLanguage(Language.COM_LACKMATERIAL));
      void openItemsTip(price[0]?.[0] ?? 0);
      return undefined;
    }
    const needed = now?.level_limit ?? 0;
    if ((m.role_m.getRoleGrade(hid) ?? 0) < needed) {
      const { name = '', rank_lvl = needed } = m.st.GetRoleRankData(needed) ?? {};
      tell(format(m.st.getLanguage(Language.EQU_TIP2), `${name}${rank_lvl}`));
      return undefined;
    }
    const answer = await m.forge.send_StrongSlot(pos, hid);
    // the player may look at somebody else by now
    if (answer.ok && this.isShow() && hid === this.hid) this.celebrate(pos);
    return answer;
  }

  private celebrate(pos: number): void {
    const { selected, success } = this.ui;
    m.ueMgr.show(UE.UE_FORGE_MAIN_LEVEL_UP, selected);
    set(success, { visible: true, alpha: 1, scaleX: 0, scaleY: 0 });
    this.cheer.stop();
    this.cheer = new Timeline()
      .to(success, { scaleX: 1, scaleY: 1 }, 500, { ease: elasticOut })
      .wait(1000)
      .to(success, { alpha: 0 }, 500);
    this.cheer.play();
    // the eye stays a moment with what has grown
    realClock.once(settling, this, () => {
      if (pos === this.pos) this.pos = this.next(pos);
      this.redraw();
    });
  }

  private async showPiece(): Promise<void> {
    const { hid, pos } = this;
    const detail = await m.tip_m.showDetail();
    await detail?.equip(m.role_m.getEquipingIdByPos(hid, pos) ?? 0, hid);
  }
}
