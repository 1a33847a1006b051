import { color, cover, popWindow, scrollText, view } from '../../kit';

/** Rules of a feature; code fits the window to them. */
export default view([
  cover('UImask'),
  popWindow('popView', { title: '规则说明', width: 660, height: 400 }, [
    scrollText('context', {
      left: 40,
      right: 40,
      top: 104,
      bottom: 44,
      style: { fontSize: 24, leading: 20, color: color.value },
    }),
  ]),
]);
