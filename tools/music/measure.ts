// What ears would notice, in numbers: loudness, peaks, the balance of the spectrum, gaps and clicks.

export interface Sound {
  rate: number
  left: Float32Array
  right: Float32Array
}

/** A second-order section over a whole signal. */
function section(input: Float32Array, [b0, b1, b2, a1, a2]: readonly [number, number, number, number, number]): Float32Array {
  const out = new Float32Array(input.length)
  let [x1, x2, y1, y2] = [0, 0, 0, 0]
  for (let i = 0; i < input.length; i++) {
    const x = input[i]!
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2
    out[i] = y
    ;[x2, x1, y2, y1] = [x1, x, y1, y]
  }
  return out
}

/** Low- or high-pass of 12 dB an octave. */
function pass(input: Float32Array, rate: number, frequency: number, high: boolean): Float32Array {
  const w = (2 * Math.PI * frequency) / rate
  const alpha = Math.sin(w) / Math.SQRT2
  const cos = Math.cos(w)
  const b = high ? (1 + cos) / 2 : (1 - cos) / 2
  const a0 = 1 + alpha
  return section(input, [b / a0, (high ? -2 * b : 2 * b) / a0, b / a0, (-2 * cos) / a0, (1 - alpha) / a0])
}

/** The ear's weighting of broadcast loudness, for 44.1 and 48 kHz. */
function weighted(input: Float32Array, rate: number): Float32Array {
  const shelf = (gain: number, frequency: number): [number, number, number, number, number] => {
    const A = 10 ** (gain / 40)
    const w = (2 * Math.PI * frequency) / rate
    const alpha = Math.sin(w) / Math.SQRT2
    const root = 2 * Math.sqrt(A) * alpha
    const c = Math.cos(w)
    const a0 = A + 1 - (A - 1) * c + root
    return [
      (A * (A + 1 + (A - 1) * c + root)) / a0,
      (-2 * A * (A - 1 + (A + 1) * c)) / a0,
      (A * (A + 1 + (A - 1) * c - root)) / a0,
      (2 * (A - 1 - (A + 1) * c)) / a0,
      (A + 1 - (A - 1) * c - root) / a0,
    ]
  }
  return pass(section(input, shelf(4, 1500)), rate, 38, true)
}

const db = (power: number): number => 10 * Math.log10(power + 1e-12)

const powerOf = (samples: Float32Array, from = 0, to = samples.length): number => {
  let sum = 0
  for (let i = from; i < to; i++) sum += samples[i]! * samples[i]!
  return sum / Math.max(1, to - from)
}

export interface Measures {
  seconds: number
  peak: number
  /** LUFS, gated. */
  loudness: number
  /** LUFS of every four seconds. */
  course: number[]
  /** Parts of the power in dB below the whole: under 120 Hz, to 500, to 2000, to 6000, above. */
  bands: number[]
  /** Longest time below -55 dB. */
  gap: number
  /** Left against right: 1 is mono. */
  width: number
}

/** LUFS: of the sounding whole, and of every four seconds. */
export function loudness({ rate, left, right }: Sound): { whole: number; course: number[] } {
  const weightedLeft = weighted(left, rate)
  const weightedRight = weighted(right, rate)
  const block = Math.floor(rate * 0.4)
  const blocks: number[] = []
  for (let i = 0; i + block <= left.length; i += block) {
    blocks.push(powerOf(weightedLeft, i, i + block) + powerOf(weightedRight, i, i + block))
  }
  const loud = (powers: readonly number[]): number => -0.7 + db(powers.reduce((a, b) => a + b, 0) / Math.max(1, powers.length))
  const audible = blocks.filter((power) => db(power) > -70)
  const gate = loud(audible) - 10
  const course: number[] = []
  for (let i = 0; i < blocks.length; i += 10) course.push(Math.round(loud(blocks.slice(i, i + 10)) * 10) / 10)
  return { whole: loud(audible.filter((power) => -0.7 + db(power) > gate)), course }
}

export function measure({ rate, left, right }: Sound): Measures {
  let peak = 0
  let quiet = 0
  let gap = 0
  for (let i = 0; i < left.length; i++) {
    const value = Math.max(Math.abs(left[i]!), Math.abs(right[i]!))
    peak = Math.max(peak, value)
    quiet = value < 0.0018 ? quiet + 1 : 0
    gap = Math.max(gap, quiet)
  }

  const mid = left.map((value, i) => (value + right[i]!) / 2)
  const edges = [120, 500, 2000, 6000]
  const whole = powerOf(mid)
  const bands: number[] = []
  for (let i = 0; i <= edges.length; i++) {
    let part: Float32Array = mid
    if (i > 0) part = pass(pass(part, rate, edges[i - 1]!, true), rate, edges[i - 1]!, true)
    if (i < edges.length) part = pass(pass(part, rate, edges[i]!, false), rate, edges[i]!, false)
    bands.push(Math.round(db(powerOf(part) / whole)))
  }
  const cross = left.reduce((sum, value, i) => sum + value * right[i]!, 0) / left.length
  const width = cross / Math.sqrt(powerOf(left) * powerOf(right) + 1e-12)
  const { whole: loudest, course } = loudness({ rate, left, right })
  const round = (value: number): number => Math.round(value * 100) / 100
  return {
    seconds: round(left.length / rate),
    peak: round(peak),
    loudness: round(loudest),
    course,
    bands,
    gap: round(gap / rate),
    width: round(width),
  }
}
