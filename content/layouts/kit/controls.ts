import type { LayoutNode } from '#engine';
import type { Picture } from '../../art/kit/Drawing';
import { ui } from '../../art/ui';
import { box } from './boxes';
import { node, type Props } from './node';
import { label } from './texts';

/** Share of a whole: energy is blue, life green, a foe's life red, all else amber. */
export function progressBar(
  ref: string,
  kind: keyof typeof ui.progress = 'amber',
  props: Props<'ProgressBar'> = {},
): LayoutNode {
  const { skin, grid } = ui.progress[kind];
  return node('ProgressBar', ref, { skin, grid, height: 12, ...props });
}

export function slider(ref: string, props: Props<'Slider'> = {}): LayoutNode {
  return node('Slider', ref, { skin: ui.slider.skin, ...props }, [fingerRoom(ui.sliderThumb.height)]);
}

/** Tick box with what it stands for. */
export function check(ref: string, text: string, props: Props<'Check'> = {}): LayoutNode {
  return checkControl(ref, ui.checkBox, text, props);
}

/** On or off, at once. */
export function toggle(ref: string, text = '', props: Props<'Check'> = {}): LayoutNode {
  return checkControl(ref, ui.switch, text, props);
}

function checkControl(ref: string, picture: Picture, text: string, props: Props<'Check'>): LayoutNode {
  const { skin, states, width, height } = picture;
  // The text belongs to what a finger can hit.
  const name = label('', text, { left: width + 12, centerY: 0, hit: 'area' });
  return node('Check', ref, { skin, states, ...props }, [
    fingerRoom(height / states),
    ...(text ? [name] : []),
  ]);
}

/** Takes the touches around a control that is lower than a finger needs. */
function fingerRoom(height: number): LayoutNode {
  const room = -(72 - height) / 2;
  return box('', { left: room, right: room, top: room, bottom: room, hit: 'area' });
}
