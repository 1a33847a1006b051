/**
 * What 3D files say beyond glTF 2.0. Models and effects (".lh") have one root node, scenes (".ls") as many as they
 * need. Meshes, skins, cameras and clips are plain glTF; the types below stand in the `extras` of their owners.
 * A picture is named by its path, "d3Res/tex/palette.png"; one that is at most 64 pixels high is read without
 * mipmaps, so that the columns of a palette never run together.
 */

export type Json = string | number | boolean | null | readonly Json[] | { readonly [key: string]: Json };

/** `extras` of a node. */
export interface NodeExtras {
  /** 0 to 31, for this node alone. */
  readonly layer?: number;
  /** Inactive until code switches it on. */
  readonly off?: true;
  /** The node sends out particles or draws a trail. */
  readonly emitter?: EmitterSpec;
  readonly components?: readonly ComponentData[];
}

/** A component by the name under which its class is registered; it is given the whole record. */
export interface ComponentData {
  readonly type: string;
  readonly [key: string]: Json | undefined;
}

/** Plays the clips of the nodes at and below its own. */
export interface AnimatorData extends ComponentData {
  readonly type: 'Animator';
  /** True when absent. */
  readonly playOnWake?: boolean;
  /** Name of the default state; the first clip when absent. */
  readonly state?: string;
}

/** Volume for rays; only the first shape counts. */
export interface ColliderData extends ComponentData {
  readonly type: 'PhysicsCollider';
  readonly shapes: readonly (BoxShape | SphereShape)[];
}

/** `size` is the half-extent on each axis. */
export type BoxShape = {
  readonly type: 'BoxColliderShape';
  readonly size: readonly [x: number, y: number, z: number];
  readonly center: readonly [x: number, y: number, z: number];
};

export type SphereShape = { readonly type: 'SphereColliderShape'; readonly radius: number };

/** `extras` of a material; nothing else of a glTF material is read. */
export interface MaterialExtras {
  /** Name under which the class is registered, "d3.MatCapPBR". */
  readonly type: string;
  /** Place in the drawing order, in place of the material's own. */
  readonly queue?: number;
  /** Goes through the setters of these names, "_MainTex"; a text is the path of a picture. */
  readonly values: Readonly<Record<string, number | readonly number[] | string | boolean>>;
}

/** `extras` of an animation. */
export interface ClipExtras {
  readonly loop?: true;
  readonly values?: readonly ValueTrack[];
}

/** Drives one setter of a mesh's material, "_ColorA", along a clip. */
export interface ValueTrack {
  /** Name of the mesh's node, which no other node below the animator has. */
  readonly node: string;
  readonly name: string;
  /** Seconds, ascending; one value each. */
  readonly times: readonly number[];
  readonly values: readonly number[];
}

/** `extras` of the glTF scene in a ".ls" file. Colours are "#rrggbb". */
export interface SceneExtras {
  readonly ambient: string;
  /** `direction` is the way the light travels. */
  readonly sun: { readonly color: string; readonly direction: readonly number[] };
  /** Begins at `start` units from the camera and is full after `range` more. */
  readonly fog?: { readonly color: string; readonly start: number; readonly range: number };
  readonly lightMap?: LightMapData;
  /** Colour behind everything. */
  readonly clear: string;
}

/** A picture of the map from above; white is fully lit. */
export interface LightMapData {
  readonly picture: string;
  /** Scene x and z of the picture's upper left corner, then what it covers along x and z. */
  readonly area: readonly [x: number, z: number, width: number, depth: number];
}

type Range = readonly [min: number, max: number];

/** Particles or a trail. Lengths are units of the emitter's node, times seconds, angles degrees. */
export interface EmitterSpec {
  /** How long a particle lives; the upper end is the length of a trail. At most 1 in `world` space and for trails. */
  readonly life: Range;
  /** Particles a second. */
  readonly rate?: number;
  /** Particles that are born together at the start of each run. */
  readonly burst?: number;
  /** Until the first run. A negative one has been running for as long when the emitter shows. */
  readonly delay?: number;
  /** Length of a run. */
  readonly duration: number;
  /** Begins the next run when one is over. */
  readonly loop: boolean;
  /**
   * Where particles are born and where they go:
   * `point` at the node, all ways; `ring` on an ellipse on the ground, outwards; `disc` within it, up;
   * `ball` within an ellipsoid, outwards; `box` within a box, up;
   * `cone` within a circle, up and apart. Up is the node's own y.
   */
  readonly shape: 'point' | 'ring' | 'disc' | 'ball' | 'cone' | 'box';
  /** Half the size along x, y, z; of a cone the radius below, the height and the radius above. */
  readonly extent: readonly [number, number, number];
  /** Units a second at birth. */
  readonly speed: Range;
  /** Units a second gained each second towards the ground; negative rises. */
  readonly gravity?: number;
  /** Share of the speed lost each second, as in e^(−drag × t). */
  readonly drag?: number;
  /** Degrees a second; with it particles are born at any angle, without it upright. */
  readonly turn?: Range;
  /** Height of the picture at shares of the life, at most 8; its width follows from the tile. Width of a trail. */
  readonly size: readonly (readonly [share: number, value: number])[];
  /** Colour "#rrggbb" and opacity at shares of the life, at most 8. */
  readonly tint: readonly (readonly [share: number, color: string, alpha: number])[];
  /**
   * `camera` faces the viewer, `ground` lies flat, `motion` points where it flies, `mesh` is the node's own mesh,
   * `trail` is a band behind the moving node.
   */
  readonly face: 'camera' | 'ground' | 'motion' | 'mesh' | 'trail';
  /** Whether particles move on with the node or stay where they were born. */
  readonly space: 'local' | 'world';
  /** A picture of the effect sheet. Its black parts take the colour, its white ones stay white. */
  readonly tile: string;
  /** Pictures side by side in the tile, shown one after the other over the life. */
  readonly frames?: number;
  readonly blend: 'add' | 'alpha';
}

/** "d3Res/tex/fx.json": where each tile lies on "d3Res/tex/fx.png", in pixels. */
export type EffectSheet = Readonly<
  Record<string, readonly [x: number, y: number, width: number, height: number]>
>;

/** Most particles of one emitter at a time. */
export const maxParticles = 200;
