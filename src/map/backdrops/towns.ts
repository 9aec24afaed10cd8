// Fights in the snow planet's towns, above ground and below.
import { mix } from '../../art/colours.ts'
import { hash } from '../../core/math.ts'
import { type Layer, type Stage, stage } from './kit.ts'

/** The town's clock tower over roofs that the evening has turned to one colour. */
export const clockTower = stage((S) => {
  const { w, hz, mid, palette } = S
  const lamp = palette[3]
  S.glow(mid, hz, 190, '#ffdcae', 0.55, 0.5)
  for (let i = 0; i < w / 15; i++) {
    const x = i * 15 - 4
    const high = Math.round(hz * (0.24 + 0.2 * hash(i, 81)))
    const wall = mix('#8b97b0', '#a3adc0', hash(i, 82))
    S(x, hz - high, 15, high, wall)
    // The snow covers the whole gable first; the next shape darkens its right slope. Roofs stick
    // out by one column on both sides and overlap their neighbours.
    S.shape('#dfe7f0', [x - 1, hz - high, x + 7, hz - high - 8, x + 16, hz - high])
    S.shape('#c3cedd', [x + 7, hz - high - 8, x + 16, hz - high, x + 9, hz - high])
  }
  // The least height of 72 leaves room for what hangs on the tower: the banners end 54 rows below
  // its top.
  const high = Math.max(72, Math.round(0.7 * hz))
  const stone = '#76829e'
  S(mid - 15, hz - high, 30, high, stone)
  S(mid - 15, hz - high, 7, high, '#97a2ba')
  S(mid + 8, hz - high, 7, high, '#5f6b88')
  S.shape('#39425f', [mid - 19, hz - high, mid, hz - high - 22, mid + 19, hz - high])
  S.shape('#e6edf5', [mid - 19, hz - high, mid, hz - high - 22, mid + 3, hz - high - 18, mid - 8, hz - high])
  S(mid - 18, hz - high, 36, 3, '#a9b4c8')
  const clock = hz - high + 17
  S.glow(mid, clock, 44, lamp, 0.8)
  S.oval(mid, clock, 10, 10, '#4a5470')
  S.oval(mid, clock, 8, 8, '#fff0b8')
  // The longer hand points straight up and the shorter one right and slightly down, so it is about
  // four o'clock.
  S.line(mid, clock, mid, clock - 6, '#3a4058')
  S.line(mid, clock, mid + 4, clock + 2, '#3a4058')
  for (const side of [-1, 1]) {
    S(mid + side * 11 - 2, clock + 15, 4, 22, '#2e5bd2')
    S(mid + side * 11 - 1, clock + 21, 2, 6, '#f0d890')
  }
})

/** Snow on the roofs of the sixteen houses, a shaded side, and light in more of their windows. */
export const houses =
  (roof: string, lit: string, dim: string): Layer =>
  ({ c, w, hz, palette }) => {
    for (let i = 0; i < 16; i++) {
      // The width is cut into sixteen equal slices with a gap of about 4 between houses. No wall
      // is filled here, only shade, snow, chimneys and windows, so these positions have to agree
      // with the walls already on the canvas.
      const left = Math.round((i * w) / 16)
      const wide = Math.round(w / 16) - 4
      const top = Math.round(hz - 30 - 90 * hash(i, 4, 2))
      // Coordinates count from the house's upper left corner; negative rows lie above the wall.
      const fill = (x: number, y: number, fw: number, fh: number, colour: string): void => {
        c.fillStyle = colour
        c.fillRect(left + x, top + y, fw, fh)
      }
      fill(wide - 8, 0, 8, hz - top, 'rgba(20, 22, 44, 0.26)')
      fill(0, 0, 2, hz - top, 'rgba(255, 255, 255, 0.1)')
      fill(-2, -4, wide + 4, 4, roof)
      fill(-2, 0, wide + 4, 2, 'rgba(16, 18, 36, 0.5)')
      // Some houses get a chimney, at column 6, 12 or 18 in turn. Its 10 rows end where the snow
      // of the roof begins.
      if (hash(i, 91) > 0.4) {
        fill(6 + (i % 3) * 6, -14, 6, 10, mix(palette[1], '#2a2430', 0.66))
        fill(4 + (i % 3) * 6, -16, 10, 2, roof)
      }
      // Windows start at the third row, 46 below the top, and stop near the ground. A wall 100
      // high gets them at 46, 64 and 82; the next would be at 100 and fails the test.
      for (let row = 2; top + 10 + 18 * row < hz - 10; row++) {
        for (const x of [6, 20]) fill(x, 10 + 18 * row, 6, 8, hash(i, row, x) > 0.55 ? lit : dim)
      }
    }
  }

/** Lamps along the street and the bulbs that hang between them. */
export const streetLamps = stage((S) => {
  const { w, hz, mid } = S
  const step = 66
  // Lamps stand half a step from the middle, at mid - 33 and mid + 33, and leave the centre free.
  // The first one lies left of the picture, so that its string of bulbs still enters from the
  // edge.
  for (let x = mid - step / 2 - step * Math.ceil(mid / step); x < w + step; x += step) {
    for (let i = 1; i < 12; i++) {
      // The wire sags along half a sine wave, by 9 rows at i 6 and by 2 beside the posts.
      const y = hz - 34 + Math.round(9 * Math.sin((Math.PI * i) / 12))
      S(x + Math.round((i * step) / 12), y, 1, 1, '#3a4058')
      // Bulbs hang from the odd points only. Their colours repeat in the order 1, 0, 2, since i
      // runs 1, 3, 5.
      if (i % 2) S(x + Math.round((i * step) / 12), y + 1, 1, 2, ['#ffe08a', '#ff9a6a', '#9ae0ff'][i % 3])
    }
    S(x, hz - 34, 1, 34, '#2c3248')
    S(x - 2, hz - 38, 5, 6, '#fff2c0')
    S(x - 3, hz - 40, 7, 2, '#e8eef6')
    S(x - 2, hz - 2, 5, 2, '#2c3248')
    S.glow(x, hz - 35, 24, '#ffd060', 0.6)
  }
  S(0, hz - 1, w, 1, '#eef3f9')
})

/** The factory town: a beam of daylight falls through the hole in its ceiling. */
export const daylightShaft = stage((S) => {
  const { w, hz, mid } = S
  for (let i = 0; i < 9; i++) {
    const x = Math.round(hash(i, 101) * w)
    const high = Math.round(hz * (0.5 + 0.25 * hash(i, 102)))
    S(x, hz - high, 7, high, '#5b626c')
    S(x, hz - high, 2, high, '#727a84')
    S(x - 1, hz - high, 9, 3, '#474d56')
    // Five puffs drift up and to the right, growing from radius 7 to 19 while their opacity falls
    // from 0.42 to 0.14.
    for (let j = 0; j < 5; j++) S.glow(x + 4 + 4 * j, hz - high - 5 - 4 * j, 7 + 3 * j, '#4c525c', 0.42 - 0.07 * j)
  }
  const crane = mid + 96
  // The mast stands 96 right of the middle and its arm reaches 74 back toward it, with the load on
  // a cable 52 from the mast.
  S(crane, 14, 4, hz - 14, '#4a5058')
  S(crane - 74, 16, 110, 3, '#4a5058')
  for (let x = -72; x < 34; x += 7) S.line(crane + x, 16, crane + x + 4, 12, '#4a5058')
  S(crane - 74, 11, 110, 1, '#4a5058')
  S(crane - 52, 19, 1, 30, '#343a42')
  S(crane - 55, 49, 7, 4, '#c87040')
  // Set directly on the context, so it holds for whatever the pen paints until it is put back. The
  // narrow beam lies over the wide one, and together they reach about 0.54 in the core. Without
  // the reset to 1 the dust would be faint too.
  S.g.globalAlpha = 0.32
  S.shape('#f4f8ff', [mid - 20, 0, mid + 12, 0, mid + 46, hz, mid - 50, hz])
  S.shape('#f4f8ff', [mid - 12, 0, mid + 6, 0, mid + 26, hz, mid - 32, hz])
  S.g.globalAlpha = 1
  for (let i = 0; i < 34; i++) {
    const y = Math.round(hash(i, 103) * hz)
    // The dust spreads wider further down, as the beam does: 30 columns at the top and half a
    // column more for each row. The -3 lies between the beam's centre at the top, -4, and at the
    // bottom, -2.
    S(Math.round(mid - 3 + (hash(i, 104) - 0.5) * (30 + 0.5 * y)), y, 1, 1, '#ffffff')
  }
})

/**
 * Hangs spikes from row 0, each with a brighter line on its left side. The callers run it last, so
 * the spikes lie in front of the rest of the picture.
 */
function stalactites(S: Stage, colour: string, edge: string): void {
  for (let i = 0; i < S.w / 9; i++) {
    const x = hash(i, 111) * S.w
    // Squaring makes long spikes rare: a hash of 0.5 adds 5 rows, not 10. The last term lengthens
    // them toward the sides by up to 6, which keeps the middle more open.
    const long = 5 + 20 * hash(i, 112) ** 2 + (12 * Math.abs(x - S.mid)) / S.w
    S.shape(colour, [x - 5, 0, x + 5, 0, x, long])
    S.line(Math.round(x - 3), 0, Math.round(x - 0.5), Math.round(0.7 * long), edge)
  }
}

/**
 * The empty cave: darkness that warms toward the floor, and a slightly flattened light just above
 * the horizon in the palette's accent.
 */
export const cavern = stage((S) => {
  S.fade(0, 0, S.w, S.hz, '#120904', '#40230f')
  S.glow(S.mid, S.hz - 12, 150, S.palette[3], 0.7, 0.75)
})

/** The town in the cavern: houses on shelves of rock, all turned to the furnace. */
export const cavernTown = stage((S) => {
  const { w, hz, mid, palette } = S
  const fire = palette[3]
  // The highest and farthest shelf comes first, so the lower ones cover it. Ground lies at 0.52 of
  // hz for tier 2, at 0.76 for tier 1 and on the horizon for tier 0.
  for (let tier = 2; tier >= 0; tier--) {
    const ground = Math.round(hz * (1 - 0.24 * tier))
    const rock = mix('#3a2110', '#1a0d06', 0.3 * tier)
    for (let i = 0; i < w / 22 + 1; i++) {
      // The middle shelf is shifted by half a house, so its houses stand over the gaps of the
      // other two.
      const x = i * 22 - 11 * (tier % 2)
      const out = Math.abs(x + 11 - mid)
      // The gap round the furnace widens with height: 34, 56 and 78 columns from the middle to a
      // house's centre.
      if (out < 34 + 22 * tier) continue
      const high = Math.round(16 + 13 * hash(i, tier, 121))
      const wall = mix('#6a4026', rock, 0.25 + 0.22 * tier)
      // The lit strip goes on the wall that faces the middle: the right end for houses on the
      // left, the left end for the others.
      const toFire = x < mid ? x + 16 : x
      S(x, ground - high, 20, high, wall)
      S(toFire, ground - high, 4, high, mix(wall, fire, 0.3))
      S.shape(mix('#2a160c', rock, 0.3), [
        x - 2,
        ground - high,
        x + 4,
        ground - high - 6,
        x + 17,
        ground - high - 6,
        x + 22,
        ground - high,
      ])
      for (const wx of [5, 12]) {
        if (hash(i, wx, tier) > 0.35) S(x + wx, ground - high + 5, 3, 4, '#ffc468')
        else S(x + wx, ground - high + 5, 3, 4, '#23130a')
      }
    }
    // Tier 0 stands on the horizon itself and needs no ledge. The right ledge is simply as wide as
    // the picture and gets cut off at its edge.
    if (tier) {
      const edge = 30 + 22 * tier
      S(0, ground, mid - edge, 5, rock)
      S(mid + edge, ground, w, 5, rock)
      S(0, ground, mid - edge, 1, mix(rock, fire, 0.35))
      S(mid + edge, ground, w, 1, mix(rock, fire, 0.35))
    }
  }
  S(mid - 25, hz - 34, 50, 34, '#24130a')
  S.shape('#24130a', [mid - 25, hz - 34, mid - 10, hz - 46, mid + 10, hz - 46, mid + 25, hz - 34])
  S(mid - 9, 0, 18, hz - 44, '#1c0f08')
  S(mid - 9, 0, 3, hz - 44, '#4a2a16')
  // The three ovals shrink but share their lowest row: 12 up with radius 13, 9 with 10, 6 with 7.
  // The brightest thus lies at the bottom of the fire. The bars follow, and the glow comes last to
  // shine over them.
  S.oval(mid, hz - 12, 16, 13, '#c8501c')
  S.oval(mid, hz - 9, 12, 10, '#ff9a3a')
  S.oval(mid, hz - 6, 8, 7, '#ffe09a')
  for (let x = -12; x <= 12; x += 6) S(mid + x, hz - 26, 1, 26, '#24130a')
  S.glow(mid, hz - 10, 60, '#ffb060', 0.55)
  stalactites(S, '#0c0603', '#3a2010')
})

/**
 * A bare wall of 70 overlapping slabs, whatever the width. Later slabs cover earlier ones, so the
 * order of i is part of the picture.
 */
export const rock = stage((S) => {
  const { w, hz } = S
  S.fade(0, 0, w, hz, '#0b090c', '#2c2429')
  for (let i = 0; i < 70; i++) {
    const [x, y] = [Math.round(hash(i, 131) * w), Math.round(hash(i, 132) * hz)]
    const size = 6 + Math.round(16 * hash(i, 133))
    S.shape(mix('#2c2429', '#151116', hash(i, 134)), [
      x,
      y,
      x + size,
      y - 0.3 * size,
      x + 1.5 * size,
      y + 0.4 * size,
      x + 0.4 * size,
      y + 0.7 * size,
    ])
    // Follows the slab's upper left edge, from its first corner to its second, as a rim of light.
    S.line(x, y, x + size, Math.round(y - 0.3 * size), '#40353b')
  }
})

/** The mine's last gallery, with what the lamps were brought here for. */
export const gallery = stage((S) => {
  const { hz, mid, palette } = S
  const gem = palette[3]
  S.shape('#08070a', [mid - 52, hz, mid - 44, hz - 52, mid - 20, hz - 78, mid + 20, hz - 78, mid + 44, hz - 52, mid + 52, hz])
  S.glow(mid, hz - 14, 84, gem, 0.62)
  // Offset from the middle, height, half the width, and lean of the tip. The tallest crystal is
  // last, so it stands in front of the others.
  const cluster = [
    [-26, 22, 5, -6],
    [24, 26, 5, 7],
    [-13, 38, 6, -4],
    [12, 34, 6, 5],
    [0, 52, 7, 1],
  ]
  for (const [x, high, half, lean] of cluster) {
    const cx = mid + x
    S.shape('#2a7a98', [
      cx + lean,
      hz - high,
      cx + half,
      hz - 0.7 * high,
      cx + half,
      hz,
      cx - half,
      hz,
      cx - half,
      hz - 0.65 * high,
    ])
    // The bright left face covers part of the dark outline; the line after it marks the edge
    // between the two faces.
    S.shape(gem, [cx + lean, hz - high, cx, hz - 0.6 * high, cx - 1, hz, cx - half, hz, cx - half, hz - 0.65 * high])
    S.line(cx + lean, hz - high, cx, Math.round(hz - 0.6 * high), '#f0feff')
  }
  const wood = '#5a3f2a'
  for (const out of [62, 112, 176]) {
    // Frames grow with their distance from the middle, from 0.71 of hz at 62 to 0.87 at 176, so
    // the outer ones seem nearer.
    const high = Math.round(hz * (0.62 + out / 700))
    for (const side of [-1, 1]) {
      const x = mid + side * out
      S(x - 3, hz - high, 7, high, wood)
      S(x - 3, hz - high, 2, high, '#7c5a3c')
      S(x + 3, hz - high, 1, high, '#33221a')
      S(x - 1, hz - high + 18, 3, 5, '#ffd890')
      S.glow(x, hz - high + 20, 26, '#ffb060', 0.5)
    }
    // The beam sticks out 8 columns past the posts' centres. It is painted after both posts to lie
    // across their tops, and its last row is dark as the underside.
    S(mid - out - 8, hz - high - 6, 2 * out + 16, 7, wood)
    S(mid - out - 8, hz - high - 6, 2 * out + 16, 2, '#7c5a3c')
    S(mid - out - 8, hz - high, 2 * out + 16, 1, '#33221a')
  }
  stalactites(S, '#060508', '#2a2228')
})
