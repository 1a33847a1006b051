import {
  box,
  color,
  cover,
  grid,
  groupTitle,
  heading,
  label,
  resultWindow,
  rewardCell,
  vbox,
  view,
} from '../../kit';

/** Something that was left to the player. */
const group = (ref: string, name: string, list: string) =>
  box(ref, { left: 0, right: 0, height: 144 }, [
    groupTitle(name, { left: 40, top: 0, width: 240 }),
    grid(list, rewardCell(), {
      width: 574,
      centerX: 0,
      top: 42,
      height: 102,
      repeatY: 1,
      gapX: 16,
      scroll: 'horizontal',
    }),
  ]);

/** A boss has fallen: how much of it was one's own doing, and what that brings. */
export default view([
  cover('bg'),
  resultWindow('mbox', { isWon: true, height: 610, submit: ['btn_ok', '确 认'] }, [
    heading('txt_head', '', { left: 40, top: 30, fontSize: 38, color: color.gold }),
    label('txt_hurt', '', { right: 40, top: 40, color: color.value }),
    label('txt_content', '', {
      left: 40,
      top: 92,
      width: 574,
      wordWrap: true,
      leading: 8,
      color: color.text,
    }),
    vbox('', { left: 0, right: 0, centerY: 14, gap: 16 }, [
      group('', '获得物品', 'list_goods'),
      group('gene_box', '获得基因', 'list_gene'),
    ]),
  ]),
]);
