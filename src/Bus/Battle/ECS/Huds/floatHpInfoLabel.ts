import { Box, gameClock, type Node, set, stage } from '#engine';
import { MainViewState } from '#src/Const/MainViewState';
import { HitLabelBox, landingOf, standing } from './HitLabelBox';
import { StandingRoom } from './StandingRoom';

const pool = 'float-label';
/** Room between the head and a number, by its direction. */
const above = 20;
const below = 60;
/** How far a loss of one's own starts to the right. */
const aside = 40;
/** Free space beside the buttons, or at the edges of the stage. */
const margin = 6;
/** Where the money, the map and the stage end on the main screen. */
const mainHead = 290;
/** How high its task and all below it stand. */
const mainFoot = 470;
/** How much further a number goes to the right, and up or down, while it fades. */
const [passing, drifting] = [60, 40];
/** ms from one number to the next, when many come at once, and the most that one waits. */
const pause = 20;
const longestWait = 120;

/** Size by font: what decides a fight stands out. */
const sizes = { w_bmf: 0.6, ori_bmf: 0.75, red_bmf: 0.7, green_bmf: 0.6 };
type NumberFont = keyof typeof sizes;

/** Holds all that fly. */
let layer: Box | undefined;
const room = new StandingRoom();
/** What numbers of a font amounted to lately. */
const usual = new Map<NumberFont, number>();
let nextStart = 0;

/** A change of health flies off, in the colour of whom it concerns. What is no number or not seen shows nothing. */
export function floatHpInfoLabel(origin: Node, value: number, camp: number, sign = ''): void {
  const hurt = Math.round(value);
  if (Number.isNaN(hurt)) return;
  const isOwnLoss = hurt <= 0 && camp === 1;
  const shownSign = isOwnLoss ? '' : sign;
  const text = hurt > 0 ? `+${hurt}` : hurt < 0 ? String(hurt) : '';
  if (text || shownSign) flyHurt(shownSign, text, fontOf(hurt, isOwnLoss, sign), isOwnLoss, origin);
}

/** Takes away what still flies: its fight has gone. */
export function dismissNumbers(): void {
  for (const label of [...(layer?.children ?? [])]) {
    if (label instanceof HitLabelBox) m.gPoolMgr.free(label);
  }
}

function fontOf(hurt: number, isOwnLoss: boolean, sign: string): NumberFont {
  if (hurt > 0) return 'green_bmf';
  if (isOwnLoss) return 'red_bmf';
  return sign ? 'ori_bmf' : 'w_bmf';
}

/** The number stays where it was born while its origin moves on; others that can still be read keep their place. */
function flyHurt(sign: string, text: string, font: NumberFont, isDown: boolean, origin: Node): void {
  const { parent } = origin;
  if (!parent?.seen) return;
  const { now } = gameClock;
  m.gPoolMgr.createByFunc(pool, () => new HitLabelBox());
  const label = m.gPoolMgr.get<HitLabelBox>(
    pool,
    text,
    font,
    sign,
    sizeOf(Number(text), font, room.crowd(now)),
  );
  if (!label) return;
  const start = Math.min(Math.max(now, nextStart), now + longestWait);
  nextStart = start + pause;
  const { width, height } = label;
  const landing = landingOf(isDown);
  const wanted = {
    x: origin.x + (isDown ? aside : 0) + landing.x,
    y: origin.y + (isDown ? height + below : -height - above) + landing.y,
    width,
    height,
  };
  const { left, right } = m.main_m.buttonEdges;
  const edges = { left: left + margin + landing.x, right: right - margin - passing, ...heights() };
  const place = room.take(wanted, isDown, edges, start + standing);
  label.x = place.x - landing.x + width / 2;
  label.y = place.y - landing.y + height / 2;
  layerOf(parent).addChild(label);
  label.fly(isDown, start - now);
}

/** Numbers come and go all the time, above all displays, which share a parent. */
function layerOf(parent: Node): Box {
  if (layer?.parent === parent) return layer;
  layer = set(new Box(), {
    name: 'numbers',
    width: 0,
    height: 0,
    apart: true,
    touchable: false,
    zOrder: 1,
  });
  return parent.addChild(layer);
}

/** Numbers stay below the life of a boss, and between what the main screen tells above and below the field. */
function heights(): { top: number; bottom: number } {
  const isIdle = m.main_m.curViewState === MainViewState.FIELD;
  const top = Math.max(isIdle ? mainHead : 0, m.bossCommon_m.barEnd) + drifting;
  return { top, bottom: stage.height - (isIdle ? mainFoot : 0) - drifting };
}

/** Grows and shrinks a little with what is lost or won, compared with others of its kind; all shrink in a crowd. */
function sizeOf(value: number, font: NumberFont, crowd: number): number {
  const size = sizes[font] * Math.max(0.7, 1 - crowd / 50);
  const weight = Math.abs(value);
  if (!weight) return size;
  const before = usual.get(font) ?? weight;
  usual.set(font, before + (weight - before) / 20);
  return size * Math.min(1.1, Math.max(0.85, (weight / before) ** 0.25));
}
