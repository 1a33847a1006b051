/*
 * Lays out a field under the player's finger, with a sign at the upper left, a column of hero
 * cards on the right and two buttons below. Each card has room for a picture and, over the same
 * place, for a live model, so one of them should be empty at a time. Texts start empty and are
 * reached by ref, or by name within a card.
 */
import {
  box,
  caption,
  heading,
  image,
  label,
  list,
  plainButton,
  prefab,
  primaryButton,
  ui,
  view,
} from '../kit';

/** A hero: his picture, or in its place the live model. */
const card = prefab({ width: 196, height: 252 }, [
  image('', ui.tip, { name: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
  image('', ui.selectedRow, { name: 'selectImg', left: 0, right: 0, top: 0, bottom: 0 }),
  image('', '', { name: 'skin', centerX: 0, top: 12, width: 126, height: 180 }),
  image('', '', { name: 'live', left: 2, top: 2, width: 192, height: 192 }),
  heading('', '', { name: 'name', centerX: 0, top: 192, fontSize: 24 }),
  caption('', '', { name: 'kind', centerX: 0, top: 222, fontSize: 18 }),
]);

/**
 * The list is as wide as a card. A card and its gap take 264, so 912 shows three cards and the
 * upper part of a fourth.
 */
export default view([
  box('land', { left: 0, right: 0, top: 0, bottom: 0, hit: 'area' }),
  image('', ui.tip, { left: 14, top: 98, width: 300, height: 84 }, [
    label('txt_place', '', { left: 18, top: 12 }),
    caption('txt_hint', '', { left: 18, top: 46 }),
  ]),
  list('list_hero', card, { right: 14, top: 98, width: 196, height: 912, gapY: 12, selectEnable: true }),
  plainButton('btn_ride', '骑 乘', { left: 24, bottom: 144, width: 200 }),
  primaryButton('btn_cast', '施 放', { left: 240, bottom: 144, width: 240 }),
]);
