/*
 * Sends the requests of the account API through XMLHttpRequest and turns each answer into a value.
 * `init` comes first: it sets the address and the defaults, and registers the handlers that read
 * the answers. Once a request has loaded, `readAnswer` checks its status and `handleResponse`
 * picks the handler by response type. Requests share only these settings and the handler map, so
 * several can run at once.
 */
import { isNullString, isString } from '../utils/TypeUtil';
import { objToForm } from '../utils/web';
import { describe } from './describe';
import { type HttpResHandler, JSONResHandler, TextResHandler } from './HttpResHandlers';

export type HeaderMap = Readonly<Record<string, string>>;
type OnFailure = (text: string, event: Event) => void;

/** Posts the requests of the account API. */
export class Http {
  /** After this many ms without an answer a request has failed. */
  timeOut = 10_000;
  private url = '';
  private responseType: XMLHttpRequestResponseType = 'text';
  private defaultHeader: HeaderMap = {};
  private readonly resHandlerMap = new Map<string, HttpResHandler>();

  init(
    host: string,
    port?: string | number,
    responseType?: XMLHttpRequestResponseType,
    headerMap?: HeaderMap,
  ): void {
    this.url = port ? `${host}:${port}` : host;
    this.responseType = responseType || 'text';
    this.defaultHeader = { ...headerMap };
    // A second `init` changes the address and headers but keeps the handlers: a type that is
    // already registered only logs a warning.
    this.registResHandler('json', new JSONResHandler());
    this.registResHandler('text', new TextResHandler());
  }

  /** Sends one request; exactly one of the first three callbacks follows. */
  request(
    route: string,
    data: object | string,
    method = 'POST',
    onReqResponsed?: (reply: unknown, event: Event) => void,
    onReqError?: OnFailure,
    onReqAbort?: OnFailure,
    onReqProgress?: (fraction: number, event: Event) => void,
    url = this.url,
    responseType = this.responseType,
    headerMap?: HeaderMap,
  ): void {
    const transport = new XMLHttpRequest();
    transport.open(method, `${url}/${route}`);
    transport.withCredentials = true;
    transport.timeout = this.timeOut;
    transport.responseType = responseType;
    // A request's own header replaces the default of the same spelling. Names that differ only in
    // case are both set, and the browser joins their values.
    const headers: HeaderMap = { ...this.defaultHeader, ...headerMap };
    for (const [name, value] of Object.entries(headers)) transport.setRequestHeader(name, value);

    const onError = (event: Event): void => {
      const text = `Request failed Status:${transport.status} text:${transport.statusText}`;
      ELog.d(`http error:${text}`, route);
      onReqError?.(text, event);
    };
    // A status such as 500 also ends here, not in `onReqError`: the callback then gets undefined
    // as its reply.
    transport.onload = (event) => onReqResponsed?.(this.readAnswer(route, transport), event);
    transport.onerror = onError;
    transport.ontimeout = onError;
    transport.onabort = (event) => {
      ELog.d('http onabort:', route);
      onReqAbort?.('Request was aborted by user', event);
    };
    transport.onprogress = (event) => {
      ELog.d('http onprogress:', route, event.loaded);
      // Counts the bytes of the reply: 512 of 2048 give 0.25. Without a known length `total` is 0,
      // so no fraction is reported.
      if (event.lengthComputable) onReqProgress?.(event.loaded / event.total, event);
    };

    ELog.d('http req:', route, describe(data));
    transport.send(isString(data) ? data : this.encode(data, headers));
  }

  registResHandler(type: string, handler: HttpResHandler): void {
    if (isNullString(type)) ELog.w('type is null');
    else if (this.resHandlerMap.has(type)) ELog.w(`该类型的处理器已经注册：${type}`);
    else this.resHandlerMap.set(type, handler);
  }

  handleResponse(responseType: string, transport: XMLHttpRequest): unknown {
    const handler = this.resHandlerMap.get(responseType);
    if (!handler) ELog.e('no such type handler', responseType);
    return handler?.handleRes(transport);
  }

  /** The reply's value; nothing for a status that is no success. */
  private readAnswer(route: string, transport: XMLHttpRequest): unknown {
    // Schemes without HTTP statuses, such as `file:`, report 0 even when they have loaded, so 0
    // counts as success.
    const status = transport.status || 200;
    if (status !== 200 && status !== 204) {
      ELog.e(`[${status}]${transport.statusText}:${transport.responseURL}`);
      return undefined;
    }
    const reply = this.handleResponse(transport.responseType, transport);
    ELog.d('http onload:', route, status, describe(reply));
    return reply;
  }

  private encode(data: object, headers: HeaderMap): string {
    // The match is exact: with a charset appended the same type falls to JSON, as does the
    // `text/plain` of signed requests.
    return headers['Content-Type'] === 'application/x-www-form-urlencoded'
      ? objToForm(data)
      : JSON.stringify(data);
  }
}
