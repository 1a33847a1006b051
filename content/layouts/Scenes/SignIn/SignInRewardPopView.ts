import { box, image, label, popupView } from '../../kit';

/** What a total of signed days gives. */
export default popupView({ title: '', width: 480, height: 340, close: 'closeBtn' }, [
  box('icon', { centerX: 0, top: 116, width: 300, height: 170 }, [
    image('', '', { name: 'frame', centerX: 0, top: 0, width: 102, height: 102 }),
    image('', '', { name: 'skin', centerX: 0, top: 4, width: 94, height: 94 }),
    label('', '', { name: 'ware_name', centerX: 0, bottom: 16 }),
  ]),
]);
