import { peoplePage, personRow, primaryButton } from '../../kit';

export default peoplePage(personRow(), { none: '暂时没有好友，快去添加好友吧！' }, [
  primaryButton('btn_search', '好友搜索', { right: 0, height: 84 }),
]);
