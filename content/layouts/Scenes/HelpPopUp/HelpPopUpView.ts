import { color, popupView, scrollText } from '../../kit';

/** Rules of a feature; code fits the window to them. */
export default popupView({ title: '规则说明', width: 660, height: 400 }, [
  scrollText('context', {
    left: 40,
    right: 40,
    top: 104,
    bottom: 44,
    style: { fontSize: 24, leading: 20, color: color.value },
  }),
]);
