import { EEnvFunc } from '#src/Bus/env/const';
import type { AccountApi } from '#src/Torv/TorvCore/Net/AccountApi';
import { describe } from '#src/Torv/TorvCore/Net/describe';
import type { NetReply, ReplyCallback, ReplyOf } from '#src/Torv/TorvCore/Net/INet';
import { NetReturnCode } from '#src/Torv/TorvCore/Net/NetReturnCode';
import { getUrlVarValue } from '#src/Torv/TorvCore/utils/CommonUtil';
import { getItem, setItem } from '#src/Torv/TorvCore/utils/localItems';
import { isString } from '#src/Torv/TorvCore/utils/TypeUtil';
import type { LoginCache } from './LoginCache';

export type LoginReply = ReplyOf<'Index/User/login'>;
export type RegisterReply = ReplyOf<'Index/User/register'>;
/** An announcement; its text is UBB markup. */
export type Notice = AccountApi['Index/index/announcement']['reply'];

/** Id of the last announcement that was shown. */
const noticeKey = 'noticeId';

/** Sends the requests of the account API; passwords go as their MD5 digest. */
export class LoginProxy {
  constructor(private readonly cache: LoginCache) {}

  loginReq(username: string, password: string, callback: ReplyCallback<LoginReply>): void {
    m.sdk_m.login(() => {
      const { game_channel_id } = m.env.env;
      const login = { username, password, token: getUrlVarValue('token'), game_channel_id };
      m.netMgr.request('Index/User/login', login, logged('login res:', callback), undefined, true);
    });
  }

  regestReq(username: string, password: string, callback: ReplyCallback<RegisterReply>): void {
    const account = { username, password, token: getUrlVarValue('token') };
    m.netMgr.request('Index/User/register', account, logged('regest res:', callback), undefined, true);
  }

  /**
   * Fetches the announcement. With `check` the callback runs only for one that has not been shown yet, and while
   * the login screen shows; without it, always, with nothing when there is no answer.
   */
  reqNotice(callback: (notice: Notice | undefined) => void, check = false): void {
    const { channel_id, game_channel_id } = m.env.env;
    m.netMgr.requestWithToken('Index/index/announcement', { channel_id, game_channel_id }, ({ data }) => {
      if (check && !m.login.isViewShow()) return;
      const notice = isString(data?.text) ? data : undefined;
      const isNew = Boolean(notice?.id) && Number(getItem(noticeKey)) !== notice?.id;
      if (notice) setItem(noticeKey, notice.id);
      if (isNew || !check) callback(notice);
    });
  }

  /** Fetches a page of the server list into the cache. */
  reqServerList(page: number, callback: (isOk: boolean) => void): void {
    const { game_channel_id } = m.env.env;
    const imei = m.env.execFunc(EEnvFunc.getImei);
    const wanted = { page, game_channel_id, imei: imei ? String(imei) : 0 } as const;
    const onReply: ReplyCallback<ReplyOf<'Index/Server/ServerList'>> = ({ data }) => {
      const servers = data?.status?.code === NetReturnCode.SUCCES ? data.data?.data : undefined;
      if (servers) this.cache.updateServerList(page, servers);
      callback(servers !== undefined);
    };
    m.netMgr.requestWithToken('Index/Server/ServerList', wanted, logged('serverList res:', onReply));
  }
}

/** Leaves a line in the log before the reply is handed on; it holds no secrets. */
function logged<Data>(title: string, callback: ReplyCallback<Data>): ReplyCallback<Data> {
  return (reply: NetReply<Data>, error, event) => {
    ELog.d(title, describe(reply.data));
    callback(reply, error, event);
  };
}
