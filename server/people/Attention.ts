import { isBusy } from '../common/busy';
import { pick } from '../common/chance';
import { dayStart, now } from '../game/clock';
import type { Game } from '../game/Game';
import { once } from '../game/once';

/** Seconds between two things that people begin with a player: while he plays, and while he is away. */
const pauses = { here: 3 * 60, away: 12 * 3600 };

/** The one attention that all people together have for a player, whatever they want of him. */
export class Attention {
  private static readonly all = once((_: Game) => new Map<number, Attention>());
  private last = 0;
  /** What he has heard, from whomever, and on which day he last did. */
  private readonly heard = new Map<string, number>();

  private constructor(
    private readonly game: Game,
    private readonly role_id: number,
  ) {}

  static of(game: Game, role_id: number): Attention {
    const all = Attention.all(game);
    const attention = all.get(role_id) ?? new Attention(game, role_id);
    all.set(role_id, attention);
    return attention;
  }

  /** True when somebody may begin something now; for a while nobody else may then. */
  take(): boolean {
    const client = this.game.clientOf(this.role_id);
    const pause = client ? pauses.here : pauses.away;
    if (now() - this.last < pause || (client && isBusy(client))) return false;
    this.last = now();
    return true;
  }

  /** The line that the player hasn't heard for longest; none when he has heard them all today. */
  choose(lines: readonly string[]): string | undefined {
    const today = dayStart();
    const lastDay = (line: string): number => this.heard.get(line) ?? 0;
    const longest = Math.min(...lines.map(lastDay));
    if (longest >= today) return undefined;
    const line = pick(lines.filter((one) => lastDay(one) === longest));
    if (line) this.heard.set(line, today);
    return line;
  }
}
