import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { image, prefab } from './boxes';
import { plainButton } from './buttons';
import { fill, middle, type Place } from './node';
import { redDot } from './signs';
import { label } from './texts';

/** Names of what a row shows at its right end, one for each state that its records can be in. */
interface Ends {
  /** Takes what is due. */
  readonly take?: string;
  /** Leads to where the goal is pursued. */
  readonly go?: string;
  /** Stamp of what has been taken. */
  readonly taken?: string;
  /** Stamp of what is over for now. */
  readonly done?: string;
  /** When it comes back. */
  readonly wait?: string;
  /** What opens it. */
  readonly closed?: string;
}

const width = 156;

const stamp = (picture: Parameters<typeof image>[1], place: Place) =>
  image('', picture, { ...place, right: 40, width: 116 });

/** A row of something to do or to take. Its states share one place at the right end, so that a change moves nothing. */
export function offerRow(
  { height = 140, ...place }: Place,
  ends: Ends,
  children: readonly LayoutNode[],
): LayoutNode {
  const end = (name: string) => ({ name, right: 20, centerY: 0, width, visible: false });
  const dot = redDot('', { name: 'dot', visible: true });
  return prefab({ width: 702, height, ...place }, [
    image('', ui.row, { name: 'bg', ...fill }),
    ...children,
    ...(ends.take ? [plainButton('', '领取', end(ends.take), [dot])] : []),
    ...(ends.go ? [plainButton('', '前往', end(ends.go))] : []),
    ...(ends.taken ? [stamp('uiRes/common2/ty_lab_completed_green.png', end(ends.taken))] : []),
    ...(ends.done ? [stamp(ui.done, end(ends.done))] : []),
    ...(ends.wait
      ? [
          image('', ui.pill, { ...end(ends.wait), height: 52 }, [
            label('', '', { name: 'time', ...middle, fontSize: 22, color: color.gold }),
          ]),
        ]
      : []),
    ...(ends.closed
      ? [
          label('', '', {
            ...end(ends.closed),
            width: 240,
            align: 'right',
            wordWrap: true,
            fontSize: 22,
            leading: 6,
            color: color.caption,
          }),
        ]
      : []),
  ]);
}
