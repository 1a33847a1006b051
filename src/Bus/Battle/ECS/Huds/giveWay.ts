import { type Node, tween } from '#engine';
import type { RoleHUDUIView } from './RoleHUDUIView';
import { type Area, overlap } from './StandingRoom';

/** Share of a plate that others may cover. */
const bearable = 0.2;
/** ms in which a plate pales or comes back. */
const fading = 150;

/** Where fighters stand close together, names and titles pale that would lie over bars, or over those of nearer ones. */
export function giveWay(huds: readonly RoleHUDUIView[]): void {
  const fighting = huds.filter(({ ui }) => ui.visible && ui.fightStatBox.visible);
  const taken = fighting.map(({ ui }) => areaOf(ui.fightStatBox));
  for (const { ui } of fighting.toSorted((a, b) => b.ui.y - a.ui.y)) {
    fade([ui.fName, ui.militaryRankImg], take(areaOf(ui.fName), taken));
    if (ui.title.visible) fade([ui.title], take(areaOf(ui.title), taken));
  }
}

/** Shows what had to give way. */
export function comeBack(...plates: readonly Node[]): void {
  for (const plate of plates) {
    tween.stop(plate);
    plate.alpha = 1;
  }
}

function take(area: Area, taken: Area[]): boolean {
  const covered = taken.reduce((sum, other) => sum + overlap(area, other), 0);
  const isFree = covered <= bearable * area.width * area.height;
  if (isFree) taken.push(area);
  return isFree;
}

function fade(plates: readonly Node[], isShown: boolean): void {
  const alpha = Number(isShown);
  for (const plate of plates) {
    if (Math.round(plate.alpha) !== alpha) tween.to(plate, { alpha }, fading);
  }
}

/** Where something is on the stage. */
function areaOf(part: Node): Area {
  const { x, y } = part.toStage(0, 0);
  const end = part.toStage(part.width, part.height);
  return { x, y, width: end.x - x, height: end.y - y };
}
