import { rate } from '../../content/sounds/kit/Track';
import type { Work } from '../build/Work';
import { encodeMp3, encodeWav, halve } from './encode';

/** Seconds from which on a sound is music. */
const musicLength = 5;

/**
 * Writes a sound as MP3 for desktops and as WAV for phones. There only short sounds are what their name says, since they
 * begin at the touch. Music is an MP3 too, without the highest tones: as a WAV it would take as long as half of the
 * start on a slow line. Browsers go by the content.
 */
export async function writeSound(name: string, samples: Float32Array, part: Work): Promise<void> {
  const isMusic = samples.length > musicLength * rate;
  part.writeResource(`res/audio/Pc/${name}.mp3`, await encodeMp3(samples, rate));
  part.writeResource(
    `res/audio/App/${name}.wav`,
    isMusic ? await encodeMp3(halve(samples), rate / 2) : encodeWav(samples, rate),
  );
}
