import {
  box,
  caption,
  color,
  gainRow,
  grid,
  groupTitle,
  label,
  placed,
  plainButton,
  popupView,
  primaryButton,
} from '../../kit';

const width = 540;

/** A talent: what it gives and will give, what it asks for, and the gem in it. */
export default popupView({ title: '', width: 610, height: 816 }, [
  placed('talent', 'Scenes/Nature/natureItem.scene', { left: 12, top: 100 }),
  label('_desc', '', { left: 238, top: 112, width: 336, wordWrap: true, leading: 8 }),
  caption('locktxt', '', { left: 238, top: 226 }),
  groupTitle('下一级', { left: 35, right: 35, top: 290 }),
  grid('prop1', gainRow(width), { left: 35, top: 336, repeatX: 1, gapY: 4 }),
  label('in_panel', '', { left: 35, top: 382, fontSize: 22, color: color.gold }),
  groupTitle('满级', { left: 35, right: 35, top: 432 }),
  grid('prop2', gainRow(width), { left: 35, top: 478, repeatX: 1, gapY: 4 }),
  box('stone', { left: 35, right: 35, top: 538, height: 130 }, [
    groupTitle('晶片', { left: 0, right: 0, top: 0 }),
    label('gem_name', '', { left: 0, top: 50 }),
    grid('gem_gains', gainRow(300), { left: 0, top: 88, repeatX: 1 }),
    plainButton('btnXQ', '镶嵌', { right: 0, top: 46, width: 180 }),
  ]),
  caption('points', '', { left: 35, bottom: 62, fontSize: 24 }),
  primaryButton('btnLearn', '加点', { right: 35, bottom: 36, width: 230 }),
]);
