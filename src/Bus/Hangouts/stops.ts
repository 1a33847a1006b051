import { lairStretch } from '#src/Const/lairFloors';

const picture = (name: string): string => `uiRes/expDungeon/ss_icon_${name}.png`;

/** The stops of a stretch as its lists show them, when the squad stands at one: those before it are behind it. */
export const stopsAt = (here: number) =>
  Array.from({ length: lairStretch }, (_, i) => {
    const place = i + 1;
    const name = place < here ? 'kill ' : place === here ? 'killing' : 'nokill ';
    return { icon: picture(name), yes: place < here, front: place === here };
  });
