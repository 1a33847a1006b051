/** Kinds of nodes in a story. */
export const NodeID = {
  /** Somebody comes into the scene. */
  MODEL: 1,
  EFFECT: 2,
  ANIMATOR: 3,
  MOVE: 4,
  /** A picture to be tapped. */
  MOUSE: 5,
  BUBBLE: 6,
  DIALOG: 7,
  BATTLE: 8,
  CAMERA: 9,
  /** A wait. */
  TIME: 10,
  DESTROY: 11,
  END: 12,
  BIND: 13,
  /** The screen goes black and comes back. */
  TRANSITION: 14,
  TIMESCALE: 15,
  VIBRATE: 16,
  /** A subtitle. */
  WORD: 17,
  OPENUI: 18,
  VARIABLES: 19,
  HIDEMODEL: 20,
} as const;
export type NodeID = (typeof NodeID)[keyof typeof NodeID];

/** Stands for the player's hero among the ids of actors; all others are rows of `cfg_monster`. */
export const ownHero = -1;
/** Stands for the camera where a clip is played. */
export const storyCamera = 162145;

/** [x, height, z]; x runs against that of the world. */
export type StoryPoint = readonly [x: number, height: number, z: number];
/** Degrees; of an actor only the second one counts. */
export type StoryAngles = readonly [x: number, y: number, z: number];

interface Place {
  readonly coordinate: StoryPoint;
  readonly towards_coordinate: StoryAngles;
}

/** What each kind of node says. Times are seconds. */
export interface NodeProps {
  [NodeID.MODEL]: Place & { readonly mon_id: number };
  [NodeID.EFFECT]: {
    readonly bind_id: number;
    readonly effectName: string;
    /** Bone or helper point. */
    readonly bindName: string;
    readonly duration: number;
  };
  [NodeID.ANIMATOR]: Partial<Place> & {
    /** An actor, or the camera. */
    readonly mon_id: number | string;
    readonly clipname: string;
    readonly loop?: boolean | number;
  };
  [NodeID.MOVE]: Partial<Place> & {
    readonly mon_id: number;
    /** A track to move on; without one the actor walks to the place. */
    readonly traceName?: string;
    readonly speed?: number;
    /** Clip that plays on the way. */
    readonly act_name?: string;
    /** Keeps to the ground. */
    readonly zhuaDi?: boolean;
  };
  [NodeID.MOUSE]: {
    /** Picture in "uiRes/story/". */
    readonly icon_name: string;
    readonly position: readonly [x: number, y: number];
    readonly w?: number;
    readonly h?: number;
    /** Actor on whom it lies. */
    readonly monsterid?: number;
    /** After that time it counts as tapped, and all stands still until then; 0 waits for the player. */
    readonly duration: number;
  };
  [NodeID.BUBBLE]: { readonly mon_id: number; readonly text: string; readonly duration: number };
  [NodeID.DIALOG]: { readonly mon_id: number; readonly text: string; readonly duration: number };
  [NodeID.BATTLE]: object;
  [NodeID.CAMERA]: {
    readonly traceName?: string;
    readonly follow?: boolean;
    readonly followID?: number;
    readonly relativePos?: readonly [x: number, y: number, z: number];
  };
  [NodeID.TIME]: { readonly time: number };
  [NodeID.DESTROY]: { readonly mon_id: readonly number[] };
  [NodeID.END]: {
    /** Actors go, and whatever still runs stops. */
    readonly isDestroy?: boolean;
  };
  [NodeID.BIND]: {
    /** Who carries. */
    readonly targetID: number;
    /** Who is carried. */
    readonly followID: number;
    readonly bindingName: string;
    readonly offsetPos: StoryPoint;
    readonly offsetEular: StoryAngles;
  };
  [NodeID.TRANSITION]: {
    readonly fadeInTime: number;
    readonly waitTime: number;
    readonly fadeOutTime: number;
    readonly stopUntilFadeOut?: boolean;
  };
  [NodeID.TIMESCALE]: { readonly timeScale: number; readonly lastTime: number };
  [NodeID.VIBRATE]: { readonly strength: number; readonly lastTime: number };
  [NodeID.WORD]: {
    readonly fontSize: number;
    /** Six hexadecimal digits. */
    readonly fontColor: string;
    /** Middle of the text. */
    readonly offset: readonly [x: number, y: number];
    readonly text: string;
    /** Picture behind it. */
    readonly texName: string;
    readonly duration: number;
    readonly fadeInTime: number;
    readonly fadeOutTime: number;
  };
  [NodeID.OPENUI]: { readonly id?: number };
  /** Values for later nodes and for views; "@next" under `node` stands for the children. */
  [NodeID.VARIABLES]: Readonly<Record<string, unknown>>;
  [NodeID.HIDEMODEL]: {
    readonly id: readonly number[];
    /** 0 shows them. */
    readonly op: number;
  };
}

/** One thing that happens. Its children begin together when it is over. */
export type StoryNode<T extends NodeID = NodeID> = {
  [K in T]: { readonly type: K; readonly props: NodeProps[K]; readonly child?: readonly StoryNode[] };
}[T];

/** A file in "gameConfigs/story/". */
export interface StoryConfig {
  readonly data: StoryNode;
  /** What is hidden meanwhile. */
  readonly hideObjs?: {
    /** The leader, or the squad. */
    readonly hideRole?: boolean;
    /** Whoever else stands on the map; only together with `hideRole`. */
    readonly hideNpc?: boolean;
    /** Every view. */
    readonly hideUI?: boolean;
  };
}

/** A value at a time, in seconds, and its slopes before and after. */
export interface TrackKey {
  readonly time: number;
  readonly value: number;
  readonly inTangent: number;
  readonly outTangent: number;
}

/** The keys of each axis, in rising time. */
export interface AxisCurves {
  readonly xCurve: readonly TrackKey[];
  readonly yCurve: readonly TrackKey[];
  readonly zCurve: readonly TrackKey[];
}

/** A way through the scene. */
export interface StoryTrack {
  /** Seconds. */
  readonly time: number;
  readonly posCurve?: AxisCurves | false;
  readonly rotCurve?: AxisCurves | false;
  readonly scaleCurve?: AxisCurves | false;
}

export type TrackFile = Readonly<Record<string, StoryTrack | undefined>>;
