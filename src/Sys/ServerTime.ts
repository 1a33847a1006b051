import { realClock } from '#engine';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** Time in ms between two questions for the server's time. */
const syncInterval = 600_000;

/** The game server's clock, and a beat each second. */
export class ServerTime {
  private static _inst: ServerTime | undefined;
  /** At 05:00 where the server is: what counts by the day has begun anew. */
  static readonly newDay = new Signal('newDay');
  private readonly beat = new Signal('ServerTime');
  /** Set once the clock runs. */
  private interval: number | undefined;
  /** When the present day and week of the game end, in ms; unknown until the server has answered. */
  private ends: { readonly day: number; readonly week: number } | undefined;

  static get inst(): ServerTime {
    ServerTime._inst ??= new ServerTime();
    return ServerTime._inst;
  }

  /** Starts the clock; later calls do nothing. */
  static init(): void {
    ServerTime.inst.run();
  }

  /** In ms since 1970. */
  static get serverTime(): number {
    return DateUtil.serverTime;
  }

  /** When the next day of the game begins, in ms since 1970. */
  static get nextDay(): number {
    return ServerTime.inst.ends?.day ?? morning(1);
  }

  /** When its next week begins. */
  static get nextWeek(): number {
    return ServerTime.inst.ends?.week ?? nextMonday();
  }

  /** Whole seconds until the next day begins. */
  static get untilNewDay(): number {
    return Math.ceil((ServerTime.nextDay - ServerTime.serverTime) / DateUtil.MS_PER_SECOND);
  }

  /** Runs the listener every second. */
  static on(listener: () => void, owner?: object): void {
    ServerTime.inst.beat.add(listener, owner);
  }

  static off(listener: () => void, owner?: object): void {
    ServerTime.inst.beat.remove(listener, owner);
  }

  /** The server's time of day, as "08:05:00". */
  static formet(): string {
    return DateUtil.format_6(ServerTime.serverTime);
  }

  private run(): void {
    if (this.interval) return;
    this.interval = syncInterval;
    this.sync();
    realClock.loop(1000, this, this.onSecond);
    realClock.loop(this.interval, this, this.sync);
  }

  private onSecond(): void {
    this.beat.dispatch();
    this.turnDay();
  }

  private turnDay(): void {
    if (!this.ends || DateUtil.serverTime < this.ends.day) return;
    const { day, week } = this.ends;
    const weekLater = week + 7 * DateUtil.MS_PER_DAY;
    // until the server has told better
    this.ends = { day: day + DateUtil.MS_PER_DAY, week: week > day ? week : weekLater };
    ServerTime.newDay.dispatch();
    this.sync();
  }

  private sync(): void {
    m.netMgr.request(10000005, { id: 0 }, ({ data: { time, new_day, new_week } }) => {
      // A refusal names no time.
      if (!(time > 0)) return;
      DateUtil.setServerTime(time * 1000);
      this.turnDay();
      this.ends = { day: new_day * 1000 || morning(1), week: new_week * 1000 || nextMonday() };
    });
  }
}

/** 05:00 on a later day of the game, for servers that don't tell when it begins: in the zone of the device. */
function morning(days: number): number {
  const day = new Date(DateUtil.serverTime - 5 * DateUtil.MS_PER_HOUR);
  day.setDate(day.getDate() + days);
  return day.setHours(5, 0, 0, 0);
}

function nextMonday(): number {
  const weekday = new Date(morning(0)).getDay();
  return morning(7 - ((weekday + 6) % 7));
}
