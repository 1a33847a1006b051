import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import type { EnteringPlayer } from '../../Battle/BossFight/players';
import { FightTrip } from '../../Common/fights/FightTrip';
import { coverWhile } from '../../Common/touch/coverWhile';

/** ms from the boss's fall to the result, and ms that leaving waits for the server at most. */
const [moment, patience] = [1200, 1500];

type Phase = 'outside' | 'entering' | 'fighting' | 'result';

/** A fight for the most damage, as the server tells it. */
interface Race {
  readonly copy: number;
  /** Who is there, by their ids. */
  readonly players: Map<number, EnteringPlayer>;
  /** What the boss has left to the player; it has fallen then. */
  readonly spoils: object | undefined;
}

type Joined = Answer<{ readonly role_info: readonly EnteringPlayer[] }>;

/** The way to a boss whom everybody may hit, and back, and what the server tells meanwhile. */
export abstract class RaceFight<R extends Race> {
  /** The present fight, or the last one. */
  abstract race: R;
  private phase: Phase = 'outside';
  private listeners: readonly (() => void)[] = [];
  private readonly trip = new FightTrip({
    start: async (isOn, leave) => {
      const isSetUp = await this.start(isOn, leave);
      // who can't see the fight isn't there
      if (!isSetUp && isOn()) void this.quit(this.race);
      return isSetUp;
    },
    stop: () => this.stop(),
    home: () => this.home(),
  });

  constructor(private readonly home: () => unknown) {}

  /** Hears what the server tells of the fight, in which others come and go until the boss falls. */
  protected abstract hear(race: R): (() => void)[];
  /** Tells the server that the player is no longer there. */
  protected abstract quit(race: R): Promise<Answer<unknown>>;
  /** Shows the buttons of the fight: without them nobody gets out. */
  protected abstract showScreen(race: R): Promise<boolean>;
  protected abstract setUp(race: R): Promise<boolean>;
  /** Closes what the fight asks the player: it is over. */
  protected abstract closeDialogs(): void;
  /** False when the result can't be shown. */
  protected abstract showResult(race: R): Promise<boolean>;
  protected abstract hideScreens(): void;

  /** The fight goes on, or the way there. */
  get isOn(): boolean {
    return this.phase === 'entering' || this.phase === 'fighting';
  }

  /** Asks to be let in; one request at a time. */
  protected async begin(race: R, join: () => Promise<Joined>): Promise<Joined | undefined> {
    if (this.phase !== 'outside') return undefined;
    this.phase = 'entering';
    this.race = race;
    // the boss may fall while the way is still under way
    this.listeners = this.hear(race);
    const answer = await coverWhile(join());
    if (answer.ok) {
      this.welcome(answer.data.role_info);
      void this.trip.go();
    } else {
      this.forget();
      // the server may have let him in without his hearing of it
      if (answer.timedOut) void this.quit(race);
    }
    return answer;
  }

  /** Leaves before the boss has fallen; if it falls meanwhile, the player sees the result first. */
  async leave(): Promise<void> {
    if (!this.isOn) return;
    const left = this.quit(this.race);
    await Promise.race([left, pause(patience)]);
    if (this.isOn) await this.trip.end();
    explain(await left);
  }

  /** Closes the result. */
  end(): Promise<void> {
    return this.trip.end();
  }

  /** Shows others who have come; before the fight is set up they wait for it. */
  protected welcome(players: readonly EnteringPlayer[]): void {
    for (const player of players) this.race.players.set(player.play_id, player);
    if (this.phase === 'fighting') m.battle_m.onBossFightPlayerEnter(players);
  }

  protected sayGoodbye(player: number): void {
    this.race.players.delete(player);
    m.battle_m.onBossFightPlayerLeave(player);
  }

  /** The boss has fallen, and `spoils` of the race are known. */
  protected onFall(): void {
    if (this.phase === 'fighting') void this.showFall();
  }

  private async start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    const { race } = this;
    leave();
    if (!(await this.showScreen(race)) || !isOn()) return false;
    if (!(await this.setUp(race)) || !isOn()) return false;
    this.phase = 'fighting';
    this.welcome([...race.players.values()]);
    if (race.spoils) void this.showFall();
    return true;
  }

  private async showFall(): Promise<void> {
    this.phase = 'result';
    this.closeDialogs();
    m.bossCommon_m.closeDialogs();
    m.common_tips.hideTipsDialog();
    void m.battle_m.onMutiPlayerBossDead();
    await pause(moment);
    if (this.trip.isAway && !(await this.showResult(this.race))) await this.trip.end();
  }

  private async stop(): Promise<void> {
    this.forget();
    this.hideScreens();
    m.bossCommon_m.closeDialogs();
    await m.battle_m.stopMpBossFight();
    m.YMain.resetHp();
  }

  private forget(): void {
    this.phase = 'outside';
    for (const end of this.listeners) end();
    this.listeners = [];
  }
}
