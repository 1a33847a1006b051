import { peoplePage, personRow, plainButton, primaryButton } from '../../kit';

const applicant = personRow({}, [
  plainButton('', '拒绝', { name: 'btn_no', right: 144, centerY: 0, width: 116 }),
  plainButton('', '同意', { name: 'btn_yes', right: 16, centerY: 0, width: 116 }),
]);

export default peoplePage(applicant, { none: '当前没有好友申请' }, [
  plainButton('btn_none', '一键拒绝', { right: 224, height: 84, width: 208 }),
  primaryButton('btn_all', '一键同意', { right: 0, height: 84, width: 208 }),
]);
