import {
  NodeID,
  type NodeProps,
  ownHero,
  type StoryNode,
  type StoryPoint,
  storyCamera,
} from '#src/Its/StoryFile';

/** Something that happens in a story. */
export type Action = { [K in NodeID]: { readonly type: K; readonly props: NodeProps[K] } }[NodeID];

/** What happens next: one thing, or one with others that begin beside it and end by themselves. */
export type Moment = Action | readonly [main: Action, ...beside: (Action | readonly Moment[])[]];

/** Things that happen one after the other. */
export function inOrder([moment, ...rest]: readonly Moment[]): StoryNode[] {
  if (!moment) return [];
  const [main, ...beside] = 'type' in moment ? [moment] : moment;
  const sides = beside.flatMap((side) => inOrder('type' in side ? [side] : side));
  return [{ ...main, child: inOrder(rest) }, ...sides];
}

/** Where somebody stands or goes, and which way he looks: 0 looks along z, in degrees. */
export interface Spot {
  readonly x: number;
  readonly z: number;
  readonly height?: number;
  readonly facing?: number;
}

/** A spot as the drawing of a map names it: the cells run against the world's x. */
export const onMap = (x: number, z: number, facing = 0): Spot => ({ x: -x, z, facing: -facing });

const placeAt = ({ x, z, height = 0, facing = 0 }: Spot) => {
  const coordinate: StoryPoint = [-x, height, z];
  return { coordinate, towards_coordinate: [0, -facing, 0] as const };
};

/** The player's hero. */
export const hero = ownHero;

export const enter = (mon_id: number, spot: Spot): Action => ({
  type: NodeID.MODEL,
  props: { mon_id, ...placeAt(spot) },
});

/** Takes actors out of sight; they stay where they are. */
export const hide = (...id: readonly number[]): Action => ({ type: NodeID.HIDEMODEL, props: { id, op: 1 } });

/** Has actors play a clip of theirs. */
export const act = (mon_id: number, clipname: string, loop = false): Action => ({
  type: NodeID.ANIMATOR,
  props: { mon_id, clipname, loop },
});

/** Units a second at which nobody's feet slide when he runs. */
const pace = 4;

/** Runs to a place, on the ground. */
export const walk = (mon_id: number, spot: Spot): Action => ({
  type: NodeID.MOVE,
  props: { mon_id, speed: pace, act_name: 'run', zhuaDi: true, ...placeAt(spot) },
});

/** Turns to look elsewhere, without a step. */
export const turn = (mon_id: number, spot: Spot): Action => ({
  type: NodeID.MOVE,
  props: { mon_id, speed: pace, zhuaDi: true, ...placeAt(spot) },
});

/** A line in the box below; the world stands still until it is read. A letter takes a twentieth of a second. */
export const say = (mon_id: number, text: string): Action => ({
  type: NodeID.DIALOG,
  props: { mon_id, text, duration: Math.round(25 + text.length * 2) / 10 },
});

export const wait = (time: number): Action => ({ type: NodeID.TIME, props: { time } });

/** The camera plays a clip of its rig. */
export const fly = (clipname: string): Action => ({
  type: NodeID.ANIMATOR,
  props: { mon_id: storyCamera, clipname },
});

/** Goes along a track of `tracks.ts`. */
export const dash = (mon_id: number, traceName: string, act_name: string): Action => ({
  type: NodeID.MOVE,
  props: { mon_id, traceName, act_name },
});

/** The camera goes along a track of `tracks.ts`. */
export const film = (traceName: string): Action => ({ type: NodeID.CAMERA, props: { traceName } });

export const follow = (followID: number, relativePos: readonly [number, number, number]): Action => ({
  type: NodeID.CAMERA,
  props: { follow: true, followID, relativePos },
});

/** Black, then bright again; what follows waits for it unless told otherwise. */
export const fade = (
  fadeInTime: number,
  waitTime: number,
  fadeOutTime: number,
  stopUntilFadeOut = true,
): Action => ({
  type: NodeID.TRANSITION,
  props: { fadeInTime, waitTime, fadeOutTime, stopUntilFadeOut },
});

export const subtitle = (text: string, duration = 3): Action => ({
  type: NodeID.WORD,
  props: {
    text,
    texName: '',
    fontSize: 40,
    fontColor: 'f1ead6',
    offset: [375, 980],
    duration,
    fadeInTime: 0.6,
    fadeOutTime: 0.6,
  },
});

export const shake = (strength: number, lastTime: number): Action => ({
  type: NodeID.VIBRATE,
  props: { strength, lastTime },
});

/** Waits for a tap on a picture of `content/art/story.ts`, which lies on an actor. */
export const pick = (monsterid: number, icon_name = 'pick', w = 150, h = 250): Action => ({
  type: NodeID.MOUSE,
  props: { icon_name: `${icon_name}.png`, monsterid, position: [327, 600], w, h, duration: 0 },
});

/** Keeps values for later; `node: '@next'` stands for what follows here. */
export const note = (values: Readonly<Record<string, unknown>>): Action => ({
  type: NodeID.VARIABLES,
  props: values,
});

export const open = (id: number): Action => ({ type: NodeID.OPENUI, props: { id } });

/** The story is over, and its actors go. */
export const end = (isDestroy = true): Action => ({ type: NodeID.END, props: { isDestroy } });
