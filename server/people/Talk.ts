import { dayStart, firstHour, now } from '../game/clock';
import type { Game } from '../game/Game';
import { once } from '../game/once';
import type { Person } from './Person';

/** Mean seconds between two lines that somebody begins, in the evening and before it. */
const pauses = { evening: 4 * 60, day: 15 * 60 };
const evening = 19;

/** What goes on in the world channel of one game server. */
export class Talk {
  private static readonly all = once((_: Game) => new Map<number, Talk>());
  private readonly heard = new WeakSet<object>();
  private readonly said = new Set<string>();
  /** Accounts that have asked something today. */
  private readonly askers = new Set<number>();
  private day = 0;
  private next = 0;
  /** Account of whoever spoke last. */
  private last = 0;

  /** The one that somebody takes part in. */
  static of({ game, player: { server_id } }: Person): Talk {
    const talks = Talk.all(game);
    const talk = talks.get(server_id) ?? new Talk();
    talks.set(server_id, talk);
    return talk;
  }

  /** Whether it has been quiet long enough for something new. */
  get isQuiet(): boolean {
    return now() >= this.next;
  }

  /** True once for each line, whoever hears it first. */
  isNews(line: object, speaker: number): boolean {
    if (this.heard.has(line)) return false;
    this.heard.add(line);
    this.last = speaker;
    return true;
  }

  /** Those of the lines that somebody may say now: nobody has today, and the last word wasn't his. */
  open({ player }: Person, lines: readonly string[]): string[] {
    return player.account_id === this.last ? [] : this.unsaid(lines);
  }

  /** Those of the lines that nobody has said today. */
  unsaid(lines: readonly string[]): string[] {
    this.beginDay();
    return lines.filter((line) => !this.said.has(line));
  }

  /** Whether it is the first question of somebody today. */
  isFirstOf(asker: number): boolean {
    this.beginDay();
    if (this.askers.has(asker)) return false;
    this.askers.add(asker);
    return true;
  }

  /** Notes that somebody has said a line. */
  goOn({ player }: Person, line: string): void {
    this.said.add(line);
    this.last = player.account_id;
    const hour = firstHour + (now() - this.day) / 3600;
    this.next = now() + (hour < evening ? pauses.day : pauses.evening) * (0.5 + Math.random());
  }

  private beginDay(): void {
    if (this.day === dayStart()) return;
    this.day = dayStart();
    this.said.clear();
    this.askers.clear();
  }
}
