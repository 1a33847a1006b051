import { MatchDetailsViewLayout } from '#layouts/Scenes/battle/MatchDetailsView';
import { showRewards } from '#src/Bus/Common/goods/showRewards';
import { PopupView } from '#src/Bus/Common/pages/PopupView';
import { ResConfig } from '#src/Config/ResConfig';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_instanceplot } from '#tables';
import { pressItself } from '../../../Common/touch/pressItself';
import { CommonRoleInfoView, type Enemy } from '../../../CommonPopUp/CommonRoleInfoView';

const { atlas } = ResConfig.engineUIRes;

/** Seconds after which the fight begins by itself, where the VIP grade allows that. */
const patience = 5;

/** The stage that comes next: who waits there, what it brings, and the way into the fight. */
export class MatchDetailsUIView extends PopupView<MatchDetailsViewLayout> {
  static readonly _name = 'MatchDetailsUIView';
  static readonly layout = MatchDetailsViewLayout;
  static readonly ress = [atlas.common1, atlas.headicon, atlas.goods];
  private stopCounting = (): void => {};
  protected override readonly follows = [m.battle_m.curBattleIdChange, m.role_m.onRoleUpGrade];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { challenge_sure, txt_lv } = this.ui;
    challenge_sure.on('click', () => this.fight(false), this);
    txt_lv.on('click', this.goToLevels, this);
  }

  override afterShow(): void {
    super.afterShow();
    if (this.beginsItself) this.countDown();
  }

  override afterHide(): void {
    this.stopCounting();
    super.afterHide();
  }

  protected override draw(): void {
    const { battle_m, st } = m;
    const stage = st.getBattleItem(battle_m.getCurBattleId());
    if (!stage) return;
    const { desc, enemy_list, goods_list } = this.ui;
    this.popup?.updateTitle(battle_m.getCurBattleName());
    desc.text = stage.dec ?? '';
    const enemies = stage.boss.flatMap(([id]) => enemyOf(id));
    enemy_list.repeatX = enemies.length;
    enemy_list.fill(enemies.map(({ skin, name }) => ({ face: skin, name })));
    enemy_list.pointerHandler = ({ kind }, index) => {
      const enemy = enemies[index];
      if (kind === 'click' && enemy) void openWith(CommonRoleInfoView, enemy);
    };
    showRewards(goods_list, { items: [...(stage.item_firstawd ?? []), ...(stage.gold_firstawd ?? [])] });
    this.drawNeed(stage.open_lv);
  }

  private get beginsItself(): boolean {
    const { battle_m, st, vip } = m;
    const grade = vip.getAutoVipLv();
    const [first] = (grade && st.getVipLVData(grade)?.auto_challenge) || [];
    const stage = battle_m.getCurBattleId();
    if (!vip.isOpen || !grade || !first || vip.vipGrade < grade || stage < first) return false;
    return isOpenTo(st.getBattleItem(stage)?.open_lv);
  }

  /** Begins anew as long as the player's party asks whether he is ready: the fight would take the question away. */
  private countDown(): void {
    this.stopCounting = pressItself(this.ui.challenge_sure, patience, () => {
      if (m.team_m.party.lessTime === undefined) this.fight(true);
      else this.countDown();
    });
  }

  private drawNeed(need: Need): void {
    const { challenge_sure, txt_openlv, txt_lv } = this.ui;
    const isOpen = isOpenTo(need);
    const [count, level] = need ?? [];
    challenge_sure.visible = isOpen;
    txt_openlv.visible = txt_lv.visible = !isOpen;
    if (isOpen || !level) return;
    const { name = '', rank_lvl = '' } = m.st.GetRoleRankData(level) ?? {};
    txt_openlv.text = `${count === 1 ? '' : `${count}个角色达到`}${name}${rank_lvl}级开启`;
  }

  private fight(byItself: boolean): void {
    m.vip.isAutoBattle = byItself;
    this.onHide();
    void m.battle_m.startBattle();
  }

  private goToLevels(): void {
    this.onHide();
    void m.YMain.showExpPool();
  }
}

/** The fight opens with so many heroes of a level. */
type Need = IT_instanceplot['open_lv'];

function isOpenTo([count, level]: NonNullable<Need> | [] = []): boolean {
  const heroes = m.role_m.getRolesArr() ?? [];
  return !count || !level || heroes.filter(({ grade }) => grade >= level).length >= count;
}

function enemyOf(id: number): Enemy[] {
  const name = m.st.getMosterName(id);
  return name ? [{ id, name, skin: m.st.getMonsterHeadIcon(id) }] : [];
}
