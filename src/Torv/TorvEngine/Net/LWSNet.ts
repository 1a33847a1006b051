import { readFrame, writeFrame } from '../../TorvCore/Net/frame';
import type { NetFrame, RouteEntry } from '../../TorvCore/Net/INet';
import { SocketEventType, WebSkNet } from '../../TorvCore/Net/WebSkNet';
import { LEventMgr } from '../Event/LEventMgr';

/** Protocol id → its message types. */
export type RouteMap = Readonly<Record<string, RouteEntry>>;

type FrameCallback = (frame: NetFrame) => void;

/** Unanswered callbacks that are kept for one protocol id. */
const maxPending = 200;

/** The game server's protocol: numbered requests, their replies, and pushes as events named by protocol id. */
export class LWSNet extends WebSkNet {
  /** Number of the next request. */
  private reqId = 1;
  /** Callbacks by protocol id and request number. An id's table stays: it tells replies from pushes. */
  private readonly reqMap = new Map<number, Map<number, FrameCallback>>();
  private readonly eventMgr = new LEventMgr();

  constructor(private readonly routeMap: RouteMap) {
    super();
    this.onSkEvent(SocketEventType.ON_MSG, this.onMsg, false, this);
  }

  override getEventMgr(): LEventMgr {
    return this.eventMgr;
  }

  /** With a callback the request is numbered and awaits its reply; without one it carries 0. */
  request(route: string | number, data: object, cb?: FrameCallback): void {
    const entry = this.routeMap[route];
    if (!entry?.encoder) {
      ELog.e(`协议不存在:${route}`);
      return;
    }
    const reqId = cb ? this.reqId++ : 0;
    if (cb) this.keepCallback(entry.id, reqId, cb);
    this.send(this.encodeHandler(entry, reqId, data));
  }

  encodeHandler({ id, encoder }: RouteEntry, reqId = 0, data: object): Uint8Array<ArrayBuffer> | undefined {
    const fault = encoder?.verify(data);
    if (!encoder || fault) {
      ELog.e(`${id}: ${fault}`);
      return undefined;
    }
    return writeFrame({ id, reqId, body: encoder.encode(data).finish() });
  }

  override decodeHandler(message: unknown): NetFrame | undefined {
    const frame = message instanceof ArrayBuffer ? readFrame(new Uint8Array(message)) : undefined;
    if (!frame) {
      ELog.e('数据有误：a message without protocol id and request number');
      return undefined;
    }
    const { id, reqId, body } = frame;
    const decoder = this.routeMap[id]?.decoder;
    if (!decoder) {
      ELog.e(`协议不存在：protoId${id},route:${id}`);
      return undefined;
    }
    try {
      const data = decoder.decode(body);
      const fault = decoder.verify(data);
      if (fault) throw new Error(fault);
      return { route: String(id), reqId, data };
    } catch (error) {
      ELog.e(`数据有误：protoId:${id},err:${error}`);
      return undefined;
    }
  }

  /** A reply goes to its callback, everything else to the listeners of its id. */
  onMsg(frame: NetFrame): void {
    const pending = this.reqMap.get(Number(frame.route));
    if (!pending || frame.reqId === 0) {
      this.eventMgr.event(frame.route, frame);
      return;
    }
    const cb = pending.get(frame.reqId);
    pending.delete(frame.reqId);
    cb?.(frame);
  }

  private keepCallback(id: number, reqId: number, cb: FrameCallback): void {
    const pending = this.reqMap.get(id) ?? new Map<number, FrameCallback>();
    this.reqMap.set(id, pending.set(reqId, cb));
    const [oldest] = pending.keys();
    if (oldest !== undefined && pending.size > maxPending) pending.delete(oldest);
  }
}
