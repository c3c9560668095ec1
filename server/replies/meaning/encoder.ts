/*
 * Runs a small transformer in plain TypeScript, from a text to one row of numbers of length 1. The
 * text is cut into tokens, each token becomes a row, two layers let the rows influence each other,
 * and their mean goes through a last step and is scaled. All weights are read once, when the
 * encoder is created, and the function it returns only reads them. The steps make new arrays
 * instead of changing their input, which matters because many rows are views into shared weights.
 */
import { createTokenizer } from './tokens';
import { readPieces, readWeights } from './weights';

/** A row of numbers for each word. */
type Rows = Float32Array[];
/**
 * One step's numbers. For linear, the weights lie input by input: the one from input i to output j
 * is at i * width + j, where width is the length of the bias. For normal, there is just one weight
 * for each place in a row.
 */
interface Linear {
  weights: Float32Array;
  bias: Float32Array;
}

/**
 * Has to match how the weights were trained: another number would still run if it divided the
 * width, but the results would mean nothing.
 */
const HEADS = 4;
/**
 * Keeps the division in normal finite when all values of a row are equal.
 */
const TINY = 1e-6;
/**
 * Counted in tokens, not in words or characters; what comes after them has no influence on the
 * result.
 */
const LONGEST = 128;

/**
 * The first array sets the length, and a place missing in the second counts as 0, so a mismatch of
 * sizes goes unnoticed instead of throwing.
 */
const sum = (a: Float32Array, b: Float32Array) => a.map((value, i) => value + (b[i] ?? 0));
const sumOfRows = (a: Rows, b: Rows): Rows => a.map((row, i) => sum(row, b[i] ?? row));

/**
 * Takes anything with a length and numbers, so that the bytes of a stored meaning can be measured
 * with it as well. The first argument decides how many places are counted.
 */
export function dot(a: ArrayLike<number>, b: ArrayLike<number>): number {
  let result = 0;
  for (let i = 0; i < a.length; i++) result += (a[i] ?? 0) * (b[i] ?? 0);
  return result;
}

/** Four inputs at a time: every pass over the results costs more than the sums themselves. */
const AT_ONCE = 4;

/**
 * Multiplies each row by the weights and adds the bias. The outputs are summed up in place, with
 * the inputs on the outside, so that the weights are read mostly in the order in which they lie.
 */
function linear(rows: Rows, { weights, bias }: Linear): Rows {
  const width = bias.length;
  return rows.map((row) => {
    // A copy, since the sums are added to it; working on the bias itself would change it for every
    // later sentence.
    const result = Float32Array.from(bias);
    for (let i = 0; i < row.length; i += AT_ONCE) {
      // A row need not divide by four: with 6 inputs, the second pass starts at 4, and c and d
      // fall back to 0, as do the weights past the end.
      const [a = 0, b = 0, c = 0, d = 0] = [row[i], row[i + 1], row[i + 2], row[i + 3]];
      for (let j = 0, w = i * width; j < width; j++, w++) {
        result[j] =
          (result[j] ?? 0) +
          a * (weights[w] ?? 0) +
          b * (weights[w + width] ?? 0) +
          c * (weights[w + 2 * width] ?? 0) +
          d * (weights[w + 3 * width] ?? 0);
      }
    }
    return result;
  });
}

/**
 * Brings each row to mean 0 and spread 1 before scaling and shifting it place by place. A row of
 * equal values gives 0 everywhere before the shift, so just the bias is left.
 */
function normal(rows: Rows, { weights: scale, bias }: Linear): Rows {
  return rows.map((row) => {
    const mean = row.reduce((a, b) => a + b, 0) / row.length;
    const spread = row.reduce((a, b) => a + (b - mean) ** 2, 0) / row.length;
    const factor = 1 / Math.sqrt(spread + TINY);
    return row.map((value, i) => (value - mean) * factor * (scale[i] ?? 0) + (bias[i] ?? 0));
  });
}

/** Each word takes something from those that matter to it. */
function attend(rows: Rows): Rows {
  // Each incoming row holds three parts of equal width, one after the other: what the word looks
  // for, what it offers to be found by, and what it passes on. With rows of 24 numbers, width is 8
  // and size is 2, so part(row, 1, 3) covers places 14 and 15.
  const width = (rows[0]?.length ?? 0) / 3;
  const size = width / HEADS;
  // A view and not a copy, so its result must only be read.
  const part = (row: Float32Array, nth: number, head: number) =>
    row.subarray(nth * width + head * size, nth * width + (head + 1) * size);
  return rows.map((row) => {
    const result = new Float32Array(width);
    for (let head = 0; head < HEADS; head++) {
      const query = part(row, 0, head);
      // Dividing by the root of the size keeps the scores from growing with the number of places
      // that are summed.
      const scores = rows.map((other) => dot(query, part(other, 1, head)) / Math.sqrt(size));
      const highest = Math.max(...scores);
      // Taking off the highest score changes no share but keeps Math.exp from overflowing. Scores
      // of 1000 and 999 give 1 and about 0.37, so shares of 0.73 and 0.27; without it, both would
      // be Infinity and the shares NaN. The highest one gives exactly 1, so the total is never 0.
      const shares = scores.map((score) => Math.exp(score - highest));
      const all = shares.reduce((a, b) => a + b, 0);
      rows.forEach((other, index) => {
        const share = (shares[index] ?? 0) / all;
        part(other, 2, head).forEach((value, i) => {
          // Every head fills its own stretch of the result, so the heads lie side by side and
          // never add to each other.
          const place = head * size + i;
          result[place] = (result[place] ?? 0) + value * share;
        });
      });
    }
    return result;
  });
}

/** Turns sentences into directions; the closer two of them are, the more alike is their meaning. */
export function createEncoder(): (text: string) => Float32Array {
  const tokensOf = createTokenizer(readPieces());
  // Names are looked up by their end, and read throws unless exactly one matches. As all of them
  // are read here, a wrong name fails when the encoder is created and not at some later sentence.
  const read = readWeights();
  const pair = (weights: string, bias: string): Linear => ({
    weights: read(weights),
    bias: read(bias),
  });
  const partitioned = (name: string, kind = 'kernel') =>
    pair(`${name}/${kind}/part_0`, `${name}/bias/ConcatPartitions/concat`);
  const norm = (name: string) =>
    pair(
      `${name}/layer_norm/layer_norm_scale/ConcatPartitions/concat`,
      `${name}/layer_norm/layer_norm_bias/ConcatPartitions/concat`,
    );
  // The layers differ only in their numbers, so they are built from the same names with another
  // index. The order is the order in which they run.
  const layers = [0, 1].map((nth) => {
    const layer = `Layer_${nth}/TransformerLayer`;
    const forward = (name: string) =>
      pair(
        `${layer}/FFN/${name}/Tensordot/Reshape_1`,
        `${layer}/FFN/${name}/bias/ConcatPartitions/concat`,
      );
    return {
      before: norm(`${layer}/layer_prepostprocess`),
      attention: partitioned(`${layer}/MultiheadAttention/qkv_transform_single`),
      output: partitioned(`${layer}/MultiheadAttention/output_transform_single`),
      between: norm(`${layer}/FFN/layer_prepostprocess`),
      forward: [forward('conv1'), forward('conv2')] as const,
    };
  });
  // Only the first layer needs this: its input passes through here before it is added to what
  // attention gives. The outputs must therefore be as many as those of the attention step, or sum
  // would leave out or zero the rest without an error.
  const widen = pair(
    'Layer_0/TransformerLayer/dense/kernel/ConcatPartitions/concat',
    'Layer_0/TransformerLayer/dense/bias/ConcatPartitions/concat',
  );
  const last = pair('tanh_layer_0/weights', 'tanh_layer_0/bias');
  const words = read('Embeddings_en');
  const rhythm = read('TimingSignal/ExpandDims_1');
  // Half of the places carry a sine and half a cosine of the same rates, so a token's row is twice
  // as long as the list of rates. This is also the step from one token to the next in words.
  const width = rhythm.length * 2;

  /** What a word means, and where it stands. */
  const placed = (token: number, place: number) =>
    words.subarray(token * width, (token + 1) * width).map((value, i) => {
      // The remainder lets both halves use the same rates. At place 0 the turn is 0, so the first
      // half gets nothing added and the second half gets 1.
      const turn = place * (rhythm[i % rhythm.length] ?? 0);
      return 2 * value + (i < rhythm.length ? Math.sin(turn) : Math.cos(turn));
    });

  return (text) => {
    // The tokenizer gives at least one token even for an empty text, because it puts a mark in
    // front; the mean below relies on that. The index that map hands over serves as the place.
    let rows: Rows = tokensOf(text).slice(0, LONGEST).map(placed);
    for (const [nth, { before, attention, output, between, forward }] of layers.entries()) {
      // The rows are evened out only on their way into attention; the line below adds them back as
      // they were before that.
      const attended = linear(attend(linear(normal(rows, before), attention)), output);
      rows = sumOfRows(attended, nth === 0 ? linear(rows, widen) : rows);
      const inner = linear(normal(rows, between), forward[0]);
      // Negative values are cut to 0 between the two linear steps. Without that, the two would
      // amount to a single one.
      const positive = inner.map((row) => row.map((value) => Math.max(0, value)));
      rows = sumOfRows(linear(positive, forward[1]), rows);
    }
    // Without a starting value, reduce would throw on an empty list. Dividing by the number of
    // rows keeps long and short sentences comparable.
    const mean = rows.reduce(sum).map((value) => value / rows.length);
    // One row goes in and one comes out, so the fallback to mean is there for the types.
    const [result = mean] = linear([mean], last).map((row) => row.map(Math.tanh));
    // Scaled to length 1, two results can be compared by their dot product alone, which is then
    // the cosine of the angle between them.
    const length = Math.sqrt(dot(result, result));
    return result.map((value) => value / length);
  };
}
