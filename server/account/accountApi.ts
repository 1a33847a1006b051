import type { IncomingMessage, ServerResponse } from 'node:http';
import { ValiError } from 'valibot';
import { Tickets } from '../Tickets';
import { RateLimit } from './RateLimit';
import { type AccountRoutes, refusal, type Visitor } from './routes';

/** Answers the requests that are its own and passes on the others. */
export type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

const cookieName = 'vorlane_session';
const day = 24 * 60 * 60 * 1000;
/** Bytes of the largest request. */
const maxBody = 100_000;

/** Serves the account API to POST requests, whose path is the route. */
export function accountApi(routes: AccountRoutes): Middleware {
  const sessions = new Tickets<ReadonlySet<number>>(day);
  const requests = new RateLimit(600, 60_000);

  return (request, response, next) => {
    const path = request.url?.replace(/^\/|\?.*$/g, '') ?? '';
    const answer = isRoute(path) ? routes[path] : undefined;
    if (request.method !== 'POST' || !answer) {
      next();
      return;
    }
    const address = request.socket.remoteAddress ?? '';
    requests.use(address);
    const reply = requests.isReached(address)
      ? Promise.resolve(refusal(5, '请求过于频繁，请稍后再试'))
      : readFields(request).then((fields) => answer(fields, visitorOf(request, response)));
    reply.catch(explain).then((body) => {
      response.setHeader('Content-Type', 'application/json');
      response.end(JSON.stringify(body));
    });
  };

  function isRoute(path: string): path is keyof AccountRoutes {
    return Object.hasOwn(routes, path);
  }

  /** The browser's accounts; a login gives it a new session cookie. */
  function visitorOf(request: IncomingMessage, response: ServerResponse): Visitor {
    const [, key = ''] = new RegExp(`${cookieName}=([\\w-]+)`).exec(request.headers.cookie ?? '') ?? [];
    const accounts = sessions.read(key) ?? new Set();
    return {
      accounts,
      logIn(account) {
        const session = sessions.issue(new Set([...accounts, account]));
        response.setHeader('Set-Cookie', `${cookieName}=${session}; Path=/; HttpOnly; SameSite=Lax`);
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
