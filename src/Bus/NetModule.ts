import { type MessageType, vorlane_pt } from '#messages';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { describe } from '#src/Torv/TorvCore/Net/describe';
import { Http } from '#src/Torv/TorvCore/Net/Http';
import type {
  NetReply,
  PushRoute,
  ReceivedOn,
  ReplyOf,
  ReqInfo,
  RequestOf,
  Route,
  RouteEntry,
} from '#src/Torv/TorvCore/Net/INet';
import { NetMgr } from '#src/Torv/TorvCore/Net/NetMgr';
import { NetReturnCode } from '#src/Torv/TorvCore/Net/NetReturnCode';
import { resultCode } from '#src/Torv/TorvCore/Net/resultCode';
import { isObj, isString } from '#src/Torv/TorvCore/utils/TypeUtil';
import { LWSNet, type RouteMap } from '#src/Torv/TorvEngine/Net/LWSNet';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

const noAnswer = '网络错误';
/** Said when the server refuses something and gives no reason. */
export const noReason = '操作失败，请稍后再试';

/** What a tagged request or listener hears. */
type ResultCallback<Data> = (isOk: boolean, data?: Data, resCode?: number) => void;

/** The game's network: the catalogue's routes, the server's address, and the texts of its errors. */
export class NetModule extends NetMgr implements AppModule {
  static readonly _name = 'netMgr';
  /** Message types by protocol id. */
  routeMap: RouteMap = {};
  netHost = '';
  netPort = '';
  protected override key = import.meta.env.VORLANE_SIGNING_KEY;

  /** Whether the account API, and with it the game socket, is reached over a secure connection. */
  get isHttps(): boolean {
    return this.httpUrl.startsWith('https://');
  }

  start(): void {
    console.log('start');
  }

  afterStart(): void {
    console.log('AfterStart');
    this.initHttp();
    this.initNet();
  }

  stop(): void {
    console.log('Stop');
  }

  initHttp(): Http {
    if (this.http) return this.http;
    const base = m.env.env.httpUrl || import.meta.env.VORLANE_LOCAL_URL;
    this.httpUrl = new URL(base, location.href).href.replace(/\/$/, '');
    this.http = new Http();
    this.http.init(this.httpUrl, undefined, undefined, {
      'Content-Type': 'application/x-www-form-urlencoded',
    });
    return this.http;
  }

  initNet(): LWSNet {
    this.routeMap = this.initRouteMap();
    this.net ??= new LWSNet(this.routeMap);
    return this.net;
  }

  initRouteMap(catalogue: Readonly<Record<string, MessageType>> = vorlane_pt): RouteMap {
    const routes: Record<string, RouteEntry> = {};
    for (const name of Object.keys(catalogue)) {
      const id = /(?:Cs|Sc)_(\d+)/.exec(name)?.[1];
      if (!id) continue;
      routes[id] ??= {
        id: Number(id),
        get encoder() {
          return catalogue[`Cs_${id}`];
        },
        get decoder() {
          return catalogue[`Sc_${id}`];
        },
      };
    }
    return routes;
  }

  /** Only the account API has paths with a "/" inside. */
  override isHttp(route: string): boolean {
    return route.indexOf('/') > 0;
  }

  override getRoute(route: string | number): string {
    return String(route);
  }

  setNetUrl(host: string, port: string): void {
    this.netHost = host;
    this.netPort = port;
  }

  connectNet(connectCb?: (isOk: boolean) => void): void {
    this.net?.connect(this.netHost, this.netPort, connectCb);
  }

  /** Account replies only; what a game reply reports is the feature's to test. */
  override getErr({ isHttp, notShowErr }: ReqInfo, data: unknown): string | undefined {
    if (!isHttp) return undefined;
    const status = isObj(data) && 'status' in data ? data.status : undefined;
    const code = isObj(status) && 'code' in status ? Number(status.code) : undefined;
    if (code === NetReturnCode.SUCCES) return undefined;
    const reason = isObj(status) && 'msg' in status && isString(status.msg) && status.msg;
    const text = code === undefined ? noAnswer : reason || this.getErrByCode(code) || noReason;
    if (!notShowErr) this.showTip(text);
    return text;
  }

  override showNetError(code: number | undefined, params?: readonly unknown[]): void {
    const text = this.getErrByCode(code, params);
    if (text) this.showTip(text);
  }

  /** The text of a result code, with `params` in the places of "$0", "$1" …; codes without a text give none. */
  getErrByCode(code: number | undefined, params?: readonly unknown[]): string | undefined {
    const text = code ? m.st?.table.cfg_error?.rows.get(String(code))?.errorMsg : undefined;
    return params
      ? text?.replace(/\$(\d+)/g, (_, place: string) => String(params[Number(place)] ?? ''))
      : text;
  }

  /**
   * A request whose callback hears whether it succeeded; with a tag it leaves lines in the log. After a time-out
   * `cb` hears false, and a late reply calls it again.
   */
  tagLogReq<R extends Route>(
    route: R,
    data: RequestOf<R>,
    cb?: ResultCallback<ReplyOf<R>>,
    logMsg?: string,
    isMock = false,
  ): void {
    const tag = logMsg && `【${logMsg}】`;
    if (tag) ELog.w(`${tag}请求${route}`);
    const onReply = cb && ((reply: NetReply<ReplyOf<R>>) => this.report(reply, cb, tag, '请求返回'));
    const onTimeOut = (): void => {
      if (tag) ELog.e(`${tag}${route}请求超时`);
      cb?.(false);
    };
    if (isMock) this.mockRequest(route, data, onReply, onTimeOut);
    else this.request(route, data, onReply, onTimeOut);
  }

  /** A push listener that hears whether the push reports success. The result removes just this listener. */
  tagLogOn<R extends PushRoute>(
    route: R,
    cb: ResultCallback<ReceivedOn<R>>,
    logMsg?: string,
    isMock = false,
  ): () => void {
    const tag = logMsg && `【${logMsg}】`;
    if (tag) ELog.w(`${tag}监听:${route}`);
    const onPush = (push: NetReply<ReceivedOn<R>>): void => this.report(push, cb, tag, '推送');
    if (!isMock) return this.on(route, onPush);
    this.mockOn(route, onPush);
    return () => this.mockOff(route, onPush);
  }

  /** Hands on what has arrived, with its result. */
  private report<Data>(
    { route, data }: NetReply<Data>,
    cb: ResultCallback<Data>,
    tag: string | undefined,
    event: string,
  ): void {
    const code = resultCode(data);
    const isOk = code === NetReturnCode.SUCCES;
    if (tag) {
      ELog.w(`${tag}${route}:${event}`, describe(data));
      if (!isOk) ELog.e(`${tag}${event === '推送' ? '推送有错' : ''}`, this.getErrByCode(code));
    }
    cb(isOk, data, code);
  }

  private showTip(text: string): void {
    ELog.w(text);
    refuse(text);
  }
}

declare global {
  interface Registry {
    netMgr: NetModule;
  }
}
