import { peoplePage, personRow, plainButton } from '../../kit';

export default peoplePage(
  personRow(),
  { none: '暂无符合的玩家', note: '将玩家加入黑名单可以屏蔽对方的私聊和世界频道发言' },
  [plainButton('btn_clear', '一键删除', { right: 0, height: 84 })],
);
