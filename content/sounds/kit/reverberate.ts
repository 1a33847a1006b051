/** Delays of the echoes in seconds; no two fall together. */
const echoes = [0.0297, 0.0371, 0.0411, 0.0437];
/** Delays that smear the echoes into one. */
const smears = [0.005, 0.0017];

/** Adds the answer of a room: `share` of what is heard, silent after `decay` seconds. */
export function reverberate(dry: Float32Array, rate: number, share: number, decay: number): Float32Array {
  let wet: Float32Array = new Float32Array(dry.length);
  for (const delay of echoes) addEcho(dry, wet, Math.round(delay * rate), 0.001 ** (delay / decay));
  for (const delay of smears) wet = smear(wet, Math.round(delay * rate));
  return wet.map((sample, i) => (dry[i] ?? 0) * (1 - share) + (sample * share) / 2);
}

/** Repeats the sound again and again, each time softer and duller. */
function addEcho(dry: Float32Array, wet: Float32Array, delay: number, loss: number): void {
  const line = new Float32Array(delay);
  let dull = 0;
  for (let i = 0; i < dry.length; i++) {
    const back = line[i % delay] ?? 0;
    dull += (back - dull) * 0.65;
    line[i % delay] = (dry[i] ?? 0) + dull * loss;
    wet[i] = (wet[i] ?? 0) + back;
  }
}

function smear(sound: Float32Array, delay: number): Float32Array {
  const line = new Float32Array(delay);
  return sound.map((sample, i) => {
    const back = line[i % delay] ?? 0;
    const next = sample + back * 0.7;
    line[i % delay] = next;
    return back - next * 0.7;
  });
}
