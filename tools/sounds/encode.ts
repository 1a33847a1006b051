import { createMp3Encoder } from 'wasm-media-encoders';

/** An MP3 file of a mono recording. */
export async function encodeMp3(samples: Float32Array, rate: number): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: rate, channels: 1, vbrQuality: 5 });
  return Buffer.concat([Buffer.from(encoder.encode([samples])), encoder.finalize()]);
}

/** A WAV file of a mono recording, 16 bits a sample. */
export function encodeWav(samples: Float32Array, rate: number): Uint8Array {
  const header = Buffer.alloc(44);
  const size = samples.length * 2;
  header.write('RIFF');
  header.writeUInt32LE(size + 36, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(rate, 24);
  header.writeUInt32LE(rate * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(size, 40);
  const values = Int16Array.from(samples, (sample) => Math.max(-1, Math.min(1, sample)) * 32_767);
  return Buffer.concat([header, Buffer.from(values.buffer)]);
}

/** Every second sample, each the mean of those around it: half the size, without the highest tones. */
export function halve(samples: Float32Array): Float32Array {
  const at = (i: number): number => samples[i] ?? 0;
  return Float32Array.from(
    { length: samples.length >> 1 },
    (_, i) => at(i * 2 - 1) / 4 + at(i * 2) / 2 + at(i * 2 + 1) / 4,
  );
}
