import { gameClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { BetterGear } from './BetterGear';
import { Buffs, getKillExpPerCent } from './Buffs';
import { EquipMeltUIView } from './EquipMeltUIView';
import { EquipModel } from './EquipModel';
import { EquipPages } from './EquipPages';
import { EquipUIView } from './EquipUIView';

type Asked = Promise<Answer<unknown> | undefined>;

/** Button of the main screen that leads to the heroes. */
const heroButton = 101;

/** What heroes wear. */
export class EquipModule extends EquipPages implements AppModule {
  static readonly _name = 'equip_m';
  readonly model = new EquipModel();
  readonly better = new BetterGear();
  /** Its level, and the pieces of the bag that it would take. */
  readonly furnace = new Held(10060004, { melting: 1 });

  readonly buffs = new Buffs();

  /** What a kill brings at the wall, in percent: 120 for a fifth more. */
  get killMonsterExpPer(): number {
    return Number(getKillExpPerCent(this.buffs.world.known()?.ratio ?? 0));
  }

  start(): void {}

  initModule(): void {
    onceOpen(UIViewOpenID.UI_BUFF, this.addBuffTab, this);
    onceOpen(UIViewOpenID.UI_EQUIP, this.onFuncOpen, this);
  }

  /** Fetches the panel of the shown hero. */
  getEquipUIData(): Promise<void> {
    return this.loadPanel(this.getCurHId());
  }

  async loadPanel(hid: number): Promise<void> {
    if (!hid) return;
    await this.model.getRoleEquipProto(hid, (panel) => {
      m.role_m.setRoleData(hid, panel);
      this.better.update();
      this.equip_change.dispatch(hid);
      for (const { id, item_id } of panel.equip_list) void m.bag_m.updateOverTime({ id, base_id: item_id });
    });
  }

  wear(eid: number, hid: number): Asked {
    return this.model.wearEquipProto(eid, hid);
  }

  /** Puts a piece on the shown hero. */
  async wearInEquip(eid: number): Asked {
    const hid = this.getCurHId();
    return hid && eid ? this.wear(eid, hid) : noPiece();
  }

  async unWear(pos: number, hid = this.getCurHId()): Promise<Answer<{ readonly eid: number }> | undefined> {
    return pos && hid ? this.model.unWearEquipProto(pos, hid) : noPiece();
  }

  /** Puts the best of the bag on the shown hero. */
  async WearAllEquips(): Asked {
    const hid = this.getCurHId();
    return hid ? this.model.wearAllEquipsProto(hid) : noPiece();
  }

  /** The hero's gear was asked to change; his panel says how it came out. */
  onWearChange(hid: number): Promise<void> {
    gameClock.once(100, this, () => this.equip_change.dispatch(hid));
    return this.loadPanel(hid);
  }

  isWearByPart(hid: number, pos: number): boolean {
    return m.role_m.getRoleEquipBySlot(hid, pos) !== undefined;
  }

  /** Unique id of a better piece in the bag, or 0. */
  hadBetterEquip(pos: number, hid = this.getCurHId()): number {
    return this.better.for(pos, hid);
  }

  getIfDot(hid: number): boolean {
    return this.better.has(hid);
  }

  getIfEquipEntryTips(): boolean {
    return this.better.any;
  }

  /** Whether anything waits in the window of the heroes. */
  displayRedDot(): boolean {
    const hasReagents = m.YMain.get_is_open(UIViewOpenID.UI_REAGENT) && m.reagent.displayRedDot();
    const hasArmour = m.YMain.get_is_open(UIViewOpenID.UI_MECHA) && m.mecha.showMechaDot();
    return this.better.any || hasReagents || hasArmour || m.epithet.displayRedDot();
  }

  async showEquipMelt(): Promise<void> {
    await m.uiMgr.showUI(EquipMeltUIView);
  }

  /** Melts pieces of the bag, which makes all heroes stronger. */
  async EquipMelt(pieces: readonly vorlane_pt.Pt_GoodsList[]): Asked {
    const answer = await ask(10060005, { item_list: [...pieces] });
    if (!answer.ok) return answer;
    this.furnace.set(answer.data);
    tell('操作成功');
    AudioManager.ins.answerTap(AudioEffectType.FORGE_EQUIP);
    return answer;
  }

  private onFuncOpen(): void {
    const icon = 'uiRes/main-view/icon_sys_zhanbei.png';
    const isShowDot = () => this.getIfEquipEntryTips();
    addTab(TabViewType.Equip, EquipUIView, '战备', icon, { isShowDot });
    watchDot(heroButton, this.better.changed);
    this.better.changed.add(() => m.common_tab.refreshRoleList());
    m.bag_m.item_num_change.add(this.better.update, this.better);
    m.bag_m.overTimeChange.add(this.better.update, this.better);
    m.role_m.onRoleUpGrade.add(this.better.update, this.better);
    m.role_m.onRoleAdd.add(([hid]) => void this.loadPanel(hid ?? 0), this);
    for (const hid of m.role_m.getAllHeroids() ?? []) void this.loadPanel(hid);
  }
}

async function noPiece(): Promise<undefined> {
  refuse('无此装备');
  return undefined;
}

declare global {
  interface Registry {
    equip_m: EquipModule;
  }
}
