import { caption, peoplePage, personRow, wordTag } from '../../kit';

/** The tag of who is no friend stands over the time of the last line. */
const contact = personRow({}, [
  wordTag('陌生人', { name: 'stranger', right: 20, top: 18 }),
  caption('', '', { name: 'time', right: 20, bottom: 20 }),
]);

export default peoplePage(contact, { none: '暂无联系人' });
