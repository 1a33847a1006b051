import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { RaceFight } from '../../BossCommon/contest/RaceFight';
import { GuildBossBattleView } from '../UI/GuildBossBattleView';
import { GuildBossCheerView } from '../UI/GuildBossCheerView';
import { Hunt } from './Hunt';

/** The way to a guild boss and back. */
export class HuntFight extends RaceFight<Hunt> {
  override race = new Hunt(0);

  /** `guild` as in `Hunt`. */
  enter(entry: vorlane_pt.Pt_faction_boss, guild?: string): Promise<Answer<unknown> | undefined> {
    const hunt = new Hunt(entry.boss_id, entry, guild);
    return this.begin(hunt, () => ask(10300005, { id: hunt.copy }));
  }

  protected override hear(hunt: Hunt) {
    return [
      hear(10300001, ({ list: [entry] }) => hunt.follow(entry)),
      hear(10300004, (push) => {
        hunt.spoils = push;
        this.onFall();
      }),
      hear(10300005, ({ role_info }) => this.welcome(role_info)),
      hear(10300006, ({ player_id }) => this.sayGoodbye(player_id)),
    ];
  }

  protected override quit({ copy }: Hunt) {
    return ask(10300006, { id: copy });
  }

  protected override async showScreen(): Promise<boolean> {
    return Boolean(await m.uiMgr.showUI(GuildBossBattleView));
  }

  protected override async setUp({ row }: Hunt): Promise<boolean> {
    const boss = row?.boss_id[0]?.[0];
    if (!row || boss === undefined) return false;
    return m.battle_m.startMutiPlayerBossFight(row.map_id, boss, false, (shares) =>
      m.YMain.set_hp_perc(shares),
    );
  }

  protected override closeDialogs(): void {
    m.uiMgr.getUI(GuildBossBattleView)?.hideExitBtn();
    m.uiMgr.hideUI(GuildBossCheerView);
  }

  protected override async showResult({ spoils }: Hunt): Promise<boolean> {
    const screen = m.uiMgr.getUI(GuildBossBattleView);
    if (!screen?.isShow() || !spoils) return false;
    screen.showWin(spoils);
    return true;
  }

  protected override hideScreens(): void {
    for (const view of [GuildBossCheerView, GuildBossBattleView]) m.uiMgr.hideUI(view);
  }
}
