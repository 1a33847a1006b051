import { type Node, tween } from '#engine';
import type { RoleHUDUIView } from './RoleHUDUIView';
import { type Area, overlap } from './StandingRoom';

/** Share of a plate that others may cover. */
const bearable = 0.2;
/** ms in which a plate pales or comes back. */
const fading = 150;

/**
 * Where fighters stand close together, names and titles pale that would lie over bars, or over those of nearer ones.
 * Before a boss comrades give way too, who have no bars, and nobody shows his title: all came to see the boss.
 */
export function giveWay(huds: readonly RoleHUDUIView[]): void {
  const { isBarShown: isBossThere } = m.bossCommon_m;
  const shown = huds.filter(({ ui }) => ui.visible);
  const taken = shown.flatMap(({ ui }) => (ui.fightStatBox.visible ? areaOf(ui.fightStatBox) : []));
  for (const { ui } of shown.toSorted((a, b) => b.ui.y - a.ui.y)) {
    const { fName, militaryRankImg: badge, title } = ui;
    const isFree = !isBossThere && !ui.fightStatBox.visible;
    const plate = badge.visible ? around(areaOf(badge), areaOf(fName)) : areaOf(fName);
    fade([fName, badge], isFree || take(plate, taken));
    if (title.visible) fade([title], isFree || (!isBossThere && take(areaOf(title), taken)));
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

/** The least area that holds both. */
function around(a: Area, b: Area): Area {
  const [x, y] = [Math.min(a.x, b.x), Math.min(a.y, b.y)];
  const width = Math.max(a.x + a.width, b.x + b.width) - x;
  return { x, y, width, height: Math.max(a.y + a.height, b.y + b.height) - y };
}

/** Where something is on the stage. */
function areaOf(part: Node): Area {
  const { x, y } = part.toStage(0, 0);
  const end = part.toStage(part.width, part.height);
  return { x, y, width: end.x - x, height: end.y - y };
}
