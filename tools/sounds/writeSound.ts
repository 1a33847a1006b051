import { rate } from '../../content/sounds/kit/Track';
import type { Work } from '../build/Work';
import { encodeMp3, encodeWav, halve } from './encode';

/** Seconds from which on a sound is music; the large file of a phone then does without the highest tones. */
const musicLength = 5;

/** Writes a sound as MP3 for desktops and as WAV for phones. */
export async function writeSound(name: string, samples: Float32Array, part: Work): Promise<void> {
  const isMusic = samples.length > musicLength * rate;
  part.writeResource(`res/audio/Pc/${name}.mp3`, await encodeMp3(samples, rate));
  part.writeResource(
    `res/audio/App/${name}.wav`,
    isMusic ? encodeWav(halve(samples), rate / 2) : encodeWav(samples, rate),
  );
}
