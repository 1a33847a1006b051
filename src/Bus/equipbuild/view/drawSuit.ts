import type { SuitPartSubViewLayout } from '#layouts/Scenes/equipbuild/SuitPartSubView';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { countAt, type Group, getSuitScore, groups } from '../sets';
import type { Suit, SuitPiece } from '../suits';

/** Where the piece of each part stands. */
export const cellsOf = (view: SuitPartSubViewLayout) =>
  [
    [view.equip_10, 2],
    [view.equip_11, 3],
    [view.equip_12, 4],
    [view.equip_13, 8],
    [view.equip_14, 5],
    [view.equip_00, 9],
    [view.equip_01, 10],
    [view.equip_02, 11],
    [view.equip_main, 6],
    [view.equip_next, 12],
  ] as const;

/** Shows the ten pieces of a hero's suit, which of them make a set, and what they are worth. */
export function drawSuit(view: SuitPartSubViewLayout, hid: number, suit: Suit): void {
  const pieces = m.equipbuild_m.piecesOf(hid, suit);
  for (const [cell, part] of cellsOf(view)) {
    const piece = pieces.find((one) => one.part === part);
    cell.data = { ...lookOf(piece), dot: piece !== undefined && m.equipbuild_m.isReady(hid, piece) };
  }
  for (const [ground, group] of [
    [view.set_armour, groups.armour],
    [view.set_jewellery, groups.jewellery],
    [view.set_weapons, groups.weapons],
  ] as const) {
    ground.data = { lit: isWhole(pieces, group) };
  }
  view.score.text = String(Math.floor(getSuitScore(m.st, pieces)));
  view.box_score.visible = true;
}

/** A silhouette until the piece is made. */
function lookOf({ level, icon }: Pick<SuitPiece, 'level' | 'icon'> = { level: 0, icon: '' }) {
  const isMade = level > 0;
  return {
    bg: isMade ? (rareFrameSrc[level] ?? '') : 'uiRes/common2/ui_cell_empty.png',
    init: !isMade,
    icon: { visible: isMade, skin: icon },
    img_grade: isMade,
    txt_grade: isMade ? `${level}阶` : '',
  };
}

/** Whether all pieces of a group are made and of one level. */
function isWhole(pieces: readonly SuitPiece[], group: Group): boolean {
  const level = pieces.find(({ part }) => part === group.parts[0])?.level ?? 0;
  return level > 0 && countAt(pieces, group, level) === group.parts.length;
}
