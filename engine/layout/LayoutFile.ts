/** Plain kinds that a layout file can name. */
export type ControlKind =
  | 'Box'
  | 'VBox'
  | 'HBox'
  | 'Shape'
  | 'Image'
  | 'Clip'
  | 'Label'
  | 'RichText'
  | 'Button'
  | 'TextInput'
  | 'Check'
  | 'Slider'
  | 'ProgressBar'
  | 'Tab'
  | 'Panel'
  | 'List'
  | 'FrameAnimation';

/** Another layout file, placed as an instance of its own: "prefab/numBatchBox.prefab". */
export type LayoutPath = `${string}.scene` | `${string}.prefab`;

/** A value as it stands in a layout file; `ref` becomes the node of that name in the same instance. */
export type LayoutValue =
  | string
  | number
  | boolean
  | null
  | readonly number[]
  | readonly string[]
  | { readonly ref: string }
  | { readonly [key: string]: string | number | boolean };

/** Behaviour on a node, by the path under which its class is registered. */
export interface LayoutScript {
  readonly path: string;
  readonly props?: Readonly<Record<string, LayoutValue>>;
}

/** One node of a layout file; the file is the node of its root. */
export interface LayoutNode {
  readonly kind: ControlKind | LayoutPath;
  /** Field of the root. */
  readonly ref?: string;
  /** For look-ups; apart from `ref`. */
  readonly name?: string;
  /** Registered class in place of the plain kind. */
  readonly class?: string;
  readonly props?: Readonly<Record<string, LayoutValue>>;
  readonly scripts?: readonly LayoutScript[];
  readonly children?: readonly LayoutNode[];
  /** Template of a list's cells; may hold lists. */
  readonly cell?: LayoutNode;
}
