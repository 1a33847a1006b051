import { box, image, label, richText } from '../kit';

/** Lines of a tip under their name. */
export default box('', { width: 418 }, [
  image('', 'uiRes/common2/lab_prop_fontbg.png', { grid: '0,40,0,12', width: 418, height: 36 }),
  label('title', '', { left: 20, top: 5, fontSize: 22, color: '#D6E6FD' }),
  richText('words', '', {
    left: 20,
    top: 48,
    width: 390,
    style: { fontSize: 22, color: '#b2adad', leading: 12 },
  }),
]);
