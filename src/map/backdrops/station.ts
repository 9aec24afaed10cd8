// Fights aboard: the station's hall and its store, and the train's parlour car.
import { mix } from '../../art/colours.ts'
import { hash } from '../../core/math.ts'
import { type Stage, stage } from './kit.ts'

/** A planet that fills a window: lit from the upper left, with bands of cloud. */
function planet(S: Stage, cx: number, cy: number, r: number, tones: readonly string[]): void {
  // Only rows above the centre are painted, so `cy` is the row where the planet is cut off.
  for (let y = -r; y < 0; y++) {
    const half = Math.round(Math.sqrt(r * r - y * y))
    const cloud = 0.1 * Math.sin(y * 0.4) + 0.07 * Math.sin(y * 0.15 + 2)
    let from = -half
    let tone = -1
    // Pixels of equal tone are gathered into one strip, which is painted when the tone changes.
    // `tone` -1 means that no strip is open yet, and -2 at the last column forces the final strip
    // out.
    for (let x = -half; x <= half; x++) {
      // `half` is rounded, so the outermost pixel can lie just outside the circle; without the
      // lower limit of 0 the root would be NaN.
      const depth = Math.sqrt(Math.max(0, r * r - x * x - y * y))
      // Light falls from the upper left. With r 62, seven tones and no cloud, the point (-31, -31)
      // gets 0.98 and tone 6, while (31, -31) gets 0.36 and tone 2. The cloud term depends on y
      // alone and so forms bands.
      const light = (-0.62 * x - 0.56 * y + 0.55 * depth) / r + cloud + 0.05 * Math.sin(x * 0.09 + y * 0.3)
      // A checkerboard that moves the value by 0.22 of a tone before rounding: 2.4 becomes 3 on
      // one pixel and 2 on the next, which softens the borders between tones.
      const dither = (x + y) & 1 ? 0.22 : -0.22
      const next = x === half ? -2 : Math.min(tones.length - 1, Math.max(0, Math.round(light * (tones.length - 1) + dither)))
      if (next === tone) continue
      if (tone >= 0) S(cx + from, cy + y, x - from, 1, tones[tone])
      from = x
      tone = next
    }
  }
  S.arc(cx, cy, r, r, Math.PI, 4.9, '#e4f8ff')
}

/**
 * A pillar from the ceiling to the horizon. The dark strip goes first and is 14 wide; the lighter
 * ones leave one column of it on the left and three on the right as shade. The light strip ends 6
 * rows above the foot.
 */
function column(S: Stage, x: number, body: string, light: string): void {
  S(x - 7, 0, 14, S.hz, mix(body, '#000000', 0.35))
  S(x - 6, 0, 4, S.hz, mix(body, '#ffffff', 0.1))
  S(x - 2, 0, 6, S.hz, body)
  S(x - 1, 16, 1, S.hz - 34, light)
  S(x - 9, S.hz - 12, 18, 12, mix(body, '#000000', 0.2))
  S(x - 9, S.hz - 12, 18, 1, mix(body, '#ffffff', 0.22))
}

/** The long window of the hall and the planet that the station circles. */
export const hall = stage((S) => {
  const { w, hz, mid, palette } = S
  const [night, , , light] = palette
  const wall = '#182036'
  const top = Math.round(0.17 * hz)
  const sill = hz - 20
  S.glow(mid + 34, sill - 6, 96, '#2f74c8', 0.5)
  // The centre falls on row hz and the sill later covers the lowest 20 rows, so 42 of the planet's
  // 62 rows remain in view. Ceiling, window bars and sill must follow it, or it would lie over
  // them.
  planet(S, mid + 34, sill + 20, 62, ['#081230', '#0d1f48', '#163769', '#245490', '#3b78b4', '#5f9fd0', '#8cc4e6'])
  S.fade(0, 0, w, top, mix(night, wall, 0.3), wall)
  S(0, top, w, 2, '#33456c')
  S(0, top + 2, w, 1, '#0a0f1e')
  // Starting at the remainder puts one bar exactly on the middle column: with mid 213 the bars
  // stand at 21, 53 and so on up to 213.
  for (let x = mid % 32; x < w; x += 32) S(x, top + 3, 1, sill - top - 3, '#253350')
  S(0, top + Math.round(0.36 * (sill - top)), w, 1, '#253350')
  S.fade(0, sill, w, hz - sill, '#26324f', '#141b2e')
  S(0, sill, w, 1, '#5a78a8')
  S(0, sill + 4, w, 1, light)
  S.dither(0, sill + 5, w, 1, mix(light, wall, 0.5))
  for (let x = (mid % 48) + 10; x < w; x += 48) {
    S(x, sill + 8, 20, 8, '#0f1626')
    S(x + 2, sill + 10, 6, 1, hash(x, 1) > 0.5 ? '#ff8a5a' : light)
    S(x + 2, sill + 12, 10, 1, '#3a5a88')
  }
  for (const side of [-1, 1]) {
    for (let i = 0; i < 3; i++) column(S, mid + side * (88 + 76 * i), '#222c48', '#7ad4ff')
  }
  // A lamp is 28 wide, so the offset of -14 centres one of them over the middle column.
  for (let x = (mid % 64) - 14; x < w; x += 64) {
    S(x, 0, 28, 5, '#0a0f1c')
    S(x + 2, 5, 24, 1, '#d8f0ff')
    S.glow(x + 14, 6, 26, '#7ac8ff', 0.34, 0.7)
  }
})

/** Shelves to the ceiling, and one gate under a warning lamp. */
export const store = stage((S) => {
  const { w, hz, mid, palette } = S
  const lamp = palette[3]
  const crates = ['#5a4632', '#4a3a2e', '#3a4048', '#6a4a2c', '#43362e']
  S.fade(0, 0, w, hz, '#0d0a10', '#2b2128')
  for (let x = mid % 20; x < w; x += 20) S(x, 0, 1, hz, '#1b151b')
  // 54 * Math.ceil(w / 108) is at least half the width, so the first shelf begins beyond the left
  // edge.
  for (let left = mid - 60 - 54 * Math.ceil(w / 108); left < w; left += 54) {
    // The shift of 12 balances the two sides round the gate. The nearest shelf on the left ends at
    // mid - 64 and the nearest on the right begins at mid + 60; the two places between them are
    // skipped.
    const x = left < mid - 50 ? left : left + 12
    if (x + 50 > mid - 44 && x < mid + 44) continue
    const floor = Math.round(hz / 5)
    for (let row = 0; row < 4; row++) {
      const y = hz - (row + 1) * floor + 4
      for (let i = 0; i < 4; i++) {
        // A crate takes 0.35 to 0.77 of a shelf's height. Height, gap and colour use the same
        // three numbers in a different order, so they vary independently yet stay the same at each
        // painting.
        const high = Math.round(floor * (0.35 + 0.42 * hash(x, row, i)))
        if (hash(i, x, row) < 0.2) continue
        const colour = crates[Math.floor(hash(row, i, x) * crates.length)]
        // Shelves sink further into the dark the farther their centre lies from the gate.
        const far = Math.min(0.5, Math.abs(x + 25 - mid) / w)
        S(x + 3 + 11 * i, y + floor - 3 - high, 10, high, mix(colour, '#120d12', 0.35 + far))
        S(x + 3 + 11 * i, y + floor - 3 - high, 10, 1, mix(colour, lamp, 0.24))
        S(x + 6 + 11 * i, y + floor - high, 4, 2, mix(colour, '#120d12', 0.7))
      }
      S(x, y + floor - 3, 50, 2, '#4a4048')
      S(x, y + floor - 1, 50, 1, '#151015')
    }
    for (const post of [x, x + 48]) S(post, hz - 4 * floor - 4, 2, 4 * floor + 4, '#5a4c50')
  }
  const gate = Math.round(0.66 * hz)
  S(mid - 40, hz - gate - 6, 80, gate + 6, '#1a1418')
  S(mid - 36, hz - gate, 72, gate, '#3a3238')
  for (let y = hz - gate; y < hz; y += 7) {
    S(mid - 36, y, 72, 1, '#564a50')
    S(mid - 36, y + 5, 72, 2, '#282026')
  }
  for (let x = -40; x < 40; x += 8) {
    // Slanted warning stripes on the lintel: 4 columns wide, 8 apart, and 4 further right at the
    // top than at the bottom.
    S.shape('#d89a38', [mid + x, hz - gate, mid + x + 4, hz - gate, mid + x + 8, hz - gate - 6, mid + x + 4, hz - gate - 6])
  }
  S(mid - 3, hz - gate - 14, 6, 6, '#ffe0a0')
  S(mid - 2, hz - gate - 15, 4, 1, '#5a4c50')
  S.glow(mid, hz - gate - 10, 74, lamp, 0.62)
  // Half a spacing off the middle, so the nearest lamps hang at mid - 40 and mid + 40 and leave
  // the warning lamp alone.
  for (let x = (mid % 80) - 40; x < w; x += 80) {
    S(x - 1, 0, 2, 10, '#3a3034')
    S(x - 5, 10, 10, 2, '#ffd8a0')
    S.glow(x, 13, 30, lamp, 0.24)
  }
})

/** Panelled walls, red curtains, and stars that rush past the windows. */
export const parlour = stage((S) => {
  const { w, hz, mid, palette } = S
  const brass = palette[3]
  const rail = hz - 30
  const top = Math.round(0.2 * hz)
  S.fade(0, 0, w, hz, '#3a2014', '#5e3620')
  S.fade(0, rail, w, 30, '#4c2a1a', '#2e1810')
  for (let x = (mid % 24) - 24; x < w; x += 24) {
    S(x + 3, rail + 5, 18, 19, '#3a2014')
    S(x + 3, rail + 5, 18, 1, '#7a4a2c')
    S(x + 3, rail + 5, 1, 19, '#6a3e26')
  }
  for (const y of [top - 8, rail, hz - 3]) {
    S(0, y, w, 2, brass)
    S(0, y + 2, w, 1, '#6a4218')
  }
  const step = 104
  // The first window is centred at or left of column 0 and one always falls on the middle. Going
  // on to w + 40 also paints the left part of a window that is cut by the right edge.
  for (let cx = mid - step * Math.ceil(mid / step); cx < w + 40; cx += step) {
    S(cx - 35, top - 2, 70, rail - top - 2, '#241008')
    S.fade(cx - 32, top, 64, rail - top - 6, '#070a20', '#1b2450')
    for (let i = 0; i < 16; i++) {
      const x = cx - 32 + Math.floor(hash(i, cx, 1) * 50)
      const long = 2 + Math.floor(10 * hash(i, 3, cx))
      S(
        x,
        top + 2 + Math.floor(hash(i, 2, cx) * (rail - top - 12)),
        Math.min(long, cx + 32 - x),
        1,
        i % 3 ? '#8aa0e0' : '#ffffff',
      )
    }
    S(cx, top, 1, rail - top - 6, brass)
    S(cx - 35, rail - 7, 70, 3, '#b98a48')
    for (const side of [-1, 1]) {
      for (let y = top - 4; y < rail - 4; y++) {
        // A curtain is narrowest where it is tied, 55% of the way down: 7 columns there, 12 level
        // with the top of the pane.
        const open = Math.round(7 + 9 * Math.abs((y - top) / (rail - top) - 0.55))
        // The outer edge stays fixed; only the edge toward the pane moves with `open`.
        const x = side < 0 ? cx - 36 : cx + 36 - open
        S(x, y, open, 1, '#9a2830')
        for (let fold = 2; fold < open; fold += 4) S(x + fold, y, 1, 1, '#c8444a')
        // The dark hem comes after the folds, because a fold can fall on the same column.
        S(side < 0 ? x + open - 1 : x, y, 1, 1, '#5c141c')
      }
    }
    S(cx - 38, top - 6, 76, 4, '#b43038')
    for (let x = cx - 38; x < cx + 38; x += 4) S(x, top - 2, 3, 1, brass)
    // Halfway between two windows, 52 from either centre and so clear of the curtains, which reach
    // 38.
    const lamp = cx + step / 2
    S(lamp - 1, top + 14, 2, 10, '#8a6030')
    S(lamp - 4, top + 6, 8, 9, '#fff0c0')
    S(lamp - 3, top + 5, 6, 1, brass)
    S.glow(lamp, top + 10, 40, brass, 0.6)
  }
})
