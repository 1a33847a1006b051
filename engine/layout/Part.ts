import type { Clip } from '../controls/Clip';
import type { Image } from '../controls/Image';
import type { List } from '../controls/list/List';
import type { ProgressBar } from '../controls/ProgressBar';
import type { Slider } from '../controls/Slider';
import type { Tab } from '../controls/Tab';
import type { Node } from '../nodes/Node';
import type { Shape } from '../nodes/Shape';
import type { Props } from '../nodes/set';
import type { Label } from '../text/Label';
import type { RichText } from '../text/RichText';

/** A node as its layout describes it: what it is, and the parts that are found in it by name. */
export type Part = Node | readonly [node: Node, inside: { readonly [name: string]: Part }];

/** The node of a part; `getChildByName` knows what it finds there. */
export type NodeOf<P> = P extends readonly [infer N extends Node, infer Inside]
  ? { getChildByName<K extends keyof Inside & string>(name: K): NodeOf<Inside[K]> } & N
  : P & Node;

/** A list whose cells are made from a part. */
export type ListOf<P extends Part> = List<NodeOf<P>, RecordOf<P>>;

/**
 * What a record may write to a part: to each node in it by name a text, picture or number, whether it shows, or a
 * record of its own. A class that says what its `data` is takes just that.
 */
export type RecordOf<P extends Part> = unknown extends Bare<P>['data']
  ? Fields<Inside<P>> & Pick<Props<Bare<P>>, OwnContent<P>>
  : Bare<P>['data'];

/** A record without names that `Allowed` lacks, at any depth: a misspelt one has no value that fits. */
export type Only<R, Allowed> = unknown extends Allowed
  ? R
  : R extends object
    ? { readonly [K in keyof R]: K extends keyof Allowed ? Only<R[K], Extract<Allowed[K], object>> : never }
    : R;

type Bare<P> = P extends readonly [infer N extends Node, unknown] ? N : P extends Node ? P : never;
type Inside<P> = P extends readonly [Node, infer Parts] ? Parts : unknown;

type Fields<Parts> = { readonly [K in keyof Parts]?: Value<Parts[K]> };

type Value<P> =
  | boolean
  | null
  | undefined
  | Content<Bare<P>>
  | (object & Fields<Inside<P>> & Omit<Props<Bare<P>>, keyof Inside<P>>);

type Content<N> = N extends Clip | ProgressBar | Slider | Tab
  ? number
  : N extends Image | Label | RichText | Shape
    ? string
    : never;

/** What an outer record writes to the node itself, when nothing in it has that name. */
type OwnContent<P> = Exclude<keyof Props<Bare<P>> & ('skin' | 'text' | 'label'), keyof Inside<P>>;
