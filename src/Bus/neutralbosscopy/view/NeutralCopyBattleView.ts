import { NeutralCopyBattleViewLayout } from '#layouts/Scenes/NeutralCopy/NeutralCopyBattleView';
import { ResConfig } from '#src/Config/ResConfig';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { barOf } from '../../BossCommon/barOf';
import { chat, shield } from '../../BossCommon/contest/sideButtons';
import { BossRaceView, type Racer } from '../../BossCommon/UI/BossRaceView';
import { showRewards } from '../../Common/goods/showRewards';
import type { Race } from '../Race';
import { NeutralAwardDialog } from './NeutralAwardDialog';

/** Where the boss's life shows. */
const barPlace = { top: 216, centerX: -20 };

/** Over the fight for a neutral boss. */
export class NeutralCopyBattleView extends BossRaceView<NeutralCopyBattleViewLayout> {
  static readonly _name = 'NeutralCopyBattleView';
  static readonly layout = NeutralCopyBattleViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.headicon, ResConfig.engineUIRes.atlas.goods];
  protected override readonly question =
    '是否确认退出副本，在当前副本Boss被击杀之前再次进入将不消耗挑战次数，伤害第一，伤害第二，其他排名的玩家获取不同奖励';
  private race: Race | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const showAwards = (): void => void openWith(NeutralAwardDialog, m.neutral_m.fight.race.copy);
    this.ui.box_award.on('click', showAwards, this);
    this.ui.right_light.setBtnList([
      { icon: 'uiRes/guild/icon_hearten.png', title: '鼓 舞', cb: () => void m.neutral_m.showInspire() },
      shield,
      { icon: 'uiRes/topFrame/icon_001.png', title: '奖励总览', cb: showAwards },
      chat,
    ]);
  }

  override afterShow(): void {
    this.race = m.neutral_m.fight.race;
    super.afterShow();
    this.race.changed.add(this.redraw, this);
    showRewards(this.ui.list_award, {
      genes: this.row?.gene_show.map(([gene, star, level]) => [gene, star, level, 1]) ?? [],
    });
  }

  override afterHide(): void {
    this.race?.changed.remove(this.redraw, this);
    super.afterHide();
  }

  protected override get racers(): readonly Racer[] {
    return (this.race?.ranking ?? []).map(({ play_id: id, nickname: name, hurt }) => ({ id, name, hurt }));
  }

  protected override get own(): number | undefined {
    return m.YMain.plyId;
  }

  protected override get boss() {
    return { ...barOf(this.row?.boss_id[0]), bloodNum: this.row?.blood_num, ...barPlace };
  }

  protected override get life() {
    return this.race ?? {};
  }

  protected override leave(): void {
    void m.neutral_m.fight.leave();
  }

  protected override draw(): void {
    super.draw();
    const { inspire } = this.ui;
    const count = this.race?.inspires ?? 0;
    inspire.visible = count > 0;
    this.setBtnTxt(inspire, `伤害和生命+${count * 10}%`);
  }

  private get row() {
    return m.st.getNeutralCopyItem(this.race?.copy);
  }
}
