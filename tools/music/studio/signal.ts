// Signals of the recording studio: stereo tracks, filters, envelopes and the effects of a mixing desk.

export const RATE = 44100

export interface Stereo {
  left: Float32Array
  right: Float32Array
}

export const silence = (seconds: number): Stereo => {
  const length = Math.ceil(seconds * RATE)
  return { left: new Float32Array(length), right: new Float32Array(length) }
}

/** A generator of numbers in [0, 1) that starts the same every time. */
export function dice(seed: number): () => number {
  let state = seed >>> 0 || 1
  return () => {
    state = (state + 0x6d2b79f5) >>> 0
    let x = Math.imul(state ^ (state >>> 15), 1 | state)
    x = (x + Math.imul(x ^ (x >>> 7), 61 | x)) ^ x
    return ((x ^ (x >>> 14)) >>> 0) / 4294967296
  }
}

/** A state-variable filter whose frequency may change with every sample. */
export class Filter {
  low = 0
  band = 0
  high = 0
  private g = 0
  private k = 1

  constructor(frequency = 1000, q = 0.7) {
    this.tune(frequency, q)
  }

  tune(frequency: number, q: number): void {
    this.g = Math.tan((Math.PI * Math.min(frequency, RATE * 0.45)) / RATE)
    this.k = 1 / q
  }

  run(x: number): number {
    const { g, k } = this
    const high = (x - this.s1 * (g + k) - this.s2) / (1 + g * (g + k))
    const band = g * high + this.s1
    const low = g * band + this.s2
    this.s1 = g * high + band
    this.s2 = g * band + low
    this.high = high
    this.band = band
    this.low = low
    return low
  }

  private s1 = 0
  private s2 = 0
}

/** Attack, decay to a held part, and release after `length`; all in seconds. */
export function envelope(t: number, length: number, attack: number, decay: number, held: number, release: number): number {
  const before = t < attack ? t / attack : held + (1 - held) * Math.exp(-(t - attack) / decay)
  return t < length ? before : before * Math.exp((-(t - length) * 5) / release)
}

/** What a saw needs at its jump to keep clean; `phase` and `step` in turns. */
export function blep(phase: number, step: number): number {
  if (phase < step) {
    const x = phase / step
    return x + x - x * x - 1
  }
  if (phase > 1 - step) {
    const x = (phase - 1) / step
    return x * x + x + x + 1
  }
  return 0
}

export type Effect = (track: Stereo) => void

const each = (track: Stereo, change: (samples: Float32Array, side: number) => void): void => {
  change(track.left, 0)
  change(track.right, 1)
}

export const highpass =
  (frequency: number, q = 0.7): Effect =>
  (track) =>
    each(track, (samples) => {
      const filter = new Filter(frequency, q)
      for (let i = 0; i < samples.length; i++) {
        filter.run(samples[i]!)
        samples[i] = filter.high
      }
    })

export const lowpass =
  (frequency: number, q = 0.7): Effect =>
  (track) =>
    each(track, (samples) => {
      const filter = new Filter(frequency, q)
      for (let i = 0; i < samples.length; i++) samples[i] = filter.run(samples[i]!)
    })

/** Lifts or lowers a band by decibels. */
export const bell =
  (frequency: number, decibels: number, q = 0.8): Effect =>
  (track) =>
    each(track, (samples) => {
      const filter = new Filter(frequency, q)
      const gain = (10 ** (decibels / 20) - 1) / q
      for (let i = 0; i < samples.length; i++) {
        filter.run(samples[i]!)
        samples[i] = samples[i]! + filter.band * gain
      }
    })

export const drive =
  (amount: number): Effect =>
  (track) =>
    each(track, (samples) => {
      const peak = samples.reduce((most, x) => Math.max(most, Math.abs(x)), 1e-6)
      for (let i = 0; i < samples.length; i++) samples[i] = Math.tanh((samples[i]! / peak) * amount) * peak
    })

/** A distorted guitar amplifier with its cabinet. */
export const amplifier =
  (amount: number): Effect =>
  (track) => {
    highpass(110)(track)
    each(track, (samples) => {
      const peak = samples.reduce((most, x) => Math.max(most, Math.abs(x)), 1e-6)
      for (let i = 0; i < samples.length; i++) {
        const x = (samples[i]! / peak) * amount
        samples[i] = Math.tanh(x + 0.15 * x * x)
      }
    })
    highpass(80)(track)
    bell(2600, 4)(track)
    lowpass(4800, 0.9)(track)
    lowpass(5600)(track)
  }

export const chorus =
  (depth = 0.5, speed = 0.6): Effect =>
  (track) =>
    each(track, (samples, side) => {
      const dry = samples.slice()
      for (let i = 0; i < samples.length; i++) {
        const delay = RATE * (0.012 + 0.003 * Math.sin((2 * Math.PI * speed * i) / RATE + side * 1.9))
        const at = i - delay
        if (at < 1) continue
        const whole = Math.floor(at)
        const part = at - whole
        samples[i] = dry[i]! * (1 - depth / 2) + (dry[whole]! * (1 - part) + dry[whole + 1]! * part) * depth
      }
    })

/** Echoes that swing from side to side. */
export const echo =
  (seconds: number, level: number, feedback = 0.4): Effect =>
  ({ left, right }) => {
    const delay = Math.round(seconds * RATE)
    const lines = [new Float32Array(left.length), new Float32Array(left.length)] as const
    const dull = [new Filter(3200), new Filter(3200)] as const
    for (let i = delay; i < left.length; i++) {
      const input = (left[i - delay]! + right[i - delay]!) / 2
      lines[0][i] = dull[0].run(input + lines[1][i - delay]! * feedback)
      lines[1][i] = dull[1].run(lines[0][i - delay]!)
    }
    for (let i = 0; i < left.length; i++) {
      left[i] = left[i]! + lines[0][i]! * level
      right[i] = right[i]! + lines[1][i]! * level
    }
  }

/** A room of eight delays that feed each other; returns the wet sound alone. */
export function room(input: Stereo, seconds: number, bright = 5000): Stereo {
  const sizes = [1423, 1637, 1811, 1987, 2207, 2411, 2659, 2917]
  const lines = sizes.map((size) => new Float32Array(size))
  const dull = sizes.map(() => 0)
  const loss = sizes.map((size) => 10 ** ((-3 * size) / RATE / seconds))
  const soft = 1 - Math.exp((-2 * Math.PI * bright) / RATE)
  const out = silence(input.left.length / RATE)
  const at = sizes.map(() => 0)
  const early = Math.round(0.018 * RATE)
  const cut = [new Filter(220), new Filter(220)] as const
  for (let i = early; i < input.left.length; i++) {
    let sum = 0
    let [left, right] = [0, 0]
    for (let n = 0; n < 8; n++) {
      const x = lines[n]![at[n]!]!
      dull[n] = dull[n]! + (x - dull[n]!) * soft
      sum += dull[n]!
      if (n % 2) right += n % 4 === 1 ? dull[n]! : -dull[n]!
      else left += n % 4 === 0 ? dull[n]! : -dull[n]!
    }
    for (let n = 0; n < 8; n++) {
      const line = lines[n]!
      const fresh = n % 2 ? input.right[i - early]! : input.left[i - early]!
      line[at[n]!] = (dull[n]! - sum / 4) * loss[n]! + fresh * 0.35
      at[n] = (at[n]! + 1) % line.length
    }
    cut[0].run(left)
    cut[1].run(right)
    out.left[i] = cut[0].high
    out.right[i] = cut[1].high
  }
  return out
}

/** Holds loud passages back by a ratio, smoothly. */
export const compress =
  (threshold: number, ratio: number, attack = 0.01, release = 0.2): Effect =>
  ({ left, right }) => {
    const [up, down] = [Math.exp(-1 / (attack * RATE)), Math.exp(-1 / (release * RATE))]
    let level = 0
    for (let i = 0; i < left.length; i++) {
      const now = Math.max(Math.abs(left[i]!), Math.abs(right[i]!))
      const speed = now > level ? up : down
      level = now + (level - now) * speed
      const over = level / threshold
      if (over <= 1) continue
      const gain = over ** (1 / ratio - 1)
      left[i] = left[i]! * gain
      right[i] = right[i]! * gain
    }
  }

/** Brings soft and loud passages nearer to each other; `amount` 0 to 1, `seconds` is how slowly. */
export const even =
  (amount: number, seconds: number): Effect =>
  ({ left, right }) => {
    const power = (i: number): number => left[i]! ** 2 + right[i]! ** 2
    let [sum, count] = [0, 0]
    for (let i = 0; i < left.length; i += 8) {
      if (power(i) > 1e-6) {
        sum += power(i)
        count++
      }
    }
    const usual = sum / Math.max(1, count)
    const keep = Math.exp(-1 / (seconds * RATE))
    // Forwards and backwards, so that it neither lags nor pumps.
    const course = new Float32Array(left.length)
    let level = usual
    for (let i = 0; i < left.length; i++) {
      level = power(i) + (level - power(i)) * keep
      course[i] = level
    }
    for (let i = left.length - 1; i >= 0; i--) {
      level = course[i]! + (level - course[i]!) * keep
      const gain = Math.min(3, (usual / Math.max(level, usual * 0.01)) ** (amount / 2))
      left[i] = left[i]! * gain
      right[i] = right[i]! * gain
    }
  }

/** Keeps every peak under the ceiling by turning down shortly before it. */
export function limit({ left, right }: Stereo, ceiling: number): void {
  const ahead = Math.round(0.004 * RATE)
  const release = Math.exp(-1 / (0.08 * RATE))
  const wanted = new Float32Array(left.length + ahead).fill(1)
  for (let i = 0; i < left.length; i++) {
    wanted[i] = Math.min(1, ceiling / Math.max(1e-6, Math.abs(left[i]!), Math.abs(right[i]!)))
  }
  // The least gain of the coming moment, found with a queue of candidates.
  const queue: number[] = []
  let head = 0
  let gain = 1
  for (let i = 0; i < left.length + ahead; i++) {
    while (queue.length > head && wanted[queue.at(-1)!]! >= wanted[i]!) queue.pop()
    queue.push(i)
    const now = i - ahead
    if (now < 0) continue
    while (queue[head]! < now) head++
    const least = wanted[queue[head]!]!
    gain = least < gain ? Math.max(least, gain - (gain - least) * 0.03 - 1e-5) : least + (gain - least) * release
    const safe = Math.min(gain, wanted[now]!)
    left[now] = left[now]! * safe
    right[now] = right[now]! * safe
  }
}
