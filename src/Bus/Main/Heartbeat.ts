import { realClock } from '#engine';

/** ms between two beats when the server names no time. */
const usual = 29_000;

/** Tells the game server again and again that the player is still there. */
export class Heartbeat {
  heartBeatTime = 10_000;

  /** The first reply tells how often to beat from then on. */
  start(): void {
    m.netMgr.request(10010003, { rand: 1 }, ({ data }) => {
      this.heartBeatTime = data.interval ? data.interval * 1000 : usual;
      this.loop();
    });
  }

  stop(): void {
    realClock.clear(this, this.beat);
  }

  /** Empty beats await no reply: they keep the connection open while a player is being created. */
  loop(isEmpty = false): void {
    realClock.loop(this.heartBeatTime, this, this.beat, isEmpty);
  }

  private beat(isEmpty: boolean): void {
    m.netMgr.request(10010003, { rand: 1 }, isEmpty ? undefined : () => ELog.d('heartbeat'));
  }
}
