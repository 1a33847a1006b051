import SparkMD5 from 'spark-md5';
import { realClock } from '#engine';
import type { LWSNet } from '../../TorvEngine/Net/LWSNet';
import type { AccountRoute } from './AccountApi';
import { describe } from './describe';
import type { HeaderMap, Http } from './Http';
import type {
  NetFrame,
  PushRoute,
  ReceivedOn,
  ReplyCallback,
  ReplyOf,
  ReqInfo,
  RequestOf,
  Route,
} from './INet';
import { MockNet } from './MockNet';
import { NetReturnCode } from './NetReturnCode';
import { reflect } from './reflect';
import { resultCode } from './resultCode';

/** The way to both servers: requests with their replies, and listeners for what the game server pushes. */
export abstract class NetMgr extends MockNet {
  http: Http | undefined;
  /** Base address of the account API. */
  httpUrl = '';
  /** Signs account requests; the same on the server. */
  protected key = '';
  private _reqCount = 0;
  /** Account requests that await their answer. */
  private readonly _reqMap = new Map<number, ReqInfo>();

  abstract isHttp(route: string): boolean;
  /** The error text of a reply, shown to the player where the request allows it. */
  abstract getErr(reqInfo: ReqInfo, data: unknown): string | undefined;
  abstract showNetError(code: number | undefined, params?: readonly unknown[]): void;

  /**
   * Sends one request. `onTimeOut` runs when the game server has not answered in time; a later reply still
   * reaches `cb`. Without `cb` the reply goes to the listeners of the id.
   */
  request<R extends Route>(
    route: R,
    data: RequestOf<R>,
    cb?: ReplyCallback<ReplyOf<R>>,
    onTimeOut?: () => void,
    notShowErr?: boolean,
    headerMap?: HeaderMap,
  ): void;
  request(
    route: Route,
    data: object,
    cb?: ReplyCallback,
    onTimeOut?: () => void,
    notShowErr?: boolean,
    headerMap?: HeaderMap,
  ): void {
    const req = this.getReq(route, data, cb, notShowErr);
    if (!req) return;
    if (req.isHttp && this.http) this.requestHttp(this.http, req, headerMap);
    else if (this.net) this.requestNet(this.net, req, onTimeOut);
    else ELog.e('没有初始化 请求处理模块 http 或者 net');
  }

  /** A signed account request: the payload gets the time and a digest of it. */
  requestWithToken<R extends AccountRoute>(
    route: R,
    data: RequestOf<R>,
    cb?: ReplyCallback<ReplyOf<R>>,
    onTimeOut?: () => void,
  ): void {
    const time = Math.floor(Date.now() / 1000);
    const token = SparkMD5.hash(SparkMD5.hash(`${time}${this.key}`));
    this.request(route, { ...data, time, token }, cb, onTimeOut, true, { 'Content-Type': 'text/plain' });
  }

  getNet(): LWSNet | undefined {
    return this.net;
  }

  /** Listens to the pushes of an id, once the socket is open. The result removes just this listener. */
  on<R extends PushRoute>(
    route: R,
    cb: (push: NetFrame<ReceivedOn<R>>) => void,
    isOnce = false,
    caller?: object,
  ): () => void {
    const net = this.connectedNet();
    net?.onSkEvent(this.getRoute(route), cb, isOnce, caller);
    return () => net?.offSkEvent(this.getRoute(route), cb, caller);
  }

  /** Removes the listener for every caller; without one, all listeners of the id. */
  off<R extends PushRoute>(route: R, cb?: (push: NetFrame<ReceivedOn<R>>) => void): void {
    this.connectedNet()?.offSkEvent(this.getRoute(route), cb);
  }

  offAll(route: PushRoute): void {
    this.connectedNet()?.offAllSkEvent(this.getRoute(route));
  }

  /** Whether the reply reports success; if so the model takes its values, else the player sees the error. */
  copy(model: object | null | undefined, reply: object | undefined): boolean {
    const code = resultCode(reply);
    const isOk = code === NetReturnCode.SUCCES;
    if (isOk) this.reflect(model, reply);
    else this.showNetError(code);
    return isOk;
  }

  reflect(target: object | null | undefined, source: object | null | undefined): void {
    reflect(target, source);
  }

  protected override getReq(
    route: string | number,
    data: object,
    cb?: ReplyCallback,
    notShowErr = false,
  ): ReqInfo | undefined {
    const text = this.getRoute(route);
    const req = { reqId: ++this._reqCount, route: text, data, isHttp: this.isHttp(text), cb, notShowErr };
    if (text) return req;
    ELog.e('route is null');
    return undefined;
  }

  /** Every outcome calls back: without an answer the reply holds no data. */
  private requestHttp(http: Http, req: ReqInfo, headerMap?: HeaderMap): void {
    const { reqId, route, cb } = req;
    const answer = (data: unknown, event: Event): void => {
      this._reqMap.delete(reqId);
      cb?.({ route, data }, this.getErr(req, data), event);
    };
    const fail = (_text: string, event: Event): void => answer(undefined, event);
    this._reqMap.set(reqId, req);
    http.request(route, req.data, 'post', answer, fail, fail, undefined, undefined, undefined, headerMap);
  }

  private requestNet(net: LWSNet, req: ReqInfo, onTimeOut?: () => void): void {
    const { route, data, cb } = req;
    if (!cb) {
      net.request(route, data);
      return;
    }
    // a closed connection brings nothing more: whoever takes several steps would wait for each of them
    realClock.once(net.isConnected() ? this.timeOut : 0, req, () => {
      ELog.e(`!!!!!!!!!!!!请求超时,路由：${route}，数据：${describe(data)}`);
      onTimeOut?.();
    });
    net.request(route, data, (frame) => {
      realClock.clearAll(req);
      cb({ route: frame.route, data: frame.data }, this.getErr(req, frame.data));
    });
  }

  private connectedNet(): LWSNet | undefined {
    if (this.net?.isConnected()) return this.net;
    ELog.e('网络没连接');
    return undefined;
  }
}
