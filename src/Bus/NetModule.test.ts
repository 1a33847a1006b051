import { once } from 'node:events';
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { realClock } from '#engine';
import { vorlane_pt } from '#messages';
import { ask, askOnce } from '#src/Torv/TorvCore/Net/ask';
import { readFrame, writeFrame } from '#src/Torv/TorvCore/Net/frame';
import { SocketEventType } from '#src/Torv/TorvCore/Net/WebSkNet';
import { NetModule } from './NetModule';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../engine/time/clocks'));
vi.stubGlobal('WebSocket', WebSocket);

const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
afterAll(() => server.close());

let netMgr: NetModule;
/** The server's end of the connection. */
let peer: WebSocket;
/** What the server has received. */
let received: Buffer[];

beforeEach(async () => {
  netMgr = new NetModule();
  Object.assign(m, { netMgr });
  received = [];
  netMgr.initNet();
  await connect();
  // what a busy machine took until now is no part of any time-out
  realClock.advance(0);
});

async function connect(): Promise<void> {
  const address = server.address();
  const opened = new Promise((settle) => {
    netMgr.setNetUrl('127.0.0.1', String(typeof address === 'object' && address?.port));
    netMgr.connectNet(settle);
  });
  [peer] = await once(server, 'connection');
  peer.on('message', (message: Buffer) => received.push(message));
  expect(await opened).toBe(true);
}

/** A clock reply as the server sends it. */
function clockFrame(reqId: number, time: number): Uint8Array {
  const body = vorlane_pt.Sc_10000005.encode({ res: { result: 1 }, time }).finish();
  return writeFrame({ id: 10000005, reqId, body });
}

/** Lets everything through that the server has sent so far. */
async function settled(): Promise<void> {
  const pong = new Promise((heard) => netMgr.on(10010004, heard, true));
  peer.send(writeFrame({ id: 10010004, reqId: 0, body: new Uint8Array() }));
  await pong;
}

it('has a route for every message, there and back', () => {
  const routes = Object.entries(netMgr.routeMap).flatMap(([id, { encoder, decoder }]) => [
    ...(encoder ? [`Cs_${id}`] : []),
    ...(decoder ? [`Sc_${id}`] : []),
  ]);
  const messages = Object.keys(vorlane_pt).filter((name) => /^[CS][cs]_\d+$/.test(name));
  expect(routes.sort()).toEqual(messages.sort());
});

describe('frames', () => {
  it('are the id, the request number and the body', () => {
    const entry = netMgr.routeMap[10010001];
    const frame = entry && netMgr.initNet().encodeHandler(entry, 7, {});
    expect([...(frame ?? [])]).toEqual([0x91, 0xbd, 0x98, 0, 7, 0, 0, 0]);
  });

  it('count the requests that await a reply', async () => {
    netMgr.request(10000005, { id: 0 }, () => {});
    netMgr.request(10010003, { rand: 1 });
    netMgr.request(10000005, { id: 0 }, () => {});
    await vi.waitFor(() => expect(received.length).toBe(3));
    expect(received.map((message) => readFrame(message)?.reqId)).toEqual([1, 0, 2]);
  });

  it.each([
    ['is cut short', clockFrame(1, 5).subarray(0, -3)],
    ['lacks its header', writeFrame({ id: 10000005, reqId: 1, body: clockFrame(1, 5).subarray(12) })],
    ['has an unknown id', writeFrame({ id: 99999999, reqId: 1, body: new Uint8Array() })],
    ['has no id', new Uint8Array(3)],
    ['is text', 'hello'],
  ])('that %s are logged and dropped, and the next one works', async (_, broken) => {
    const log = vi.spyOn(ELog, 'e').mockImplementation(() => {});
    const times: number[] = [];
    netMgr.request(10000005, { id: 0 }, ({ data }) => times.push(data.time));
    peer.send(broken);
    peer.send(clockFrame(1, 1234));
    await settled();
    expect(times).toEqual([1234]);
    expect(log).toHaveBeenCalledOnce();
    log.mockRestore();
  });
});

describe('replies and pushes', () => {
  it('with a number go to the request only, those without to the listeners', async () => {
    const heard: string[] = [];
    netMgr.on(10000005, ({ data }) => heard.push(`push ${data.time}`));
    netMgr.request(10000005, { id: 0 }, ({ data }) => heard.push(`reply ${data.time}`));
    for (const reqId of [0, 1, 1, 77]) peer.send(clockFrame(reqId, reqId));
    await settled();
    expect(heard).toEqual(['push 0', 'reply 1']);
  });

  it('are heard by listeners that outlive the socket, until they are removed', async () => {
    const heard: string[] = [];
    const remove = netMgr.on(10010006, () => heard.push('first'));
    netMgr.tagLogOn(10010006, (_, data) => heard.push(`second ${data?.fighting}`));
    await connect();
    const push = writeFrame({
      id: 10010006,
      reqId: 0,
      body: vorlane_pt.Sc_10010006.encode({ fighting: 9 }).finish(),
    });
    peer.send(push);
    await settled();
    remove();
    peer.send(push);
    await settled();
    expect(heard).toEqual(['first', 'second 9', 'second 9']);
  });

  it('cannot be listened to while the socket is closed', async () => {
    const closed = new Promise((settle) => netMgr.getNet()?.onSkEvent(SocketEventType.ON_CLOSE, settle));
    netMgr.getNet()?.disconnect();
    const log = vi.spyOn(ELog, 'e').mockImplementation(() => {});
    const onPush = vi.fn();
    netMgr.on(10010004, onPush);
    expect(log).toHaveBeenCalledWith('网络没连接');
    log.mockRestore();
    await closed;
    await connect();
    await settled();
    expect(onPush).not.toHaveBeenCalled();
  });
});

describe('a request without a timely reply', () => {
  it('times out once, and a late reply still arrives', async () => {
    const heard: unknown[] = [];
    realClock.advance(0);
    netMgr.tagLogReq(10000005, { id: 0 }, (isOk, data, code) => heard.push([isOk, data?.time, code]));
    realClock.advance(9_000);
    expect(heard).toEqual([]);
    realClock.advance(2_000);
    peer.send(clockFrame(1, 5));
    await settled();
    realClock.advance(20_000);
    expect(heard).toEqual([
      [false, undefined, undefined],
      [true, 5, 1],
    ]);
  });

  it('is settled for those who ask', async () => {
    const answer = ask(10000005, { id: 0 });
    realClock.advance(20_000);
    expect(await answer).toEqual({ ok: false, data: undefined, code: undefined, timedOut: true });
  });

  it('is settled at once when the connection is closed', async () => {
    const closed = new Promise((heard) => netMgr.getNet()?.onSkEvent(SocketEventType.ON_CLOSE, heard, true));
    // on a busy machine an earlier test's connection may have come last
    for (const client of server.clients) client.close();
    await closed;
    const answer = ask(10000005, { id: 0 });
    realClock.advance(1_000);
    expect((await answer).timedOut).toBe(true);
  });

  it('never writes its secrets to the log', () => {
    const log = vi.spyOn(ELog, 'e').mockImplementation(() => {});
    netMgr.request(10010001, { account_id: 4711, token: 'secret' }, () => {});
    realClock.advance(11_000);
    expect(log.mock.calls.join()).toMatch(/请求超时,路由：10010001/);
    expect(log.mock.calls.join()).not.toMatch(/4711|secret/);
    log.mockRestore();
  });
});

it('fetches what a red dot needs until it succeeds, once at a time and not at once after a failure', async () => {
  const fetch = vi.fn(async () => ({ ok: false }));
  await Promise.all([askOnce('dot', fetch), askOnce('dot', fetch)]);
  await askOnce('dot', fetch);
  expect(fetch).toHaveBeenCalledTimes(1);
  realClock.advance(30_000);
  fetch.mockResolvedValue({ ok: true });
  await askOnce('dot', fetch);
  realClock.advance(90_000);
  await askOnce('dot', fetch);
  expect(fetch).toHaveBeenCalledTimes(2);
});

it('copies a reply into a model, but only a successful one', () => {
  const kept = { name: 'old', level: 1 };
  const model = { count: 1, flag: true, list: [kept, { name: 'gone', level: 2 }], ids: [1, 2, 3] };
  const reply = { res: { result: 1 }, count: 0, other: 9, list: [{ name: 'new' }], ids: [7] };
  expect(netMgr.copy(model, { res: { result: 5 } })).toBe(false);
  expect([netMgr.copy(null, undefined), netMgr.copy(null, { time: 1 })]).toEqual([false, true]);
  expect(netMgr.copy(model, reply)).toBe(true);
  expect(model).toEqual({ count: 0, flag: true, list: [{ name: 'new', level: 1 }], ids: [7] });
  expect(model.list[0]).toBe(kept);
});
