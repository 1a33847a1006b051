import type { Box } from '#engine';
import { ArenaBattleLayout } from '#layouts/Scenes/Arena/ArenaBattle';
import { BOTTOM_Y } from '#src/Const/chatChannels';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { showHMS3 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { AllBtnControl } from '#src/Torv/TorvEngine/utils/tweenEffects/presses';
import type { FighterShares } from '../../Battle/running/healthShares';
import { ArenaSquad } from './ArenaSquad';

/** Over a fight between two players: both squads, and how long it may take. */
export class ArenaBattle extends UIPanel<ArenaBattleLayout> {
  static readonly _name = 'ArenaBattle';
  static readonly layout = ArenaBattleLayout;
  override layerType = LayerType.OverPageUILayer;
  private squads: readonly ArenaSquad[] = [];
  private isSimpleMod = false;

  override afterInit(): void {
    const { ui } = this;
    const { btn_chat, btn_simple, btn_assassin } = ui;
    this.squads = [
      new ArenaSquad({
        panel: ui.ply_data,
        name: ui.nick_name,
        leader: ui.f_role,
        life: ui.hp,
        others: ui._role_list,
      }),
      new ArenaSquad({
        panel: ui.enemy_data,
        name: ui.nick_name_enemy,
        leader: ui.enemy_role,
        life: ui.hp_enemy,
        others: ui.enemy_role_list,
      }),
    ];
    AllBtnControl([btn_chat, btn_simple, btn_assassin]);
    btn_chat.on('click', () => void m.main_m.openChatView(BOTTOM_Y), this);
    btn_simple.on('click', this.handler_Simple, this);
    btn_assassin.on('click', this.handler_Assassin, this);
  }

  override onLanguage(): void {
    this.UpdateSimple();
    this.UpdateAssassin();
  }

  override afterShow(): void {
    super.afterShow();
    const [own, enemy] = this.squads;
    const { role_name, role_hero_data } = m.arena_m.arenaItem.enemyDatas;
    const heroes = m.role_m.getRolesArr() ?? [];
    own?.show(
      m.YMain.nickName,
      heroes.map(({ h_id: hid, role_id: classId, grade: level }) => ({ hid, classId, level })),
    );
    enemy?.show(
      role_name,
      role_hero_data.map(({ hid, class_id: classId, hlv: level }) => ({ hid, classId, level })),
    );
    this.ui._countdown2.visible = false;
  }

  override afterHide(): void {
    super.afterHide();
    this.stopClock();
  }

  showHealth(shares: FighterShares): void {
    for (const squad of this.squads) squad.showHealth(shares);
  }

  /** Settles when the time is up. */
  startClock(seconds: number): Promise<void> {
    this.ui._countdown2.visible = true;
    return new Promise((settle) => {
      DateUtil.countdown(this, seconds, (left) => {
        this.ui.lab_time.text = showHMS3(left);
        if (left === 0) settle();
      });
    });
  }

  stopClock(): void {
    DateUtil.countdownClearAll(this);
  }

  private handler_Simple(): void {
    this.isSimpleMod = !this.isSimpleMod;
    this.UpdateSimple();
  }

  private handler_Assassin(): void {
    m.battle_m.showDrones(!m.battle_m.areDronesShown());
    this.UpdateAssassin();
  }

  private UpdateSimple(): void {
    const { btn_simple } = this.ui;
    if (this.isSimpleMod) this.label(btn_simple, Language.ARENA_TOTAL_MODEL, 'icon_complete');
    else this.label(btn_simple, Language.ARENA_SIMPLE_MODEL, 'icon_easy');
  }

  private UpdateAssassin(): void {
    const { btn_assassin } = this.ui;
    if (m.battle_m.areDronesShown()) this.label(btn_assassin, Language.ARENA_HIDE_ASSASSIN, 'icon_weapon_02');
    else this.label(btn_assassin, Language.ARENA_SHOW_ASSASSIN, 'icon_weapon_01');
  }

  private label(button: Box, text: number, icon: string): void {
    button.data = { _txt: m.st.getLanguage(text), _icon: `uiRes/arena/${icon}.png` };
  }
}
