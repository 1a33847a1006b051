import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import SparkMD5 from 'spark-md5';
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import { vorlane_pt } from '#messages';
import { NetModule } from '#src/Bus/NetModule';
import { readFrame, writeFrame } from '#src/Torv/TorvCore/Net/frame';
import type { HeardId, ReplyOf, RequestOf, SentId } from '#src/Torv/TorvCore/Net/INet';
import { SocketEventType } from '#src/Torv/TorvCore/Net/WebSkNet';
import errors from '../content/tables/errors';
import { readTrial } from '../tools/play/trialFight';
import { ErrorCode } from './game/ErrorCode';
import { type LocalServer, type LocalServerOptions, startLocalServer } from './index';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../engine/time/clocks'));
vi.stubGlobal('WebSocket', WebSocket);

const signingKey = 'key';
let folder: string;
let server: LocalServer;
const pages = createServer((request, response) =>
  server.accountApi(request, response, () => response.writeHead(404).end()),
);

async function start(rules: Partial<LocalServerOptions> = { allowsOrders: true }): Promise<void> {
  server = await startLocalServer({ folder, signingKey, ...rules });
}

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  await start();
  await once(pages.listen(0, '127.0.0.1'), 'listening');
});

afterEach(async () => {
  await server.close();
  pages.closeAllConnections();
  pages.close();
  rmSync(folder, { recursive: true });
});

/** A browser that keeps its cookie. */
class Browser {
  private cookie = '';

  async post(route: string, fields: object, isSigned = false) {
    const address = pages.address();
    const origin = `http://127.0.0.1:${typeof address === 'object' && address?.port}`;
    const form = new URLSearchParams(Object.entries(fields).map(([name, value]) => [name, String(value)]));
    const response = await fetch(`${origin}/${route}`, {
      method: 'POST',
      headers: { Cookie: this.cookie },
      body: isSigned ? JSON.stringify(fields) : form,
    });
    this.cookie = response.headers.get('set-cookie')?.split(';')[0] ?? this.cookie;
    return response.json();
  }

  /** Registers and logs in; the result is the account's id. */
  async logIn(username: string): Promise<number> {
    await this.post('Index/User/register', { username, password: 'secret' });
    const { data } = await this.post('Index/User/login', { username, password: 'secret' });
    return data.account_id;
  }

  /** A token for the game. */
  async admit(account_id: number, ser_id = 1): Promise<string> {
    const { data } = await this.post('Index/User/loginServer', { account_id, ser_id, wss: 0 });
    return data.token;
  }
}

/** A client at the game socket. */
class Player extends NetModule {
  async open(): Promise<this> {
    this.initNet();
    this.setNetUrl('127.0.0.1', String(server.gamePort));
    await new Promise((settle) => this.connectNet(settle));
    return this;
  }

  ask<Id extends SentId & HeardId>(id: Id, payload: RequestOf<Id>): Promise<ReplyOf<Id>> {
    return new Promise((settle) => this.request(id, payload, ({ data }) => settle(data)));
  }

  closed(): Promise<unknown> {
    return new Promise((settle) => this.getNet()?.onSkEvent(SocketEventType.ON_CLOSE, settle));
  }
}

/** Logs in to the game, with a new player the first time. */
async function play(username: string) {
  const browser = new Browser();
  const account_id = await browser.logIn(username);
  const player = await new Player().open();
  const pass = { account_id, token: await browser.admit(account_id) };
  await player.ask(10010002, { ...pass, nickname: username.slice(0, 5), hero_id: 1 });
  const { res, role_info } = await player.ask(10010001, pass);
  expect(res.result).toBe(1);
  return { browser, player, pass, role_info };
}

describe('accounts', () => {
  it('need their own secret', async () => {
    const browser = new Browser();
    const account = { username: 'somebody', password: 'secret' };
    expect(await browser.post('Index/User/login', account)).toMatchObject({ status: { code: 3 } });
    expect(await browser.post('Index/User/register', account)).toMatchObject({ status: { code: 1 } });
    expect(await browser.post('Index/User/register', account)).toMatchObject({ status: { code: 2 } });
    const wrong = { ...account, password: 'wrong' };
    expect(await browser.post('Index/User/login', wrong)).toMatchObject({ status: { code: 3 } });
    expect(await browser.post('Index/User/login', account)).toMatchObject({
      status: { code: 1 },
      data: { total: 14, limit: 10, history_exist: false, server_list: { 0: { status: 1 } } },
    });
  });

  it('are entered without a secret only where people develop the game', async () => {
    const sitDown = () => new Browser().post('Index/User/seat', { as: 'rich' }, true);
    await expect(sitDown()).rejects.toThrow('JSON');
    await server.close();
    await start({ givesSeats: true });
    expect(await sitDown()).toMatchObject({ status: { code: 1 }, data: { history_exist: true } });
  });

  it('are not needed where people develop the game, to see any fight', async () => {
    await server.close();
    await start({ givesSeats: true });
    const fight = readTrial(new URLSearchParams('fight=403105&own=1,5,2@20&enemy=600803,600803'));
    const { data } = await new Browser().post('Index/User/fight', { ...fight }, true);
    const { war_heros, bs } = vorlane_pt.Pt_war_command.decode(Buffer.from(data, 'base64'));
    expect(war_heros.map(({ heroatt }) => heroatt?.hero_id)).toEqual([2, 5, 1, 600803, 600803]);
    expect(bs.length).toBeGreaterThan(10);
  });

  it('can be guessed at only a few times, and not by a crowd at once; their owner still gets in', async () => {
    const owner = new Browser();
    const account_id = await owner.logIn('somebody');
    const attempt = { username: 'somebody', password: 'guess' };
    const guesses = Array.from({ length: 30 }, () => new Browser().post('Index/User/login', attempt));
    const codes = (await Promise.all(guesses)).map(({ status }) => status.code);
    expect([3, 5].map((code) => codes.filter((found) => found === code).length)).toEqual([10, 20]);
    expect(await owner.logIn('somebody')).toBe(account_id);
  });

  it('get tokens for themselves and for open servers only', async () => {
    const browser = new Browser();
    const account_id = await browser.logIn('somebody');
    const ask = { account_id, ser_id: 1, wss: 0 };
    expect(await new Browser().post('Index/User/loginServer', ask)).toMatchObject({ status: { code: 6 } });
    const closed = { ...ask, ser_id: 6 };
    expect(await browser.post('Index/User/loginServer', closed)).toMatchObject({ status: { code: 7 } });
    const data = { ip: '127.0.0.1', port: server.gamePort };
    expect(await browser.post('Index/User/loginServer', ask)).toMatchObject({ status: { code: 1 }, data });
  });

  it('read the server list with a fresh signature', async () => {
    const read = (time: number, key: string) => {
      const token = SparkMD5.hash(SparkMD5.hash(`${time}${key}`)).toUpperCase();
      return new Browser().post('Index/Server/ServerList', { page: 2, time, token }, true);
    };
    const now = Math.floor(Date.now() / 1000);
    expect((await read(now, signingKey)).data.data).toHaveLength(4);
    expect(await read(now, 'other')).toMatchObject({ status: { code: 4 } });
    expect((await read(now - 12 * 3600, signingKey)).data.data).toHaveLength(4);
    expect(await read(now - 36 * 3600, signingKey)).toMatchObject({ status: { code: 4 } });
  });

  it('find players of their own server by a part of the name', async () => {
    const { browser, role_info } = await play('流浪者甲');
    (await play('流浪者乙')).player.getNet()?.disconnect();
    await vi.waitFor(async () => {
      const found = await browser.post('Index/User/find', { key: '流浪', limit: 10 });
      expect(found.data).toEqual([
        { role_id: role_info?.role_id, role_nickname: '流浪者甲', hero_id: 1, role_lv: 1, role_state: 0 },
        expect.objectContaining({ role_nickname: '流浪者乙' }),
      ]);
      expect(found.data[1].role_state).toBeGreaterThan(0);
    });
    expect((await browser.post('Index/User/find', { key: '甲', limit: 10 })).data).toHaveLength(1);
    expect(await browser.post('Index/User/find', { key: '甲', limit: 1e9 })).toMatchObject({
      status: { code: 4 },
    });
    expect(await new Browser().post('Index/User/find', { key: '甲', limit: 10 })).toMatchObject({
      status: { code: 6 },
    });
  });

  it('are out of reach for pages of other websites, and so is the game', async () => {
    const address = pages.address();
    const port = typeof address === 'object' && address?.port;
    const get = async (origin: string) => {
      const post = { method: 'POST', headers: { Origin: origin }, body: '{}' };
      const { status } = await fetch(`http://127.0.0.1:${port}/Index/User/login`, post);
      const socket = new WebSocket(`ws://127.0.0.1:${server.gamePort}`, { origin });
      const isOpen = await once(socket, 'open').then(
        () => true,
        () => false,
      );
      socket.terminate();
      return [status, isOpen];
    };
    expect(await get(`http://127.0.0.1:${port}`)).toEqual([200, true]);
    expect(await get('http://127.0.0.1.example.com')).toEqual([403, false]);
    expect(await get('null')).toEqual([403, false]);
  });

  it('can be entered though others at the same address ask for nothing without end', async () => {
    const posts = Array.from({ length: 700 }, () => new Browser().post('Index/User/login', {}));
    await Promise.all(posts);
    expect(await new Browser().logIn('somebody')).toBeGreaterThan(0);
  });

  it('survive broken requests', async () => {
    const browser = new Browser();
    expect(await browser.post('Index/User/login', {})).toMatchObject({ status: { code: 4 } });
    const long = { username: 'x'.repeat(50_000), password: '' };
    expect(await browser.post('Index/User/login', long)).toMatchObject({ status: { code: 4 } });
  });
});

describe('the game login', () => {
  it('takes a token once, from its own account, and creates the player first', async () => {
    const browser = new Browser();
    const account_id = await browser.logIn('somebody');
    const pass = { account_id, token: await browser.admit(account_id) };
    const player = await new Player().open();
    const pushes: string[] = [];
    player.on(10020003, () => pushes.push('experience'));
    expect((await player.ask(10010001, { ...pass, token: 'x' })).res.result).toBe(ErrorCode.NOT_LOGGED_IN);
    expect((await player.ask(10040001, { id: 1 })).res.result).toBe(ErrorCode.NOT_LOGGED_IN);
    expect((await player.ask(10010001, pass)).res.result).toBe(100);
    const create = { ...pass, nickname: '晨\u200b星', hero_id: 2 };
    for (const [wrong, code] of [
      [{ nickname: '六个字的名字' }, ErrorCode.BAD_NAME],
      [{ nickname: ' \u2060\u3164' }, ErrorCode.BAD_NAME],
      [{ hero_id: 6 }, ErrorCode.CLASS_NOT_ALLOWED],
    ] as const) {
      expect((await player.ask(10010002, { ...create, ...wrong })).res.result).toBe(code);
    }
    expect((await player.ask(10010002, create)).res.result).toBe(1);
    const { res, role_info } = await player.ask(10010001, pass);
    expect(res.result).toBe(1);
    expect(role_info).toMatchObject({ nickname: '晨星', hero_list: [{ hero_id: 2, index_id: 1, grade: 1 }] });
    expect(pushes).toEqual(['experience']);

    const thief = await new Player().open();
    expect((await thief.ask(10010001, pass)).res.result).toBe(ErrorCode.NOT_LOGGED_IN);
    const other = { account_id: account_id + 1, token: await browser.admit(account_id) };
    expect((await thief.ask(10010001, other)).res.result).toBe(ErrorCode.NOT_LOGGED_IN);
  });

  it('ends an older connection of the same player, which takes nothing more', async () => {
    const { player, pass } = await play('somebody');
    const told = new Promise((settle) => player.on(10010004, settle));
    player.on(10010004, () => player.request(10010001, pass));
    const closed = player.closed();
    const { player: next } = await play('somebody');
    await told;
    await closed;
    expect((await next.ask(10040001, { id: 1 })).res.result).toBe(1);
  });
});

it('ends a line on which nobody answers any more', async () => {
  await server.close();
  vi.useFakeTimers({ toFake: ['setInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  await start({});
  const open = async (autoPong: boolean) => {
    const socket = new WebSocket(`ws://127.0.0.1:${server.gamePort}`, { autoPong });
    await once(socket, 'open');
    return socket;
  };
  const [silent, awake] = [await open(false), await open(true)];
  const ended = once(silent, 'close');
  for (let ping = 0; ping < 3; ping++) {
    const asked = [silent, awake].map((socket) => once(socket, 'ping'));
    vi.advanceTimersByTime(30_000);
    await Promise.all(asked);
    // its answer has come when the server answers
    awake.ping();
    await once(awake, 'pong');
  }
  vi.advanceTimersByTime(30_000);
  await ended;
  expect(awake.readyState).toBe(WebSocket.OPEN);
  awake.terminate();
});

it('starts again after a start that failed', async () => {
  const { gamePort } = server;
  const other = mkdtempSync(join(tmpdir(), 'vorlane-'));
  const begin = (port: number) => startLocalServer({ folder: other, signingKey, gamePort: port });
  await expect(begin(gamePort)).rejects.toThrow('EADDRINUSE');
  await (await begin(0)).close();
  rmSync(other, { recursive: true });
});

describe('a player', () => {
  it('is kept over a restart, without what a refused request would have changed', async () => {
    const { player } = await play('somebody');
    const totals: number[] = [];
    player.on(10010005, ({ data }) => totals.push(data.asset[0]?.asset_num ?? 0));
    const order = { mg_name: 'get_item', id: 2 };
    expect((await player.ask(10000001, { ...order, num: 500 })).res.result).toBe(1);
    expect((await player.ask(10000001, { ...order, num: -501 })).res.result).toBe(ErrorCode.NO_GOLD);
    expect(totals).toEqual([500]);
    await player.ask(10000001, { mg_name: 'set:heroes.0.grade', id: 0, num: 30 });
    await server.close();
    await start();
    const { role_info } = await play('somebody');
    expect(role_info).toMatchObject({ hero_list: [{ grade: 30 }] });
    expect(role_info?.asset[1]).toMatchObject({ asset_type: 2, asset_num: 500 });
  });

  it('goes back to the state of an earlier login', async () => {
    const first = await play('somebody');
    await first.player.ask(10000001, { mg_name: 'set:heroes.0.grade', id: 0, num: 30 });
    const { player } = await play('somebody');
    const { info_list } = await player.ask(10000004, { id: 1 });
    expect(info_list).toMatchObject([
      { only_id: 2, hero_lv: 30 },
      { only_id: 1, hero_lv: 1 },
    ]);
    const closed = player.closed();
    expect((await player.ask(10000001, { mg_name: 'fallback_data', id: 1, num: 0 })).res.result).toBe(1);
    await closed;
    expect((await play('somebody')).role_info).toMatchObject({ hero_list: [{ grade: 1 }] });
  });
});

describe('bad input', () => {
  it('is refused with a text, or ends the connection', async () => {
    const { player } = await play('somebody');
    expect((await player.ask(10000002, {})).res.result).toBe(ErrorCode.UNKNOWN_REQUEST);
    expect((await player.ask(10000001, { mg_name: 'set:__proto__.x', id: 0, num: 1 })).res.result).toBe(
      ErrorCode.WRONG_ORDER,
    );
    const broken = new WebSocket(`ws://127.0.0.1:${server.gamePort}`);
    await once(broken, 'open');
    broken.send(writeFrame({ id: 10010001, reqId: 5, body: Uint8Array.of(0x12, 0x7f) }));
    const [reply] = await once(broken, 'message');
    const { reqId, body = new Uint8Array() } = readFrame(reply) ?? {};
    expect(reqId).toBe(5);
    expect(vorlane_pt.Sc_10010001.decode(body).res.result).toBe(ErrorCode.BAD_REQUEST);
    broken.terminate();
    for (const message of ['text', new Uint8Array(5), new Uint8Array(200_000), new Uint8Array(8)]) {
      const socket = new WebSocket(`ws://127.0.0.1:${server.gamePort}`);
      await once(socket, 'open');
      socket.send(message);
      await once(socket, 'close');
    }
    expect((await player.ask(10000005, { id: 0 })).res.result).toBe(1);
  });

  it('does not keep others waiting when it comes as a flood', async () => {
    const { player } = await play('somebody');
    const flooder = new WebSocket(`ws://127.0.0.1:${server.gamePort}`);
    await once(flooder, 'open');
    const codes = new Set<number>();
    flooder.on('message', (message: Buffer) => {
      const { body = new Uint8Array() } = readFrame(message) ?? {};
      codes.add(vorlane_pt.Sc_10000005.decode(body).res.result);
    });
    const request = writeFrame({ id: 10000005, reqId: 1, body: new Uint8Array() });
    for (let i = 0; i < 50_000; i++) flooder.send(request);
    expect((await player.ask(10000005, { id: 0 })).res.result).toBe(1);
    await vi.waitFor(() => expect(codes).toContain(ErrorCode.TOO_MANY_REQUESTS), 30_000);
    flooder.terminate();
  });

  it('does not keep others waiting when it asks for one fight after the other', async () => {
    const [{ player }, { player: other }] = [await play('somebody'), await play('another')];
    const codes: number[] = [];
    const fights = Array.from({ length: 100 }, async () => {
      codes.push((await player.ask(10040002, {})).res.result);
    });
    await other.ask(10000005, { id: 0 });
    expect(codes.filter((code) => code === 1).length).toBeLessThan(5);
    await Promise.all(fights);
    expect(codes.filter((code) => code === 1)).toHaveLength(10);
  });

  it('does not keep others waiting when it logs in again and again', async () => {
    const { player, pass } = await play('somebody');
    const logins = Array.from({ length: 10 }, () => player.ask(10010001, pass));
    const codes = (await Promise.all(logins)).map(({ res }) => res.result);
    expect(codes.filter((code) => code === ErrorCode.TOO_MANY_REQUESTS)).toHaveLength(6);
  });

  it('has a text for every code', () => {
    const codes = Object.values(ErrorCode).filter((code) => typeof code === 'number');
    expect(Object.keys(errors.cfg_error).map(Number)).toEqual(expect.arrayContaining(codes));
  });
});
