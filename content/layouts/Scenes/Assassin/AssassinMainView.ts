import {
  box,
  caption,
  color,
  droneGain,
  droneStage,
  grid,
  image,
  itemCell,
  label,
  list,
  middle,
  page,
  panel,
  primaryButton,
  redDot,
} from '../../kit';

/** The kit that wakes a drone. Records fill `frame`, `skin`, `num` and `lock`. */
const kit = itemCell('', { width: 96, height: 96, hit: 'area' }, [
  image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle, visible: false }),
]);

/** The chosen drone over what it does for the squad, and below what wakes it. */
export default page([
  ...droneStage('uiRes/assassin/launch_tube.png', 'label_state'),
  box('box_info', { left: 24, right: 24, bottom: 268, height: 326 }, [
    panel('', { left: 0, right: 0, top: 0, height: 174 }, [
      caption('', '暗器属性 ：', { left: 32, top: 18 }),
      caption('at_best', '满阶时', { left: 152, top: 18 }),
      list(
        'list_attr',
        droneGain(
          [
            caption('', '', { name: 'name', left: 0, centerY: 0, fontSize: 22 }),
            label('', '', { name: 'add', right: 0, centerY: 0, color: color.value }),
          ],
          638,
        ),
        { left: 32, top: 50, width: 638, height: 114, gapY: 0, scroll: 'none' },
      ),
    ]),
    panel('', { left: 0, right: 0, bottom: 0, height: 140 }, [
      caption('', '暗器技能 ：', { left: 32, top: 18 }),
      label('label_skill', '', {
        left: 32,
        top: 54,
        width: 638,
        height: 70,
        wordWrap: true,
        leading: 10,
        fontSize: 22,
      }),
    ]),
  ]),
  box('gold_coin', { visible: false }),
  grid('costList', kit, { left: 109, bottom: 152, width: 96, height: 96, repeatX: 1, repeatY: 1 }),
  primaryButton('activeBtn', '激 活', { right: 24, bottom: 158, width: 390, height: 84 }, [
    redDot('', { name: 'dot' }),
  ]),
]);
