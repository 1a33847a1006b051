import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { node, type Place, type Props } from './node';
import { splitPlace } from './place';

/** The type sizes of the client. */
export const typeScale = {
  title: { fontSize: 34, bold: true, color: color.value },
  heading: { fontSize: 28, bold: true, color: color.value },
  text: { fontSize: 24, color: color.text },
  caption: { fontSize: 21, color: color.caption },
  /** Over pictures: dark outline. */
  number: { fontSize: 20, bold: true, color: color.value, stroke: 4, strokeColor: color.ink },
} as const;

/** Name of a page or window. */
export function title(ref: string, text: string, props: Props<'Label'> = {}): LayoutNode {
  return node('Label', ref, { text, ...typeScale.title, ...props });
}

/** Name of a group or a thing. */
export function heading(ref: string, text: string, props: Props<'Label'> = {}): LayoutNode {
  return node('Label', ref, { text, ...typeScale.heading, ...props });
}

export function label(ref: string, text: string, props: Props<'Label'> = {}): LayoutNode {
  return node('Label', ref, { text, ...typeScale.text, ...props });
}

/** What explains or names a value. */
export function caption(ref: string, text: string, props: Props<'Label'> = {}): LayoutNode {
  return node('Label', ref, { text, ...typeScale.caption, ...props });
}

/** Count or level over a picture. */
export function number(ref: string, text: string, props: Props<'Label'> = {}): LayoutNode {
  return node('Label', ref, { text, ...typeScale.number, ...props });
}

/** Text with colours, pictures and links. */
export function richText(
  ref: string,
  markup: string,
  { style, ...props }: Props<'RichText'> = {},
): LayoutNode {
  return node('RichText', ref, { markup, style: { ...typeScale.text, leading: 10, ...style }, ...props });
}

/** Long text that scrolls upright; the reference is that of the text. */
export function scrollText(ref: string, props: Place & Props<'RichText'> = {}): LayoutNode {
  const [place, rest] = splitPlace(props);
  return node('Panel', '', { scroll: 'vertical', ...place }, [
    richText(ref, '', { left: 0, right: 0, ...rest }),
  ]);
}

/** Field to type into, on its ground; the reference is that of the field. `end` stays free behind the text. */
export function input(ref: string, prompt: string, props: Props<'TextInput'> = {}, end = 18): LayoutNode {
  const [place, rest] = splitPlace(props);
  const { skin, grid } = ui.input;
  return node('Image', '', { skin, grid, height: 72, ...place }, [
    node('TextInput', ref, {
      prompt,
      ...typeScale.text,
      fontSize: 26,
      valign: 'middle',
      left: 18,
      right: end,
      top: 0,
      bottom: 0,
      ...rest,
    }),
  ]);
}
