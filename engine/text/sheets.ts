import { realClock } from '../time/clocks';
import { type Place, type PlaceOwner, Sheet } from './Sheet';

const sharedWidth = 2048;
const sharedHeight = 1024;

/** Ms from one look for sheets that nobody uses to the next. */
const sweepInterval = 20_000;

/** Sheets that many texts share; a very large text has one of its own. */
const shared = new Set<Sheet>();
/** Those that showed nothing at the last look. */
let resting = new Set<Sheet>();

/** Room for a text of that many pixels. */
export function takePlace(width: number, height: number, owner: PlaceOwner): Place | null {
  if (width > sharedWidth || height > sharedHeight / 2) {
    return new Sheet(width, height).take(width, height, owner);
  }
  const place = findRoom(width, height, owner);
  if (place) return place;
  takeBackIdle();
  return findRoom(width, height, owner) ?? addSheet().take(width, height, owner);
}

/** For a text that has changed its size, or is gone. */
export function givePlace(place: Place): void {
  if (place.lost) return;
  place.sheet.give(place);
  if (!shared.has(place.sheet)) place.sheet.destroy();
}

/** For a text that has left the stage: it may come back to find its place as it was. */
export function lendPlace(place: Place): void {
  place.owner = null;
  if (!shared.has(place.sheet)) givePlace(place);
}

function findRoom(width: number, height: number, owner: PlaceOwner): Place | null {
  for (const sheet of shared) {
    const place = sheet.take(width, height, owner);
    if (place) return place;
  }
  return null;
}

/** Takes back the places of texts that are off the stage. */
function takeBackIdle(): void {
  for (const sheet of shared) {
    for (const place of [...sheet.places]) if (!place.owner) sheet.give(place);
  }
}

function addSheet(): Sheet {
  const sheet = new Sheet(sharedWidth, sharedHeight);
  shared.add(sheet);
  realClock.loop(sweepInterval, shared, sweep);
  return sheet;
}

/** Frees the sheets whose texts have been off the stage since the last look. */
function sweep(): void {
  const idle = [...shared].filter((sheet) => !sheet.shown);
  for (const sheet of idle) {
    if (!resting.has(sheet)) continue;
    shared.delete(sheet);
    sheet.destroy();
  }
  resting = new Set(idle);
}
