// Fights under the open sky of the snow planet: the fields, the ice, the hill of the old winter.
import { mix } from '../../art/colours.ts'
import { hash } from '../../core/math.ts'
import { type Layer, type Stage, stage } from './kit.ts'

/** A chain of mountains with a lit and a shaded side, far away. */
export function range(S: Stage, seed: number, height: number, step: number, lit: string, shaded: string): void {
  // Starting one step left of the picture and ending past its right edge keeps the outermost
  // slopes from breaking off.
  for (let x = -step; x < S.w + step; x += step) {
    const peak = x + step * (0.3 + 0.4 * hash(x, seed, 5))
    const high = height * (0.45 + 0.55 * hash(x, seed, 6))
    // A mountain's base reaches 0.8 * step + 8 to either side of its peak. Neighbouring peaks are
    // at most 1.4 steps apart for hash values from 0 to 1, so the bases overlap: with step 62 that
    // is 115 columns of base against a distance of 87.
    const foot = 0.8 * step
    S.shape(shaded, [peak, S.hz - high, peak + foot + 8, S.hz, peak - foot - 8, S.hz])
    // Painted over the shaded outline with the same left edge. The zigzag from the peak down
    // through -3, +3 and -6 is the ridge where light and shade meet.
    S.shape(lit, [
      peak,
      S.hz - high,
      peak - 3,
      S.hz - 0.55 * high,
      peak + 3,
      S.hz - 0.3 * high,
      peak - 6,
      S.hz,
      peak - foot - 8,
      S.hz,
    ])
  }
}

/**
 * Paints one tree from the tip down, row by row. The tip lies high + 2 rows above `base`, and the
 * lowest branches cover the top row of the trunk, which therefore has to come first.
 */
function fir(S: Stage, x: number, base: number, high: number, green: string, snow: string): void {
  const tier = Math.ceil(high / 3)
  S(x, base - 3, 1, 3, mix(green, '#1a1008', 0.5))
  for (let y = 0; y < high; y++) {
    // Three tiers of branches, each wider at its foot and white on its shoulders.
    const row = y % tier
    // `row` starts again at each tier while `y` keeps growing, so the tree steps in and still
    // widens downwards. For high 18 the tiers are 6 rows long: y 5 gives 3, y 6 drops to 1, y 17
    // reaches 5.
    const half = Math.round((row + 1 + y / 2.4) * 0.4)
    const top = base - 2 - high + y
    S(x - half, top, 2 * half + 1, 1, green)
    S(x + 1, top, half, 1, mix(green, '#16243a', 0.3))
    if (row < 0.4 * tier) S(x - half, top, half + 1, 1, snow)
    else S(x - half, top, 1, 1, snow)
  }
}

/**
 * Scatters trees along the horizon but leaves `clearing` columns free on both sides of the middle.
 * The number of tries follows the width, so a wider picture is not thinner wooded.
 */
function forest(S: Stage, clearing: number, green: string, snow: string): void {
  for (let i = 0; i < S.w / 3; i++) {
    const x = Math.round(hash(i, 41, 2) * S.w)
    const out = Math.abs(x - S.mid) - clearing
    if (out < 0) continue
    // Trees grow with their distance from the clearing: the middle term reaches its limit of 18 at
    // 108 columns out. Heights thus run from 8 to 35.
    fir(S, x, S.hz + 1, Math.round(8 + Math.min(18, out / 6) + 9 * hash(i, 42, 2)), mix(green, snow, 0.3 * hash(i, 43)), snow)
  }
}

/**
 * The order is depth: light, then sun, then mountains. Peaks end between 0.28 and 0.62 of hz above
 * the horizon, so a high one can hide part of the sun, whose centre is 0.58 of hz up.
 */
export const sunlitRange = stage((S) => {
  const y = Math.round(0.42 * S.hz)
  const x = S.mid + 44
  S.glow(x, y, 110, '#fff0d0', 0.8)
  S.oval(x, y, 11, 11, '#fffbe8')
  range(S, 3, 0.62 * S.hz, 62, '#c4d2e4', '#a4b6ce')
})

/** The ridge's slopes toward the light, its shaded backs and its snow. */
export const slopes =
  (share: number, lit: string, snow: string): Layer =>
  ({ c, w, hz }) => {
    // The ridge's row depends on x alone, so two neighbouring pieces agree on the point they
    // share. `share` scales only the random part; at 0 the ridge is level, 30 above the horizon.
    const top = (x: number): number => hz - 30 - hash(x, 1, 7) * 70 * share
    for (let x = 0; x < w; x += 20) {
      const [y0, y1] = [top(x), top(x + 20)]
      const rising = y1 < y0
      // A band that hangs from the ridge. Its lower edge is pulled up in the middle and reaches 12
      // further down at the higher end, which makes it jagged; Math.min keeps it from crossing the
      // horizon.
      const face = (colour: string, from: number, depth: number): void => {
        c.fillStyle = colour
        c.beginPath()
        c.moveTo(x, y0 + from)
        c.lineTo(x + 20, y1 + from)
        c.lineTo(x + 20, Math.min(hz, y1 + depth + (rising ? 12 : 0)))
        c.lineTo(x + 10, Math.min(hz, (y0 + y1) / 2 + 0.5 * depth))
        c.lineTo(x, Math.min(hz, y0 + depth + (rising ? 0 : 12)))
        c.fill()
      }
      // Only pieces that climb to the right get the deep lit face. The snow follows, because it
      // has to cover the upper part of that face.
      if (rising) face(lit, 0, 34)
      face(rising ? snow : mix(snow, lit, 0.6), 0, 10)
    }
  }

/**
 * Drifts are painted after the trees to bury their feet. The picture ends at row hz, so only the
 * upper part of these ovals shows.
 */
export const firs = stage((S) => {
  forest(S, 46, '#3f5f6c', '#eef4fa')
  for (let i = 0; i < 9; i++) S.oval(Math.round(hash(i, 51) * S.w), S.hz + 1, 16 + Math.round(20 * hash(i, 52)), 3, '#e8f0f8')
})

/** Light that hangs in folds over the ice. */
function aurora(S: Stage, colour: string, y: number, seed: number): void {
  // One gradient for each column, since both the lower edge and the length of the folds change
  // with x. `seed` shifts the waves, so two curtains do not run in step.
  for (let x = 0; x < S.w; x++) {
    const wave = Math.sin(x / 31 + seed) * 9 + Math.sin(x / 13 + 2 * seed) * 4
    const long = 16 + 14 * Math.abs(Math.sin(x / 17 + seed))
    const g = S.g.createLinearGradient(0, y + wave - long, 0, y + wave)
    g.addColorStop(0, `${colour}00`)
    // Two digits of opacity are appended, so `colour` must be written as #rrggbb. Each third
    // column is denser, 0.4 against 0.3, which gives the light its fine stripes.
    g.addColorStop(1, `${colour}${x % 3 ? '4c' : '66'}`)
    S.g.fillStyle = g
    S.g.fillRect(x, Math.round(y + wave - long), 1, Math.round(long))
  }
}

/** One splinter of ice: a bright left side, a deep right side, an edge between them. */
function crystal(S: Stage, x: number, high: number, half: number, lean: number, tones: readonly [string, string, string]): void {
  // `lean` moves only the tip; the foot stays centred on x.
  const tip = x + lean
  S.shape(tones[1], [
    tip,
    S.hz - high,
    x + half,
    S.hz - 0.72 * high,
    x + half,
    S.hz,
    x - half,
    S.hz,
    x - half,
    S.hz - 0.66 * high,
  ])
  // Shares the tip and the left side with the deep shape beneath it and stops short of the middle,
  // so the deep tone remains on the right.
  S.shape(tones[0], [
    tip,
    S.hz - high,
    x - 0.1 * half,
    S.hz - 0.6 * high,
    x - 0.2 * half,
    S.hz,
    x - half,
    S.hz,
    x - half,
    S.hz - 0.66 * high,
  ])
  S.line(Math.round(tip), Math.round(S.hz - high), Math.round(x - 0.1 * half), Math.round(S.hz - 0.6 * high), tones[2])
}

/** Two walls of ice that lean together under the northern lights. */
export const iceGate = stage((S) => {
  const { hz, mid, w } = S
  aurora(S, '#58e8c0', Math.round(0.4 * hz), 1)
  aurora(S, '#6a9aff', Math.round(0.58 * hz), 2.6)
  range(S, 9, 0.5 * hz, 74, '#2c5272', '#1d3b58')
  S.glow(mid, hz - 24, 90, '#a8f0ff', 0.7)
  const far = ['#427896', '#24506f', '#7fb8d0'] as const
  const near = ['#6cabc8', '#2d6488', '#c4ecf8'] as const
  // The far splinters alternate between left and right and move outwards as i grows, with their
  // tips 5 columns toward the middle.
  for (let i = 0; i < 12; i++) {
    const side = i % 2 ? 1 : -1
    const out = 34 + 13 * i + 8 * hash(i, 61)
    crystal(S, mid + side * out, hz * (0.26 + 0.3 * hash(i, 62)), 5 + 5 * hash(i, 63), -side * 5, far)
  }
  for (const side of [-1, 1]) {
    // The tallest pair makes the gate: its feet stand 62 from the middle and its tips lean in by
    // 26, to 36. The shorter ones come later and stand in front, and the last two pairs lean
    // outwards.
    crystal(S, mid + side * 62, 0.86 * hz, 13, -side * 26, near)
    crystal(S, mid + side * 82, 0.56 * hz, 10, -side * 8, near)
    crystal(S, mid + side * 47, 0.4 * hz, 7, -side * 10, near)
    crystal(S, mid + side * 106, 0.32 * hz, 8, side * 6, near)
    crystal(S, mid + side * 150, 0.46 * hz, 11, side * 9, near)
  }
  for (let i = 0; i < w / 14; i++) crystal(S, hash(i, 64) * w, 4 + 9 * hash(i, 65), 3, 0, near)
})

/**
 * Glow, ring, disc and spots are laid over one another from back to front. The peaks reach at most
 * 0.42 of hz above the horizon and stay below the moon's centre.
 */
export const moonlitRange = stage((S) => {
  const y = Math.round(0.36 * S.hz)
  S.glow(S.mid, y, 130, '#a0d8ff', 0.75)
  S.ring(S.mid, y, 34, 34, '#9cc4ea')
  S.oval(S.mid, y, 18, 18, '#e4f4ff')
  S.oval(S.mid + 5, y - 4, 4, 3, '#c4def2')
  S.oval(S.mid - 6, y + 6, 5, 3, '#c4def2')
  range(S, 13, 0.42 * S.hz, 58, '#5c7298', '#46587c')
})

/** The standing stones on the summit, the tallest in the middle. */
export const stones = stage((S) => {
  for (let i = -4; i <= 4; i++) {
    // The extra 7 columns push both rows of stones outwards, so the first ones stand at 38 from
    // the middle instead of 31.
    const x = S.mid + i * 31 + (i < 0 ? -7 : i > 0 ? 7 : 0)
    const high = Math.round(S.hz * (i ? 0.2 + 0.2 * hash(i + 9, 71) : 0.3))
    if (!i) continue
    S.shape('#2a3450', [x - 6, S.hz, x - 5, S.hz - high, x + 3, S.hz - high - 4, x + 6, S.hz])
    S.shape('#6f86ac', [x - 6, S.hz, x - 5, S.hz - high, x - 2, S.hz - high - 2, x - 2, S.hz])
    // The top slants up to the right by 4 rows, so the snow lies in two steps that follow it.
    S(x - 5, S.hz - high - 1, 4, 2, '#eaf4ff')
    S(x - 1, S.hz - high - 4, 5, 2, '#d4e4f6')
    S(x + 1, S.hz - Math.round(0.6 * high), 1, 6, '#a0e0ff')
    // Three rows below the top of the 6-row mark, which centres the light on it.
    S.glow(x + 1, S.hz - Math.round(0.6 * high) + 3, 10, '#a0e0ff', 0.5)
  }
  for (let i = 0; i < 11; i++) S.oval(Math.round(hash(i, 72) * S.w), S.hz + 1, 14 + Math.round(24 * hash(i, 73)), 3, '#7f93b6')
})
