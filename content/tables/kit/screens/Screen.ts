/** Where a button stands on the main screen: a `BtnLocalType`. */
export const place = {
  none: 0,
  bottom: 1,
  right: 2,
  left: 3,
  more: 4,
  buff: 6,
  vip: 8,
  floating: 9,
  friends: 12,
  mail: 13,
  stronger: 14,
} as const;

/** A screen that can be opened by its number, with its function and its button. */
export type Screen = {
  [Key in keyof Registry]: Row<Key, MethodOf<Registry[Key]>>;
}[keyof Registry];

type MethodOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...given: never[]) => unknown ? Name : never;
}[keyof Module];

interface Row<Key, Method> {
  readonly name: string;
  /** Picture in "uiRes/main-view/". */
  readonly icon: string;
  /** Picture of its button, where that isn't the icon. */
  readonly plate?: string;
  /** Registry key of its module, the method that opens it, and the one that tells whether something is to be done. */
  readonly module: Key;
  readonly opens: Method;
  readonly with?: readonly (number | string)[];
  readonly dot?: Method;
  /** Method that offers more attempts. */
  readonly buys?: Method;
  /** Hero level that opens it; without one it is always open. */
  readonly level?: number;
  /** Id of the function, when it isn't the screen's own. */
  readonly func?: number;
  /** Who tells of the opening, and how. */
  readonly says?: string;
  /** Model that shows with it, in "d3Res/d3Models/". */
  readonly model?: string;
  /** Its feature opens and closes it, not the level. */
  readonly switched?: 1;
  readonly button?: readonly [id: number, place: number];
  /** The button shows only while its feature needs it. */
  readonly isOnCall?: true;
}

export type Screens = { readonly [view: number]: Screen };
