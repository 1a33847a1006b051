import {
  box,
  caption,
  closeHint,
  color,
  cover,
  geneCell,
  grid,
  groupTitle,
  heading,
  label,
  popup,
  primaryButton,
  richText,
  view,
} from '../../kit';

const attribute = box('', { width: 152, height: 36 }, [
  caption('', '', { name: 'name', left: 0, centerY: 0 }),
  label('', '', { name: 'value', right: 0, centerY: 0, color: color.gain }),
]);

const line = { left: 48, right: 48 };

/** A gene that has just come. */
export default view([
  cover('UImask'),
  popup('anthor_c', { title: '获得基因', width: 600, height: 800 }, [
    geneCell('geneItem', { size: 140, centerX: 0, top: 110 }),
    heading('txt_title', '', { centerX: 0, top: 272, fontSize: 32 }),
    groupTitle('基因效果：', { ...line, top: 334 }),
    richText('txt_des', '', { left: 48, top: 378, width: 504, height: 96, style: { leading: 12 } }),
    caption('', '技能类型：', { left: 48, top: 484, fontSize: 24 }),
    label('txt_skill', '', { left: 170, top: 484, color: color.gain }),
    groupTitle('等级属性：', { ...line, top: 536 }),
    grid('list_att', attribute, { ...line, top: 580, repeatX: 3, gapX: 24 }),
    caption('', '注射基因可获得对应强力技能', { centerX: 0, bottom: 128 }),
    closeHint(),
    primaryButton('btn_sure', '确 定', { centerX: 0, bottom: 32, width: 290, height: 84 }),
  ]),
]);
