import { backOutBy, realClock, set, tween } from '#engine';
import { EquipViewLayout } from '#layouts/Scenes/equip/EquipView';
import { equipItemType, places } from '#src/Const/equipItemType';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { HeroPage } from '../Common/pages/HeroPage';
import { busy } from '../Common/touch/busy';
import { UID3ModelShowComp } from '../Common/UID3ModelShowComp';
import { openSlotTip } from './gearTips';
import { slotRecord } from './slotRecord';

/** Attributes that have a place of their own on the page. */
const attributes = { r_life: 11003, r_attack: 11011, r_defense: 11014 } as const;
/** Points by which a hero strikes faster than all others. */
const attackSpeed = 11022;

/** Slots on each side of the hero. */
const half = places.length / 2;
/** The weapons, the last on each side, stand apart and are larger. */
const weaponPlace = { width: 110, height: 110, x: -9, y: 545 };

/** How the slots slide in: from beyond the edges, with a small overshoot. */
const slide = { ease: backOutBy(0.50158), clock: realClock, coverBefore: true };
const slideTime = 500;

/** What one hero wears, around him. */
export class EquipUIView extends HeroPage<EquipViewLayout> {
  static readonly _name = 'EquipUIView';
  static readonly layout = EquipViewLayout;
  /** The stage of the models. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.role_m.roleDataChange, m.equip_m.better.changed];
  private model: string | undefined;
  /** The armour that the model wears; undefined before it was dressed. */
  private armour: number | undefined;
  /** Pieces that the page has shown last, and on whom. */
  private drawn: { readonly hid: number; readonly pieces?: ReadonlySet<number> } = { hid: 0 };

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn1, btn2, go_details, change_name } = this.ui;
    btn1.on('click', () => void m.equip_m.showSuperMaster(), this);
    btn2.on('click', () => void busy(btn2, () => this.wearBest()), this);
    go_details.on('click', () => m.role_m.setRoleIdShowdetails(), this);
    change_name.on('click', () => m.role_m.showChangeName(), this);
    for (const { list, first } of this.sides) {
      list.renderHandler = (cell, index) => {
        if (index === half - 1) set(cell, weaponPlace);
      };
      list.pointerHandler = ({ kind }, index) => {
        if (kind === 'click') void this.tapSlot(first + index);
      };
    }
  }

  override afterShow(): void {
    super.afterShow();
    this.preview?.show();
    this.slideIn();
    void this.showHeads(this.ui.role_box, (hid) => m.equip_m.getIfDot(hid), m.role_m.getCurHid());
  }

  override afterHide(): void {
    this.model = undefined;
    this.drawn = { hid: 0 };
    super.afterHide();
  }

  protected override choose(hid: number): void {
    super.choose(hid);
    void m.equip_m.loadPanel(hid);
    this.showModel();
  }

  protected override draw(): void {
    const hero = m.role_m.getRoleById(this.hid);
    if (!hero) return;
    const { ui } = this;
    ui.r_name.text = hero.h_name;
    ui.r_power.text = String(hero.h_power ?? 0);
    const values = new Map(hero.attrlist?.map(({ att_id, att_value }) => [att_id, att_value]));
    for (const [label, id] of Object.entries(attributes)) {
      ui[label as keyof typeof attributes].text = returnAttrValItem(id, values.get(id) ?? 0).val ?? '';
    }
    const speed = values.get(attackSpeed);
    ui.r_akspeed.text = (speed && returnAttrValItem(attackSpeed, speed).val) || '标准';
    for (const { list, slots } of this.sides) list.fill(slots.map((pos) => slotRecord(pos, hero.h_id)));
    this.flashNew();
    this.showArmour();
  }

  private get sides() {
    const { equips_l, equips_r } = this.ui;
    return [
      { list: equips_l, first: 1, slots: places.slice(0, half) },
      { list: equips_r, first: 1 + half, slots: places.slice(half) },
    ];
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.hero_show_box.getScript(UID3ModelShowComp);
  }

  private showModel(): void {
    const { hid } = this;
    const model = m.st.GetHeroModelRes(m.role_m.getRoleIdByHid(hid));
    if (!model) ELog.w('模型路径为空', hid);
    const dress = (): void => {
      this.preview?.showGeneEffect(this.hid);
      this.armour = undefined;
      this.showArmour();
    };
    // two of a class look alike, but for their genes and armour
    if (model === this.model) dress();
    if (!model || model === this.model) return;
    this.model = model;
    this.preview?.showModel(model, [], dress);
  }

  private showArmour(): void {
    const armour = m.role_m.getEquipingIdByPos(this.hid, equipItemType.armor) ?? 0;
    if (armour === this.armour) return;
    this.armour = armour;
    this.preview?.showArmour(armour);
  }

  /** A slot that was free before lights up. */
  private flashNew(): void {
    const { hid, drawn } = this;
    const worn = m.role_m.getRoleEquipById(hid);
    const pieces = worn && new Set(worn.map(({ pos }) => pos));
    this.drawn = { hid, ...(pieces && { pieces }) };
    if (drawn.hid !== hid || !drawn.pieces) return;
    for (const { list, first } of this.sides) {
      list.cells.forEach((cell, index) => {
        const pos = first + index;
        if (pieces?.has(pos) && !drawn.pieces?.has(pos)) m.ueMgr.show(UE.UE_ANI_EQUIP, cell);
      });
    }
  }

  private async tapSlot(pos: equipItemType): Promise<void> {
    if (m.equip_m.isWearByPart(this.hid, pos)) await openSlotTip(pos, this.hid);
    else await m.equip_m.ShowSelEquip(pos);
  }

  /** A hero who wears the best already would leave the button without an answer. */
  private async wearBest(): Promise<void> {
    const hasBetter = m.equip_m.getIfDot(this.hid);
    const answer = await m.equip_m.WearAllEquips();
    if (answer?.ok && !hasBetter) tell('已穿戴最好的装备');
  }

  private slideIn(): void {
    const { l_move_group, r_move_group } = this.ui;
    const left = l_move_group.fromLayout('left') ?? 0;
    const right = r_move_group.fromLayout('right') ?? 0;
    l_move_group.left = r_move_group.right = -375;
    tween.to(l_move_group, { left }, slideTime, slide);
    tween.to(r_move_group, { right }, slideTime, slide);
  }
}
