import { circularOut, elasticOut, type Node, Timeline } from '#engine';
import { HitLabelBox } from './HitLabelBox';
import { SkillNameBox } from './SkillNameBox';

const numbers = 'float-label';
const names = 'float-skill';

type Step = readonly [x: number, y: number, ms: number];

/** How a number flies, from where it starts. */
interface Flight {
  readonly jump: Step;
  readonly grow: Step;
  readonly shrink: Step;
  /** Milliseconds. */
  readonly hold: number;
  /** Fades on the way. */
  readonly drift: Step;
}

const upwards: Flight = {
  jump: [30, -50, 200],
  grow: [1.2, 1.2, 100],
  shrink: [1, 1, 50],
  hold: 200,
  drift: [90, -90, 450],
};
const downwards: Flight = { ...upwards, jump: [30, 50, 200], drift: [90, 90, 450] };

/** A change of health, in the colour of whom it concerns. What is no number shows nothing. */
export function floatHpInfoLabel(origin: Node, value: number, camp: number, sign = ''): void {
  if (Number.isNaN(value)) return;
  const hurt = Math.round(value);
  const text = hurt > 0 ? `+${hurt}` : hurt < 0 ? String(hurt) : '';
  if (hurt > 0) flyHurt(sign, text, 'green_bmf', false, origin);
  else if (camp === 1) flyHurt('', text, 'red_bmf', true, origin);
  else flyHurt(sign, text, sign ? 'ori_bmf' : 'w_bmf', false, origin);
}

/** The number stays where it was born while its origin moves on. */
function flyHurt(sign: string, text: string, font: string, isDown: boolean, origin: Node): void {
  const { parent } = origin;
  m.gPoolMgr.createByFunc(numbers, () => new HitLabelBox());
  const label = m.gPoolMgr.get<HitLabelBox>(numbers, text, font, sign);
  if (!parent || !label) return;
  const height = label.getHeight();
  const x = origin.x + (isDown ? 40 : 0);
  const y = origin.y + (isDown ? height + 60 : -height - 20);
  label.x = x;
  label.y = y;
  parent.addChild(label);
  const { jump, grow, shrink, hold, drift } = isDown ? downwards : upwards;
  label.flight = new Timeline()
    .to(label, { x: x + jump[0], y: y + jump[1] }, jump[2], { ease: elasticOut })
    .to(label, { scaleX: grow[0], scaleY: grow[1] }, grow[2], { offset: -jump[2] })
    .to(label, { scaleX: shrink[0], scaleY: shrink[1] }, shrink[2])
    .wait(hold)
    .to(label, { x: x + drift[0], y: y + drift[1], alpha: 0 }, drift[2]);
  label.flight.play(() => m.gPoolMgr.free(label));
}

/** The name of a skill rises over a head and goes with it. */
export function flySkillName(name: string, head: Node, rise: number, x = 0, y = 0): void {
  m.gPoolMgr.createByFunc(names, () => new SkillNameBox());
  const label = m.gPoolMgr.get<SkillNameBox>(names, name);
  if (!label) return;
  label.x = x;
  label.y = label.getHeight() + y;
  head.addChild(label);
  label.flight = new Timeline()
    .wait(100)
    .to(label, { y: label.y - rise }, 1000, { ease: circularOut })
    .to(label, { alpha: 0 }, 1000);
  label.flight.play(() => m.gPoolMgr.free(label));
}
