import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { Step } from '../build/Step';
import { encodeMp3, encodeWav, halve } from './encode';

const folder = 'build/res/res/audio';

/** Seconds from which on a sound is music; the large file of a phone then does without the highest tones. */
const musicLength = 5;

/** Records every sound, as MP3 for desktops and as WAV for phones. */
export const soundsStep: Step = {
  name: 'sounds',
  inputs: ['content/sounds', 'tools/sounds'],
  outputs: [folder],
  needsNoOther: true,
  async run() {
    const { module } = await runnerImport<typeof import('./content')>('./tools/sounds/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    const { rate, sounds } = module;
    rmSync(folder, { recursive: true, force: true });
    for (const kind of ['Pc', 'App']) mkdirSync(`${folder}/${kind}`, { recursive: true });
    for (const [name, record] of Object.entries(sounds)) {
      const samples = record();
      const isMusic = samples.length > musicLength * rate;
      writeFileSync(`${folder}/Pc/${name}.mp3`, await encodeMp3(samples, rate));
      writeFileSync(
        `${folder}/App/${name}.wav`,
        isMusic ? encodeWav(halve(samples), rate / 2) : encodeWav(samples, rate),
      );
    }
  },
};
