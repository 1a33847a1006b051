/*
 * Shows the text styles of the kit in three panels: fixed samples in several sizes and fonts, with
 * one rich text, then input fields, then a long text that scrolls. The samples are written in
 * place, while `txt_link` and `txt_story` start without text.
 */
import { samples } from '../../art/samples';
import {
  caption,
  color,
  heading,
  input,
  label,
  number,
  panel,
  plainButton,
  richText,
  scrollText,
  title,
  view,
} from '../kit';

/**
 * Colours and the picture's path are spliced in when the module loads, so the string follows the
 * kit's palette. The link carries the word `detail` in place of an address.
 */
const loot = `<span style="color:${color.gold}">裂锋长刀</span> × 1　<img src="${samples.gems.skin}" width="28" height="28"> 120
战力 <span style="color:${color.gain}">+1,842</span>，<a href="detail"><u>查看详情</u></a>`;

/**
 * Samples with a font of their own are sized by scale instead of fontSize, with the same share
 * both ways to keep their shape. The name field's hint speaks of at most 5 characters and has to
 * change together with maxLength.
 */
export default view([
  panel('', { left: 24, right: 24, top: 108, height: 400 }, [
    title('', '标题 34', { left: 36, top: 28 }),
    heading('', '小标题 28', { left: 36, top: 84 }),
    label('', '正文 24，旧城兵工厂的最后一批军刀', { left: 36, top: 134 }),
    caption('', '说明 21，刃口仍带着静电', { left: 36, top: 176 }),
    number('', '-1,273', { right: 36, top: 28, fontSize: 44, stroke: 7, strokeColor: color.loss }),
    number('', 'Lv42', { right: 36, top: 96, fontSize: 24, color: color.gold }),
    richText('txt_loot', loot, { left: 36, top: 224, width: 630 }),
    caption('txt_link', '', { right: 36, top: 250 }),
    label('', '1,273', { left: 36, top: 316, font: 'w_bmf', scaleX: 0.5, scaleY: 0.5 }),
    label('', 'B', { left: 190, top: 316, font: 'hit_char_bmf', scaleX: 0.5, scaleY: 0.5 }),
    label('', '+3.6万', { left: 310, top: 324, font: 'green_b_bmf', scaleX: 0.7, scaleY: 0.7 }),
    label('', '128400', { right: 36, top: 326, font: 'power' }),
  ]),
  panel('', { left: 24, right: 24, top: 532, height: 330 }, [
    heading('', '输入', { left: 36, top: 28 }),
    input('txt_name', '角色名，最多 5 字', { left: 36, top: 82, width: 300, maxLength: 5 }),
    input('txt_password', '密码', { left: 356, top: 82, width: 310, password: true }),
    input('txt_chat', '说点什么', { left: 36, top: 174, width: 440 }),
    plainButton('btn_send', '发送', { right: 36, top: 174, width: 170 }),
    caption('txt_sent', '发出的话显示在这里', { left: 36, top: 266 }),
  ]),
  panel('', { left: 24, right: 24, top: 886, height: 306 }, [
    heading('', '长文', { left: 36, top: 28 }),
    scrollText('txt_story', { left: 36, right: 36, top: 82, bottom: 24 }),
  ]),
]);
