import { GuildBossBattleViewLayout } from '#layouts/Scenes/Guild/GuildBossBattleView';
import type { vorlane_pt } from '#messages';
import { BOTTOM_Y, chatChannelType } from '#src/Const/chatChannels';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { barOf } from '../../BossCommon/barOf';
import { chat, shield } from '../../BossCommon/contest/sideButtons';
import { BossRaceView, type Racer } from '../../BossCommon/UI/BossRaceView';
import { enterResult } from '../../Common/fights/enterResult';
import { showRewards } from '../../Common/goods/showRewards';
import { itemThing, type Thing } from '../../Common/goods/things';
import type { Hunt } from '../boss/Hunt';
import { guildPictures } from '../guildPictures';

/** Where the boss's life shows: above the squad's own. */
const barPlace = { bottom: 140 };
/** Seconds until the result closes by itself. */
const patience = 15;

/** Over the fight of all guilds for one boss; in the end it shows what he has left. */
export class GuildBossBattleView extends BossRaceView<GuildBossBattleViewLayout> {
  static readonly _name = 'GuildBossBattleView';
  static readonly layout = GuildBossBattleViewLayout;
  static readonly ress = guildPictures;
  protected override readonly question = '确定要退出？';
  protected override readonly yes = '退出';
  private hunt: Hunt | undefined;
  /** What the last hit has brought. */
  private prize: Thing | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { right_list, btn_sure, win_bg, killer_award } = this.ui;
    const cheer = (): void => void m.guild_m.bosses.showCheers();
    const talk = (): void => void m.main_m.openChatView(BOTTOM_Y, chatChannelType.sect);
    right_list.setBtnList([
      { icon: 'uiRes/guild/icon_hearten.png', title: '鼓 舞', cb: cheer },
      shield,
      { ...chat, cb: talk },
    ]);
    btn_sure.on('click', this.confirm, this);
    win_bg.on('click', this.confirm, this);
    killer_award.on('click', () => this.prize?.tip?.(), this);
  }

  override afterShow(): void {
    this.hunt = m.guild_m.bosses.fight.race;
    super.afterShow();
    this.hunt.changed.add(this.redraw, this);
    this.ui.txt_myhurt.text = '';
    this.showResult(false);
  }

  override afterHide(): void {
    this.hunt?.changed.remove(this.redraw, this);
    DateUtil.countdownClearAll(this);
    EffectUtil.remoreEff(this.ui.win_window);
    super.afterHide();
  }

  /** The boss has fallen. */
  showWin(spoils: vorlane_pt.Sc_10300004): void {
    const { ui } = this;
    const { killer_goods, self_goods, faction_gold, contribution, self, faction_name, role_name, rank } =
      spoils;
    ui.win_killer.text = `${faction_name}兵团的${role_name}玩家，击杀了BOSS，获得最后一击大奖`;
    const [prize] = killer_goods.flatMap(({ base_id, num }) => itemThing([base_id, num]));
    ui.killer_award.visible = prize !== undefined;
    if (prize) ui.killer_award.data = { frame: prize.frame, skin: prize.skin, num: prize.num };
    this.prize = prize;
    ui.win_rank.text = rank > 0 ? `兵团第${rank}名` : '';
    ui.win_people.text = `${self?.people_num ?? 0}人参与`;
    ui.win_contribution.text = `+${contribution}`;
    ui.win_funds.text = `+${faction_gold}`;
    showRewards(ui.list_award, { items: self_goods.map(({ base_id, num }) => [base_id, num]) });
    this.showResult(true);
    enterResult(ui.win_window, ui.win_banner);
    DateUtil.countdown(this, patience, (left) => {
      ui.win_time.text = `${left}s`;
      if (left === 0) this.confirm();
    });
  }

  protected override get racers(): readonly Racer[] {
    return (this.hunt?.entry?.list ?? []).map(({ name, hurt }) => ({ id: name, name, hurt }));
  }

  protected override get own(): string | undefined {
    return this.hunt?.ownGuild;
  }

  protected override get boss() {
    const id = this.hunt?.row?.boss_id[0]?.[0];
    const { show_blood: bloodNum, show_isable } = m.st.getMoster(id) ?? {};
    return show_isable === 1 ? { ...barOf(id), bloodNum, ...barPlace } : undefined;
  }

  protected override get life() {
    const { boss_hp: curHp, init_hp: initHp } = this.hunt?.entry ?? {};
    return { curHp, initHp };
  }

  protected override leave(): void {
    void m.guild_m.bosses.fight.leave();
  }

  private showResult(isShown: boolean): void {
    const { win_bg, win_banner, win_window } = this.ui;
    for (const part of [win_bg, win_banner, win_window]) part.visible = isShown;
  }

  private confirm(): void {
    m.tip_m.hideDetail();
    void m.guild_m.bosses.fight.end();
  }
}
