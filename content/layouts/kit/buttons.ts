import type { LayoutNode } from '#engine';
import type { Picture } from '../../art/kit/Drawing';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { hbox, image } from './boxes';
import { middle, node, type Props } from './node';
import { caption, label } from './texts';

type ButtonProps = Props<'Button'>;

/** The one thing that a screen wants to be pressed. */
export function primaryButton(
  ref: string,
  text: string,
  props: ButtonProps = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return button(ui.primaryButton, color.onAmber, ref, text, props, children);
}

/** The same where a press may cost something: `showPrice` writes to `priceRef` what stands behind the word. */
export function payButton(ref: string, priceRef: string, word: string, props: ButtonProps = {}): LayoutNode {
  const text = { centerY: 0, fontSize: 30, bold: true, color: color.onAmber };
  return primaryButton(ref, '', props, [
    hbox(priceRef, { ...middle, height: 48, gap: 8 }, [
      label('', word, text),
      image('', '', { name: 'skin', centerY: 0, width: 48, height: 48 }),
      label('', '', { name: 'num', ...text }),
    ]),
  ]);
}

export function plainButton(
  ref: string,
  text: string,
  props: ButtonProps = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return button(ui.button, color.text, ref, text, props, children);
}

/** Small square button: an icon over its name. */
export function iconButton(
  ref: string,
  text: string,
  icon: Picture | string,
  props: ButtonProps = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  const { skin, grid, states } = ui.tab;
  return node('Button', ref, { skin, grid, states, width: 100, height: 100, ...props }, [
    image('', icon, { centerX: 0, top: 14, width: 46, height: 46 }),
    caption('', text, { centerX: 0, bottom: 5, fontSize: 21, color: color.text }),
    ...children,
  ]);
}

/** Plain button with a sign in place of words. */
export function signButton(ref: string, sign: Picture | string, props: ButtonProps = {}): LayoutNode {
  const { skin, grid, states } = ui.button;
  return node('Button', ref, { skin, grid, states, width: 76, height: 76, ...props }, [
    image('', sign, middle),
  ]);
}

/** The way to the rules of a page, at the upper right corner of its panel; `width` is for longer words. */
export function rulesButton(ref: string, props: ButtonProps = {}, text = '规则说明'): LayoutNode {
  const { skin, grid, states } = ui.rules;
  const labelStyle = { left: 36, fontSize: 22, color: color.text };
  return node('Button', ref, {
    skin,
    grid,
    states,
    width: 152,
    height: 72,
    label: text,
    labelStyle,
    ...props,
  });
}

/** The cross on a window's corner; larger to the finger than to the eye. */
export function closeButton(ref: string, props: ButtonProps = {}): LayoutNode {
  const { skin, states } = ui.closeButton;
  return node('Button', ref, { skin, states, ...props });
}

function button(
  { skin, grid, states }: Picture,
  textColor: string,
  ref: string,
  label: string,
  { labelStyle, ...props }: ButtonProps,
  children: readonly LayoutNode[],
): LayoutNode {
  return node(
    'Button',
    ref,
    {
      skin,
      grid,
      states,
      width: 240,
      height: 72,
      label,
      labelStyle: { fontSize: 30, bold: true, color: textColor, ...labelStyle },
      ...props,
    },
    children,
  );
}
