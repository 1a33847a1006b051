import type { IncomingMessage, ServerResponse } from 'node:http';
import { ValiError } from 'valibot';
import { hostName, isOwnPage } from '../isOwnPage';
import { Tickets } from '../Tickets';
import { type AccountRoutes, refusal, type Visitor } from './routes';

/** Answers the requests that are its own and passes on the others. */
export type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

/** Each account that a browser logs in to has a cookie of its own, so that tabs don't take them from each other. */
const cookies = /vorlane_account_\d+=([\w-]+)/g;

/** Seconds for which a login lasts. */
const day = 24 * 60 * 60;

/** Bytes of the largest request. */
const maxBody = 10_000;

/** Serves the account API to POST requests, whose path is the route. */
export function accountApi(routes: AccountRoutes): Middleware {
  const sessions = new Tickets<number>(day * 1000);

  return (request, response, next) => {
    const path = request.url?.replace(/^\/|\?.*$/g, '') ?? '';
    const answer = isRoute(path) ? routes[path] : undefined;
    if (request.method !== 'POST' || !answer) {
      next();
      return;
    }
    if (!isOwnPage(request)) {
      response.writeHead(403).end();
      return;
    }
    const visitor = visitorOf(request, response);
    const reply = readFields(request).then((fields) => answer(fields, visitor));
    reply.catch(explain).then((body) => {
      response.setHeader('Content-Type', 'application/json');
      response.end(JSON.stringify(body));
    });
  };

  function isRoute(path: string): path is keyof AccountRoutes {
    return Object.hasOwn(routes, path);
  }

  function visitorOf(request: IncomingMessage, response: ServerResponse): Visitor {
    const keys = [...(request.headers.cookie ?? '').matchAll(cookies)].map(([, key = '']) => key);
    return {
      host: hostName(request.headers.host),
      address: request.socket.remoteAddress ?? '',
      accounts: new Set(keys.flatMap((key) => sessions.read(key) ?? [])),
      logIn(account) {
        const cookie = `vorlane_account_${account}=${sessions.issue(account)}`;
        response.setHeader('Set-Cookie', `${cookie}; Path=/; Max-Age=${day}; HttpOnly; SameSite=Lax`);
      },
    };
  }
}

/** The fields of a form, or of JSON sent as text. */
async function readFields(request: IncomingMessage): Promise<unknown> {
  let body = '';
  for await (const chunk of request.setEncoding('utf8')) {
    body += chunk;
    if (body.length > maxBody) throw new SyntaxError('too long');
  }
  const isForm = request.headers['content-type']?.startsWith('application/x-www-form-urlencoded');
  return isForm ? Object.fromEntries(new URLSearchParams(body)) : JSON.parse(body);
}

function explain(error: unknown): object {
  if (error instanceof ValiError || error instanceof SyntaxError) return refusal(4, '请求有误');
  console.error('Account API:', error);
  return refusal(9, '服务器错误');
}
