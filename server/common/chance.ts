/** One of the list, all alike; undefined when there is none. */
export function pick<Value>(list: readonly Value[]): Value | undefined {
  return list[Math.floor(Math.random() * list.length)];
}

/** Several of the list, none twice; all of it when it has no more. */
export function pickSome<Value>(list: readonly Value[], count: number): Value[] {
  const rest = [...list];
  const picked: Value[] = [];
  while (picked.length < count && rest.length > 0) {
    picked.push(...rest.splice(Math.floor(Math.random() * rest.length), 1));
  }
  return picked;
}

/** A place in a list of weights, each as often as it weighs. */
export function draw(weights: readonly number[]): number {
  let left = Math.random() * weights.reduce((sum, weight) => sum + weight, 0);
  return weights.findIndex((weight) => {
    left -= weight;
    return left < 0;
  });
}

/** A whole number; what is left over is the chance of one more. */
export function roughly(amount: number): number {
  return Math.floor(amount + Math.random());
}

/** Whether something succeeds that has so many chances in 10000; without a number it always does. */
export function chance(chances = 10000): boolean {
  return Math.random() * 10000 < chances;
}
