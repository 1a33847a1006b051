/** Value at a moment of a tween that changes from `begin` by `change`. */
export type Ease = (elapsed: number, begin: number, change: number, duration: number) => number;

/** Course from 0 to 1 over a time from 0 to 1. */
type Curve = (t: number) => number;

/**
 * The curve gets the share of time that has passed. A tween writes its end value itself once
 * elapsed reaches the duration, so a duration of 0 never divides here.
 */
const easeIn =
  (curve: Curve): Ease =>
  (elapsed, begin, change, duration) =>
    begin + change * curve(elapsed / duration);

/**
 * Plays the curve backwards and upside down, so the fast part comes first: power(2) at half time
 * gives 1 - 0.25 = 0.75 of the change.
 */
const easeOut =
  (curve: Curve): Ease =>
  (elapsed, begin, change, duration) =>
    begin + change * (1 - curve(1 - elapsed / duration));

const easeInOut =
  (curve: Curve): Ease =>
  (elapsed, begin, change, duration) => {
    // Runs from 0 to 2, each half of the time covering half of the change. For power(2), a quarter
    // of the time gives 0.5 ** 2 / 2 = 0.125, three quarters 0.875.
    const t = (2 * elapsed) / duration;
    return begin + change * (t < 1 ? curve(t) / 2 : 1 - curve(2 - t) / 2);
  };

const power =
  (exponent: number): Curve =>
  (t) =>
    t ** exponent;
const sine: Curve = (t) => 1 - Math.cos((t * Math.PI) / 2);
/**
 * The power alone would give 2 ** -10 at 0, a small jump at the start.
 */
const exponential: Curve = (t) => (t === 0 ? 0 : 2 ** (10 * (t - 1)));
/**
 * Rounding that takes t past 1 would otherwise put a negative number under the root and yield NaN.
 */
const circular: Curve = (t) => 1 - Math.sqrt(Math.max(0, 1 - t * t));
/**
 * Below 0 until t reaches overshoot / (overshoot + 1), yet 1 at the end for every overshoot. With
 * 1.70158 it dips to about -0.1.
 */
const back =
  (overshoot: number): Curve =>
  (t) =>
    t * t * ((overshoot + 1) * t - overshoot);
const elastic: Curve = (t) => {
  if (t === 0 || t === 1) return t;
  // One swing takes 0.3, and 0.075 is a quarter of it, so the sine stands at -1 when t nears 1 and
  // the value meets 1.
  return -(2 ** (10 * (t - 1))) * Math.sin(((t - 1 - 0.075) * 2 * Math.PI) / 0.3);
};
const bounce: Curve = (t) => {
  // Counts from the end, where the arcs are highest. Neighbouring arcs meet at 0: at rest = 1 /
  // 2.75 both sides give 1 - 1.
  const rest = 1 - t;
  const strength = 7.5625;
  if (rest < 1 / 2.75) return 1 - strength * rest * rest;
  if (rest < 2 / 2.75) return 1 - (strength * (rest - 1.5 / 2.75) ** 2 + 0.75);
  if (rest < 2.5 / 2.75) return 1 - (strength * (rest - 2.25 / 2.75) ** 2 + 0.9375);
  return 1 - (strength * (rest - 2.625 / 2.75) ** 2 + 0.984375);
};

const usualOvershoot = 1.70158;

export const linear: Ease = easeIn((t) => t);
export const sineIn = easeIn(sine);
export const sineOut = easeOut(sine);
export const sineInOut = easeInOut(sine);
export const quadraticIn = easeIn(power(2));
export const quadraticOut = easeOut(power(2));
export const quadraticInOut = easeInOut(power(2));
export const cubicIn = easeIn(power(3));
export const cubicOut = easeOut(power(3));
export const cubicInOut = easeInOut(power(3));
export const quarticIn = easeIn(power(4));
export const quarticOut = easeOut(power(4));
export const quarticInOut = easeInOut(power(4));
export const strongIn = easeIn(power(5));
export const strongOut = easeOut(power(5));
export const strongInOut = easeInOut(power(5));
export const exponentialIn = easeIn(exponential);
export const exponentialOut = easeOut(exponential);
export const exponentialInOut = easeInOut(exponential);
export const circularIn = easeIn(circular);
export const circularOut = easeOut(circular);
export const circularInOut = easeInOut(circular);
export const backIn = easeIn(back(usualOvershoot));
export const backOut = easeOut(back(usualOvershoot));
/**
 * Each half covers only half of the change, which would halve the dip; the larger overshoot keeps
 * it near a tenth.
 */
export const backInOut = easeInOut(back(usualOvershoot * 1.525));
export const elasticIn = easeIn(elastic);
export const elasticOut = easeOut(elastic);
export const elasticInOut = easeInOut(elastic);
export const bounceIn = easeIn(bounce);
export const bounceOut = easeOut(bounce);
export const bounceInOut = easeInOut(bounce);

/** Like `backOut`, with an overshoot of one's own; the usual one is 1.70158. */
export const backOutBy = (overshoot: number): Ease => easeOut(back(overshoot));
