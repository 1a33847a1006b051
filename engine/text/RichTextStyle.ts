import type { Node } from '../nodes/Node';
import type { Align, VerticalAlign } from './TextStyle';

/** Look of a rich text where its markup says nothing else. */
export interface RichTextStyle {
  /** Every family is the shipped sans. */
  family: string;
  fontSize: number;
  color: string;
  bold: boolean;
  align: Align;
  valign: VerticalAlign;
  /** Room between two lines. */
  leading: number;
  letterSpacing: number;
  /** From line to line; null goes by what stands in them and `leading`. */
  lineHeight: number | null;
  wordWrap: boolean;
  stroke: number;
  strokeColor: string;
  paddingLeft: number;
  /** Size of the node; null follows the text. */
  width: number | null;
  height: number | null;
}

/** A style whose keys may be written at any time; `changed` runs when one gets another value. */
export function liveStyle(node: Node, changed: () => void): RichTextStyle {
  return new Proxy(startStyle(node), {
    set: (style, key, value) => {
      if (value === undefined || value === Reflect.get(style, key)) return true;
      Reflect.set(style, key, value);
      changed();
      return true;
    },
  });
}

const startStyle = (node: Node): RichTextStyle => ({
  family: '',
  fontSize: 24,
  color: '#ffffff',
  bold: false,
  align: 'left',
  valign: 'top',
  leading: 0,
  letterSpacing: 0,
  lineHeight: null,
  wordWrap: true,
  stroke: 0,
  strokeColor: '#000000',
  paddingLeft: 0,
  get width() {
    return node.setWidth;
  },
  set width(value) {
    node.width = value;
  },
  get height() {
    return node.setHeight;
  },
  set height(value) {
    node.height = value;
  },
});
