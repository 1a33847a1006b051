import type { vorlane_pt } from '#messages';
import { ECopy } from '#src/Const/ECopy';
import { EVipFunction, type InspireSetting } from '#src/Const/vip';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Lookout } from '../../BossCommon/contest/Lookout';
import { onceInGame } from '../../Common/opening/onceInGame';
import { BossState } from '../GuildConst';
import type { GuildModel } from '../GuildModel';
import { GuildBossCheerView } from '../UI/GuildBossCheerView';
import { GuildBossView } from '../UI/GuildBossView';
import { HuntFight } from './HuntFight';

type Entry = vorlane_pt.Pt_faction_boss;

/** What the player wants who asks for the cheers. */
const [look, cheer] = [1, 2];
/** Row of `cfg_inspire`. */
const inspireRow = 6;

/** The bosses that all guilds hunt: who has come, the way to him, and the cheers for one's own guild. */
export class GuildBosses {
  readonly fight = new HuntFight(() => this.goHome());
  /** Cheers for the present life of the boss who is fought. */
  readonly cheers = new Held(10300003, { id: look, boss_id: 0 });
  readonly lookout = new Lookout(() => this.model.bosses.load());
  private autoInspire: InspireSetting | undefined;

  constructor(private readonly model: GuildModel) {}

  /** From the lowest to the highest. */
  get list(): readonly Entry[] {
    return (this.model.bosses.value?.list ?? []).toSorted((a, b) => a.boss_id - b.boss_id);
  }

  /** What cheers cost and bring. */
  get inspires() {
    return m.st.getInspireData(inspireRow);
  }

  /** Follows the bosses outside of their fights, and says who has come. */
  listen(): void {
    hear(10300001, ({ list }) => {
      for (const entry of list) this.update(entry);
      const [first] = list;
      if (first?.type === BossState.open && !this.fight.isOn) this.announce(first);
    });
  }

  /** Leads back into a fight that a lost connection has broken off. */
  resume(): void {
    hear(10300007, ({ boss, faction_name }) => {
      if (!boss || !m.st.getGuildBoss(boss.boss_id)) return;
      onceInGame(() => this.join(boss, faction_name).then((answer) => answer && explain(answer)), this);
    });
  }

  /** Leads into the fight, and gives the cheers that the player has set for his VIP grade. */
  async join(entry: Entry, guild?: string): Promise<Answer<unknown> | undefined> {
    // those for another boss had another price
    this.cheers.forget();
    const answer = await this.fight.enter(entry, guild);
    if (answer?.ok) void this.cheerOn(entry.boss_id);
    return answer;
  }

  /** Opens what sells cheers. */
  async showCheers(): Promise<void> {
    if (this.fight.isOn) await m.uiMgr.showUI(GuildBossCheerView);
  }

  /** Learns how many cheers there are. */
  countCheers(): Promise<Answer<unknown>> {
    return this.cheers.load({ id: look, boss_id: this.fight.race.copy });
  }

  cheer(): Promise<Answer<unknown>> {
    return this.cheers.load({ id: cheer, boss_id: this.fight.race.copy });
  }

  chooseVip(): void {
    void m.vip.openVipFuntion(ECopy.GuildBoss, (_, setting) => {
      if (setting.type === EVipFunction.AUTON_INSPIRE) this.autoInspire = setting;
    });
  }

  private update(entry: Entry): void {
    const { bosses } = this.model;
    const list = bosses.value?.list;
    const place = list?.findIndex(({ boss_id }) => boss_id === entry.boss_id) ?? -1;
    if (!list || place < 0) return;
    list[place] = entry;
    bosses.set();
  }

  private announce(entry: Entry): void {
    const row = m.st.getGuildBoss(entry.boss_id);
    const goTo = async (): Promise<void> => {
      const answer = await this.join(entry);
      if (answer) explain(answer);
    };
    if (row) void m.bossCommon_m.addOneBossRelifeUI(entry.boss_id, row.intance_type, goTo);
  }

  private async cheerOn(boss_id: number): Promise<void> {
    const answer = await this.cheers.load({ id: look, boss_id });
    const { isAutoAction = false, percent = 0 } = this.autoInspire ?? {};
    if (!answer.ok || !isAutoAction) return;
    const { inspire1 = [], limit = 0 } = this.inspires ?? {};
    const left = Math.min(inspire1.length - answer.data.times, limit - answer.data.all_times);
    const cheers = Array.from({ length: Math.max(0, Math.min(percent, left)) }, () => this.cheer());
    const refused = (await Promise.all(cheers)).find(({ ok }) => !ok);
    if (refused) explain(refused);
  }

  private async goHome(): Promise<void> {
    await m.main_m.showMainScene();
    if (m.guild_m.isGuild) await m.guild_m.showWindow(GuildBossView);
  }
}
