import type { vorlane_pt } from '#messages';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** A fight of all guilds for one boss, as the server tells it. */
export class Hunt {
  readonly changed = new Signal('changed');
  /** Who is there, by their ids. */
  readonly players = new Map<number, vorlane_pt.Pt_FactionBossRoleInfo>();
  /** What the boss has left to the player; it has fallen then. */
  spoils: vorlane_pt.Sc_10300004 | undefined;

  /** `guild` names the player's own while its record isn't there yet. */
  constructor(
    readonly copy: number,
    public entry?: vorlane_pt.Pt_faction_boss,
    private readonly guild = '',
  ) {}

  get row() {
    return m.st.getGuildBoss(this.copy);
  }

  get ownGuild(): string {
    return m.guild_m.model.system.known()?.faction_name || this.guild;
  }

  follow(entry: vorlane_pt.Pt_faction_boss | undefined): void {
    if (entry?.boss_id !== this.copy) return;
    this.entry = entry;
    this.changed.dispatch();
  }
}
