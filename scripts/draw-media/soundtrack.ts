/*
 * Computes a loopable soundtrack sample by sample and packs it as a WAV file. `soundtrack` adds
 * the chords and plucked notes into one buffer, `addAir` lays filtered noise over it, and `wav`
 * clamps the sum and writes the header. Pad and noise fade to nothing at the ends, and plucks that
 * run over wrap to the start.
 */
import { randomFrom } from '../../server/drawing/svg';

export interface Tune {
  /** Frequencies in hertz; each chord lasts as long as the others. */
  chords: number[][];
  air: keyof typeof AIR;
}

const RATE = 48_000;
/**
 * `level` is the loudness, `smooth` how quickly the noise follows new values (higher sounds
 * brighter), and `swells` how often it rises and falls in one loop.
 */
const AIR = {
  waves: { level: 0.05, smooth: 0.035, swells: 2 },
  hum: { level: 0.02, smooth: 0.01, swells: 1 },
  street: { level: 0.03, smooth: 0.015, swells: 1 },
  leaves: { level: 0.03, smooth: 0.12, swells: 3 },
};

/** A soft pad with a few plucked notes over it, as a mono WAV file that loops without a click. */
export function soundtrack({ chords, air }: Tune, seconds: number): Buffer {
  const length = Math.round(RATE * seconds);
  const samples = new Float32Array(length);
  const stretch = length / chords.length;
  chords.forEach((chord, part) => {
    for (const [voice, frequency] of chord.entries()) {
      for (let index = 0; index < stretch; index += 1) {
        const time = index / RATE;
        // Zero at both ends of the chord's stretch, so chords change without a click.
        const swell = Math.sin((Math.PI * index) / stretch) ** 2;
        // The second tone is 0.3 % sharp and beats slowly against the first: at 220 Hz about 0.66
        // times a second.
        const tone =
          Math.sin(2 * Math.PI * frequency * time) +
          0.5 * Math.sin(2 * Math.PI * frequency * 1.003 * time);
        samples[Math.floor(part * stretch) + index] =
          (samples[Math.floor(part * stretch) + index] ?? 0) + tone * swell * 0.045;
      }
      // Spreads the notes over the chord: with two chords in 8 seconds they start 0.4, 1.16, 1.92
      // and 2.68 seconds into each.
      const start = Math.floor((part + 0.1 + voice * 0.19) * stretch);
      for (let index = 0; index < RATE * 1.6; index += 1) {
        const time = index / RATE;
        const pluck =
          Math.sin(2 * Math.PI * frequency * 2 * time) *
          Math.exp(-time * 3.4) *
          Math.min(1, time * 120);
        // The last note of that example starts at 6.68 seconds and rings for 1.6, so its final
        // 0.28 seconds land at the beginning of the loop.
        const at = (start + index) % length;
        samples[at] = (samples[at] ?? 0) + pluck * 0.05;
      }
    }
  });
  addAir(samples, air);
  return wav(samples);
}

function addAir(samples: Float32Array, air: Tune['air']) {
  const { level, smooth, swells } = AIR[air];
  const random = randomFrom(air);
  let value = 0;
  for (let index = 0; index < samples.length; index += 1) {
    // A low-pass filter: the value goes a fraction of the way to each new random one. Dividing by
    // the root of `smooth` below makes up for the loudness that this takes away.
    value += (random() * 2 - 1 - value) * smooth;
    const swell = Math.sin((Math.PI * swells * index) / samples.length) ** 2;
    samples[index] = (samples[index] ?? 0) + (value / Math.sqrt(smooth)) * level * swell;
  }
}

function wav(samples: Float32Array): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + samples.length * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  samples.forEach((sample, index) => {
    // Clamped first, because `writeInt16LE` throws on a number beyond 16 bits.
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32_767), 44 + index * 2);
  });
  return file;
}
