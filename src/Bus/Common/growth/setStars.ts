import type { Node } from '#engine';

/**
 * Shows up to six stars in the three pictures of a row: from the fourth on they light up again, one by one. What the
 * row has as its data goes before `lv`.
 */
export function setStars(row: Node | null, lv = 0): void {
  if (!row) return;
  const count = typeof row.data === 'number' ? row.data : lv;
  row.visible = count > 0;
  const isPair = count === 2;
  const places = isPair ? [null, 7, 47] : [null, 0, 55];
  for (const [i, star] of row.children.slice(0, 3).entries()) {
    star.visible = isPair ? i > 0 : i < count;
    star.grey = count - 3 - i <= 0;
    star.x = places[i] ?? star.x;
  }
}
