/** What every account request but the announcement answers; whatever stands between may answer anything. */
export interface HttpReply<Data = undefined> {
  /** `code` 1 is success; `msg` tells the player why it failed. */
  status?: { code: number; msg?: string };
  data?: Data;
}

/** One game server in the account API's lists. */
export interface GameServerEntry {
  game_server_id: number;
  name: string;
  /** 1 to 4 are open. */
  status: number;
  /** Larger comes first. */
  sorting: number;
}

/** Players whom a search by name finds at most. */
export const mostHits = 10;

/** A player found by name. */
export interface FoundPlayer {
  role_id: number;
  role_nickname: string;
  /** Class of the first hero. */
  hero_id: number;
  role_lv: number;
  /** 0 while online, else the seconds since. */
  role_state: number;
}

interface Credentials {
  username: string;
  /** MD5 digest of the password. */
  password: string;
  /** The page's query parameter; false without one. */
  token: string | false | undefined;
}

/** Fields and reply of every route of the account API. */
export interface AccountApi {
  'Index/User/register': { request: Credentials; reply: HttpReply };
  'Index/User/login': {
    request: Credentials & { game_channel_id: number | undefined };
    reply: HttpReply<{
      account_id: number;
      server_list: GameServerEntry[];
      /** Number of servers in all. */
      total: number;
      /** Servers on one page of the list. */
      limit: number;
      /** Whether `server_list` holds the servers on which the account has played. */
      history_exist: boolean;
    }>;
  };
  'Index/User/loginServer': {
    request: {
      account_id: number;
      ser_id: number;
      /** 1 asks for a whole wss:// address in `ip`. */
      wss: 0 | 1;
      type: string;
      game_channel_id: number | undefined;
    };
    reply: HttpReply<{ ip: string; port?: number | string; token: string }>;
  };
  'Index/User/find': { request: { key: string; limit: number }; reply: HttpReply<FoundPlayer[]> };
  'Index/index/announcement': {
    request: { channel_id: number | undefined; game_channel_id: number | undefined };
    reply: { id: number; text: string };
  };
  'Index/Server/ServerList': {
    request: { page: number; game_channel_id: number | undefined; imei: string | 0 };
    reply: HttpReply<{ data: GameServerEntry[] }>;
  };
}

export type AccountRoute = keyof AccountApi;
