import type { Button, List } from '#engine';

/** Cells that an arrow moves a strip by. */
const stride = 5;
const arrows = { on: 'uiRes/common2/ty_btn_arrow_01.png', end: 'uiRes/common2/ty_btn_arrow_02.png' };

/**
 * Has arrows at its sides move a strip of cells, and say whether there are more. They follow the finger; call the result
 * when the strip was filled.
 */
export function stripArrows(list: List, left: Button, right: Button): () => void {
  const { scrollBar } = list;
  const show = (): void => {
    left.data = { skin: scrollBar.value > 0 ? arrows.on : arrows.end };
    right.data = { skin: scrollBar.value < scrollBar.max ? arrows.on : arrows.end };
  };
  const move = (way: number) => () => {
    scrollBar.value += way * stride * (list.cellWidth + list.gapX);
  };
  left.on('click', move(-1), left);
  right.on('click', move(1), right);
  scrollBar.on('change', show, list);
  return show;
}
