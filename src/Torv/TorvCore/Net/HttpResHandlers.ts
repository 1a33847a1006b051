/** Turns a finished request into the reply's value. */
export interface HttpResHandler {
  handleRes(transport: XMLHttpRequest): unknown;
}

/** For the response type "json", which the browser has parsed. */
export class JSONResHandler implements HttpResHandler {
  handleRes(transport: XMLHttpRequest): unknown {
    return transport.response ?? undefined;
  }
}

/** For JSON that arrives as text; a body that is none gives nothing. */
export class TextResHandler implements HttpResHandler {
  handleRes(transport: XMLHttpRequest): unknown {
    try {
      return JSON.parse(transport.response);
    } catch {
      return undefined;
    }
  }
}
