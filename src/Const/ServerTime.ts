import { realClock } from '#engine';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** Time in ms between two questions for the server's time. */
const syncInterval = 600_000;

/** The game server's clock, and a beat each second. */
export class ServerTime {
  private static _inst: ServerTime | undefined;
  /** At 05:00 of the server's clock: what counts by the day has begun anew. */
  static readonly newDay = new Signal('newDay');
  private readonly beat = new Signal('ServerTime');
  /** Set once the clock runs. */
  private interval: number | undefined;
  private day = today();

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

  /** Whole seconds until the next day begins, at 05:00. */
  static get untilNewDay(): number {
    const nextDay = shifted();
    nextDay.setHours(24, 0, 0, 0);
    return Math.ceil((nextDay.getTime() - shifted().getTime()) / DateUtil.MS_PER_SECOND);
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
    const day = today();
    if (day === this.day) return;
    this.day = day;
    ServerTime.newDay.dispatch();
  }

  private sync(): void {
    m.netMgr.request(10000005, { id: 0 }, ({ data: { time } }) => {
      // A refusal names no time.
      if (time > 0) DateUtil.setServerTime(time * 1000);
    });
  }
}

/** The server's clock, put back so that its day changes at 05:00. */
const shifted = (): Date => new Date(DateUtil.serverTime - 5 * DateUtil.MS_PER_HOUR);

/** Day of the month. */
const today = (): number => shifted().getDate();
