/*
 * Plays the server's part for chosen routes: `setMockRequest` stores a reply and its handlers, and
 * `mockRequest` builds the request record and gives it to the handler for its kind. The default
 * handler waits on the clock and then answers through `resMockReq`. Pushes take another way,
 * through the dispatcher of `net`, and do nothing while that is unset. Maps and events are keyed
 * by what `getRoute` returns, so the forms of a route that it maps to one text share an entry.
 */
import { realClock } from '#engine';
import type { LWSNet } from '../../TorvEngine/Net/LWSNet';
import type { Listener } from '../utils/Listeners';
import type { ReplyCallback, ReplyOf, ReqInfo, RequestOf, Route } from './INet';

type MockHandler = (req: ReqInfo, onTimeOut?: () => void) => void;

/** Answers requests and raises pushes without a server, apart from the real ones. */
export abstract class MockNet {
  net: LWSNet | undefined;
  /** After this many ms without a reply a request of the game socket has timed out. */
  timeOut = 10_000;
  protected readonly mockHandleHttpReqMap = new Map<string, MockHandler>();
  protected readonly mockHandleNetRequestMap = new Map<string, MockHandler>();
  protected readonly mockResDataMap = new Map<string, unknown>();

  abstract getRoute(route: string | number): string;
  protected abstract getReq(route: string | number, data: object, cb?: ReplyCallback): ReqInfo | undefined;

  /** Stores a route's reply, given after `resDelay` ms unless a handler of its own answers. */
  setMockRequest(
    route: string | number,
    resData: unknown,
    resDelay = 100,
    handleNetRequest?: MockHandler,
    handleHttpRequest?: MockHandler,
  ): void {
    // The data is looked up when the delay ends, so `setMockReqResData` can still change the
    // answer of a waiting request.
    const answerLater: MockHandler = (req) =>
      realClock.once(resDelay, req, () => this.resMockReq(req, this.getMockReqResData(route)));
    this.setMockReqResData(route, resData);
    // Both maps are filled because the kind of a route is decided only when the request is made.
    this.mockHandleHttpReqMap.set(this.getRoute(route), handleHttpRequest ?? answerLater);
    this.mockHandleNetRequestMap.set(
      this.getRoute(route),
      handleNetRequest ??
        ((req, onTimeOut) => {
          // A late reply still arrives: with a delay of 12000 and a limit of 10000, `onTimeOut`
          // runs at 10 s and the callback at 12 s.
          if (onTimeOut && resDelay >= this.timeOut) realClock.once(this.timeOut, req, onTimeOut);
          answerLater(req);
        }),
    );
  }

  setMockReqResData(route: string | number, resData: unknown): void {
    this.mockResDataMap.set(this.getRoute(route), resData);
  }

  getMockReqResData(route: string | number): unknown {
    return this.mockResDataMap.get(this.getRoute(route));
  }

  mockRequest<R extends Route>(
    route: R,
    data: RequestOf<R>,
    cb?: ReplyCallback<ReplyOf<R>>,
    onTimeOut?: () => void,
  ): void;
  mockRequest(route: Route, data: object, cb?: ReplyCallback, onTimeOut?: () => void): void {
    const req = this.getReq(route, data, cb);
    if (!req) return;
    const handlers = req.isHttp ? this.mockHandleHttpReqMap : this.mockHandleNetRequestMap;
    // A route without a handler gets neither reply nor timeout; data stored by `setMockReqResData`
    // alone does not answer.
    handlers.get(req.route)?.(req, onTimeOut);
  }

  /**
   * Takes the error text from the handler and does not derive it from the data, so a failure code
   * in a mock reply brings no text by itself.
   */
  resMockReq({ route, cb }: ReqInfo, data: unknown, errorMsg?: string): void {
    cb?.({ route, data }, errorMsg);
  }

  mockPush(route: string | number, data: unknown): void {
    this.net?.getEventMgr().event(this.mockEvent(route), { route: this.getRoute(route), data });
  }

  mockOn(route: string | number, cb: Listener, isOnce = false, caller?: object): void {
    this.net?.onSkEvent(this.mockEvent(route), cb, isOnce, caller);
  }

  mockOff(route: string | number, cb?: Listener): void {
    this.net?.offSkEvent(this.mockEvent(route), cb);
  }

  mockOffAll(route: string | number): void {
    this.net?.offAllSkEvent(this.mockEvent(route));
  }

  private mockEvent(route: string | number): string {
    // The prefix keeps mock pushes from listeners of the real id: the route 10030002 becomes
    // `mock10030002`.
    return `mock${this.getRoute(route)}`;
  }
}
