import { caption, peoplePage, personRow, plainButton } from '../../kit';

export default peoplePage(personRow(), '暂无符合的玩家', [
  plainButton('btn_clear', '一键删除', { right: 0, height: 84 }),
  caption('', '将玩家加入黑名单可以屏蔽对方的私聊和世界频道发言', { left: 8, top: -28 }),
]);
