// Fights where no place is: the simulation, the light at the last stop, the hall of memory. And the sky city's roofs.
import { mix } from '../../art/colours.ts'
import { hash } from '../../core/math.ts'
import { type Stage, stage } from './kit.ts'

/**
 * A block seen from above one corner: `x`, `y` is the corner nearest the viewer, where three faces
 * meet. Edges slope by one row in two columns, and the block reaches `r` in each direction. The
 * top is the brightest face, the right one the darkest.
 */
function cube(S: Stage, x: number, y: number, r: number, colour: string, dark: string): void {
  S.shape(mix(colour, dark, 0.45), [x, y - r, x + r, y - r / 2, x, y, x - r, y - r / 2])
  S.shape(mix(colour, dark, 0.72), [x - r, y - r / 2, x, y, x, y + r, x - r, y + r / 2])
  S.shape(mix(colour, dark, 0.86), [x + r, y - r / 2, x, y, x, y + r, x + r, y + r / 2])
  S.line(x - r, Math.round(y - r / 2), x, y, colour)
  S.line(x, y, x + r, Math.round(y - r / 2), colour)
  S.line(x, y, x, y + r, mix(colour, dark, 0.4))
}

/** Blocks of a world that is not loaded yet, round a gate of light. */
export const unloaded = stage((S) => {
  const { w, hz, mid, palette } = S
  const [, deep, , light] = palette
  const cy = Math.round(0.55 * hz)
  for (let i = 0; i < w / 8; i++) {
    const x = Math.round(hash(i, 141) * w)
    // Towers shrink to nothing toward the middle, which keeps the gate clear. A hash of 0.8 gives
    // 0.32 of hz from 90 columns outwards, but only 0.16 at 45.
    const high = Math.round(hz * 0.5 * hash(i, 142) ** 2 * Math.min(1, Math.abs(x - mid) / 90))
    S(x, hz - high, 6, high, mix(deep, light, 0.08 + 0.1 * hash(i, 143)))
    S(x, hz - high, 6, 1, mix(deep, light, 0.6))
    for (let y = hz - high + 4; y < hz; y += 5) if (hash(i, y) > 0.5) S(x + 2, y, 2, 1, mix(deep, light, 0.45))
  }
  // Radius and brightness of three hexagons. The strongest, at 44, has a dimmer one close inside
  // it, so the two read as one thick frame.
  for (const [r, share] of [
    [58, 0.3],
    [44, 0.6],
    [41, 0.35],
  ]) {
    // Six corners, 60 degrees apart; each is joined to the next by adding another 60 degrees. The
    // first angle is 0, so the hexagon has corners at its left and right ends.
    const points = Array.from({ length: 6 }, (_, k) => (Math.PI * k) / 3)
    for (const a of points) {
      const [x0, y0] = [mid + r * Math.cos(a), cy + r * Math.sin(a)]
      const [x1, y1] = [mid + r * Math.cos(a + Math.PI / 3), cy + r * Math.sin(a + Math.PI / 3)]
      S.line(Math.round(x0), Math.round(y0), Math.round(x1), Math.round(y1), mix(deep, light, share))
    }
  }
  for (let i = 0; i < 14; i++) {
    const side = i % 2 ? 1 : -1
    // Blocks alternate between the sides and move outwards with i. Their centres begin 64 from the
    // middle, outside the widest hexagon with its radius of 58.
    const x = Math.round(mid + side * (64 + 11 * i + 6 * hash(i, 144)))
    cube(S, x, Math.round(hz * (0.16 + 0.6 * hash(i, 145))), 4 + Math.round(7 * hash(i, 146)), light, deep)
  }
})

/** Rails that never reached the last stop go round its light. */
export const lastStop = stage((S) => {
  const { hz, mid, palette } = S
  const [night, deep, , light] = palette
  const cy = Math.round(0.55 * hz)
  S.glow(mid, cy, 120, light, 0.4)
  // Half width, half height and tilt of the two loops of track.
  for (const [rx, ry, tilt] of [
    [120, 26, -0.2],
    [168, 38, 0.12],
  ]) {
    for (let i = 0; i < 150; i++) {
      const a = (2 * Math.PI * i) / 150
      // Nine neighbouring points share one hash, so the track is missing in whole stretches of
      // about 22 degrees and not in single dots.
      if (hash(Math.floor(i / 9), rx) < 0.22) continue
      const [x, y] = [rx * Math.cos(a), ry * Math.sin(a)]
      const px = Math.round(mid + x)
      // The tilt shifts a point in proportion to its distance from the middle: at -0.2 the right
      // end of the loop, 120 out, rises by 24 rows and the left end sinks by as much.
      const py = Math.round(cy + y + tilt * x)
      // A positive sine is the lower half of the loop, the side toward the viewer, and is painted
      // brighter.
      const near = Math.sin(a) > 0 ? 0.62 : 0.3
      S(px, py - 2, 2, 1, mix(deep, light, near))
      S(px, py + 1, 2, 1, mix(deep, light, near))
      // A sleeper at each third point, crossing both rails.
      if (i % 3 === 0) S(px, py - 3, 1, 6, mix(deep, '#c89868', near))
    }
  }
  // Painted after the track, so the light hides what runs behind it. The inner loop is only 26
  // high to either side of its centre and vanishes there behind the radius of 30.
  S.oval(mid, cy, 30, 30, mix(night, light, 0.5))
  S.oval(mid, cy, 26, 26, '#f4ffff')
  // Moved right and down, so a white crescent stays visible at the upper left.
  S.oval(mid + 4, cy + 2, 22, 22, mix(light, '#ffffff', 0.45))
  S.glow(mid, cy, 52, '#ffffff', 0.5)
  for (let i = 0; i < 16; i++) {
    const a = 2 * Math.PI * hash(i, 151)
    const far = 70 + 90 * hash(i, 152)
    // Splinters float in a flat ring: 1.3 stretches its width and 0.55 presses its height, which
    // puts them 91 to 208 columns out at the sides.
    const [x, y, r] = [mid + far * 1.3 * Math.cos(a), cy + 0.55 * far * Math.sin(a), 3 + 6 * hash(i, 153)]
    S.shape(mix(deep, night, 0.4), [x - r, y, x - 0.2 * r, y - r, x + r, y - 0.3 * r, x + 0.5 * r, y + 0.8 * r])
    S.line(Math.round(x - r), Math.round(y), Math.round(x - 0.2 * r), Math.round(y - r), mix(deep, light, 0.5))
  }
})

/** Arches that somebody remembers better the nearer they stand. */
export const rememberedHall = stage((S) => {
  const { hz, mid, palette } = S
  const [night, deep, , light] = palette
  // From the smallest arch outwards. Ring 4 stands 40 from the middle with its top at 0.58 of hz,
  // ring 0 at 176 with its top at 0.1. The share of light in the stone falls from 0.34 to 0.1 on
  // the way.
  for (let ring = 4; ring >= 0; ring--) {
    const half = 40 + 34 * (4 - ring)
    const top = Math.round(hz * (0.1 + 0.12 * ring))
    const stone = mix(deep, light, 0.34 - 0.06 * (4 - ring))
    for (const side of [-1, 1]) {
      const x = mid + side * half
      S(x - 4, top + 18, 8, hz - top - 18, mix(stone, night, 0.3))
      S(x - 4, top + 18, 2, hz - top - 18, stone)
      S(x - 6, top + 16, 12, 3, stone)
      S(x - 6, hz - 4, 12, 4, stone)
    }
    // The angle runs from the left pillar over the crown to the right one, and the negative sine
    // lifts the arch by up to 22 rows. Dabs are 3 wide; near the crown they lie about 1.4 apart on
    // the smallest arch and 6 on the widest, where they no longer touch.
    for (let i = 0; i <= 90; i++) {
      const a = Math.PI + (Math.PI * i) / 90
      S(
        Math.round(mid + half * Math.cos(a)) - 1,
        Math.round(top + 18 + 22 * Math.sin(a)),
        3,
        4,
        i < 40 ? stone : mix(stone, night, 0.3),
      )
    }
  }
})

/**
 * `y` is the row of the eaves and `half` their reach. The ridge lies half of `half` higher and is
 * less than half as wide. Two short strokes, 2 rows above the ends and sticking out past them,
 * make the lifted tips.
 */
function roof(S: Stage, x: number, y: number, half: number, tile: string, gold: string): void {
  S.shape(tile, [x - 0.45 * half, y - 0.5 * half, x + 0.45 * half, y - 0.5 * half, x + half, y, x - half, y])
  S(x - half - 2, y - 2, 4, 1, gold)
  S(x + half - 2, y - 2, 4, 1, gold)
  S(x - half, y, 2 * half, 1, gold)
  S(x - Math.round(0.45 * half), y - Math.round(0.5 * half) - 1, Math.round(0.9 * half), 1, gold)
}

/** The sky city: halls with lifted eaves, lanterns, and isles that hang in the clouds. */
export const eaves = stage((S) => {
  const { w, hz, mid, palette } = S
  const [high, horizon, ground, lamp] = palette
  // The red part of the sky's top colour tells day from night, so the palette's first entry must
  // be written as #rrggbb. Above 48 the light is a warm white, otherwise it takes the lamp's
  // colour.
  const bright = Number.parseInt(high.slice(1, 3), 16) > 48
  S.glow(mid + 30, Math.round(0.4 * hz), 100, bright ? '#fff4d8' : lamp, 0.6)
  S.oval(mid + 30, Math.round(0.4 * hz), 13, 13, mix(horizon, '#fffdf0', 0.85))
  for (let i = 0; i < 6; i++) {
    const x = Math.round(hash(i, 161) * w)
    const y = Math.round(hz * (0.2 + 0.34 * hash(i, 162)))
    const r = 12 + Math.round(12 * hash(i, 163))
    // Flat on top and pointed below, so the isle seems to hang. Clouds and halls are painted later
    // and may cover it.
    S.shape(mix(horizon, ground, 0.6), [x - r, y, x + r, y, x + 0.3 * r, y + 0.7 * r, x - 0.2 * r, y + r])
    S(x - r, y - 1, 2 * r, 2, mix(horizon, '#8ac070', 0.45))
    roof(S, x, y - 5, Math.round(0.5 * r), mix(horizon, high, 0.6), mix(horizon, lamp, 0.6))
  }
  for (let i = 0; i < w / 12; i++) S.oval(i * 12, hz - 8, 12 + Math.round(8 * hash(i, 164)), 5, mix(horizon, '#ffffff', 0.35))
  for (let x = mid - 66 * Math.ceil(mid / 66); x < w + 40; x += 66) {
    // The comparison holds exactly because mid is a whole number and x reaches it in steps of 66.
    // This hall gets three storeys; the others get one or two.
    const middle = x === mid
    const tall = middle ? 3 : 1 + Math.round(hash(x, 165))
    const wall = mix(ground, high, 0.35)
    for (let floor = 0; floor < tall; floor++) {
      // Each storey is 5 narrower on both sides and stands 22 rows higher. Painting upwards
      // matters: a wall has to cover the ridge of the roof below it.
      const half = 27 - 5 * floor
      const y = hz - 22 * floor
      S(x - half + 5, y - 16, 2 * half - 10, 16, wall)
      for (let p = -half + 6; p < half - 6; p += 8) {
        S(x + p, y - 13, 5, 10, mix(lamp, wall, 0.35))
        S(x + p + 2, y - 13, 1, 10, wall)
      }
      roof(S, x, y - 15, half, mix(ground, high, 0.7), lamp)
    }
    // The lantern hangs 33 left of the hall, halfway to its neighbour.
    S(x - 33, hz - 22, 1, 10, wall)
    S(x - 35, hz - 13, 5, 6, mix(lamp, '#ff5030', 0.25))
    S.glow(x - 33, hz - 10, 16, lamp, 0.7)
  }
})

/** The guest world's fields: trees in the sun, a mill, and a road that comes to meet the fight. */
export const orchard = stage((S) => {
  const { w, hz, mid } = S
  S.glow(mid - 90, Math.round(0.3 * hz), 120, '#fff6cc', 0.8)
  S.oval(mid - 90, Math.round(0.3 * hz), 10, 10, '#fffbe2')
  const mill = mid - 46
  S.shape('#e8dcc0', [mill - 7, hz, mill - 5, hz - 32, mill + 5, hz - 32, mill + 7, hz])
  S.shape('#c4b090', [mill + 1, hz, mill + 1, hz - 32, mill + 5, hz - 32, mill + 7, hz])
  S.shape('#a8503c', [mill - 8, hz - 31, mill, hz - 44, mill + 8, hz - 31])
  // Directions of the four sails, a quarter turn from one another and slightly tilted.
  for (const [dx, dy] of [
    [1, 0.35],
    [-1, -0.35],
    [-0.35, 1],
    [0.35, -1],
  ]) {
    S.line(mill, hz - 34, Math.round(mill + 19 * dx), Math.round(hz - 34 + 19 * dy), '#6a4a30')
    for (let i = 7; i < 20; i += 2) {
      // The offset of 2 at right angles to the arm sets the cloth on one side of it, the same side
      // of the turn for the four sails.
      S(Math.round(mill + i * dx - 2 * dy), Math.round(hz - 34 + i * dy + 2 * dx), 2, 2, '#f6ecd4')
    }
  }
  S(mill - 2, hz - 9, 4, 9, '#5a3c28')
  for (let i = 0; i < w / 7; i++) {
    const x = Math.round(hash(i, 171) * w)
    const out = Math.abs(x - mid)
    // No trees within 66 of the middle, where the mill stands too, nor within 24 of the column at
    // 0.72 of the width.
    if (out < 66 || Math.abs(x - 0.72 * w) < 24) continue
    // Crowns grow toward the sides: a radius of 7 to 11 at the edge of the clearing, 12 to 16 from
    // 176 columns outwards.
    const r = 4 + Math.round(Math.min(8, out / 22) + 4 * hash(i, 172))
    const y = hz - Math.round(1.5 * r)
    const green = ['#4c8a3c', '#5e9a48', '#3f7a3a'][i % 3]
    S(x, y, 2, hz - y, '#6a4a30')
    S.oval(x, y, r, r, mix(green, '#1c3a2a', 0.35))
    // One smaller and moved to the upper left, so the dark crown beneath shows as shade at the
    // lower right.
    S.oval(x - 1, y - 1, r - 1, r - 1, green)
    S.oval(
      x - Math.round(0.35 * r),
      y - Math.round(0.4 * r),
      Math.round(0.45 * r),
      Math.round(0.35 * r),
      mix(green, '#e8f090', 0.4),
    )
    if (i % 4 === 0)
      for (let k = 0; k < 4; k++) S(x - 3 + Math.round(6 * hash(i, k)), y - 2 + Math.round(5 * hash(k, i)), 1, 1, '#e8503c')
  }
  // Grass goes last, over the feet of trees and mill. Its blades alternate between two heights,
  // and each fifth one is a yellow flower.
  for (let i = 0; i < w / 3; i++) S(Math.round(hash(i, 173) * w), hz - 1 - (i % 2), 1, 2, i % 5 ? '#6fae50' : '#f4e070')
})
