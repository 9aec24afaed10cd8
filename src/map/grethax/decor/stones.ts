// Carved stone: steles, altars, guardians, murals, the pillars and lamps of the drowned harbour.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import { gem } from './machines.ts'

/**
 * Paints stone decor onto a TilePen in fixed pixel coordinates and offers the painters through a
 * table that pairs them with sizes and, for some, lights. Painters work from back to front:
 * shadow, base, body, then ornaments. A later call covers what an earlier one left on the same
 * pixels, so the order of calls is part of the picture. Nothing is kept between calls; the mural
 * and the pillar also read a variant, which picks their scene or shape.
 */
const { round } = Math
const [STONE, STONE_LIT, STONE_DARK] = ['#7c8a94', '#a8b6bc', '#4a5862']
const [BLUE, BLUE_LIT] = ['#4ac0f0', '#d0f4ff']

/** Steps of a plinth, from the ground up; the first is the widest. */
function steps(P: TilePen, cx: number, ground: number, halves: readonly number[], h: number): void {
  // Step `i` has its top row at `ground - h * (i + 1)`. For the elder statue, ground 118 and h 10
  // give 108 and then 98, and its robe ends on row 97, right on the upper step. Change the count
  // or height of the steps and what stands on them must move too.
  for (const [i, half] of halves.entries()) {
    const y = ground - h * (i + 1)
    P(cx - half, y, 2 * half, h, STONE)
    P(cx - half, y, 2 * half, 1, STONE_LIT)
    // The shaded flank starts one row down so that the lit top edge runs to the corner.
    P(cx + half - 4, y + 1, 4, h - 1, STONE_DARK)
    P(cx - half, y + h - 1, 2 * half, 1, STONE_DARK)
  }
}

function stele(P: TilePen): void {
  const [slab, slabLit, slabDark, jade] = ['#1c2c54', '#3e5490', '#0e1834', '#58f0e0']
  P.shadow(24, 52, 22, 2)
  for (const x of [3, 37]) {
    P(x, 20, 8, 32, slabDark)
    P(x, 20, 8, 1, slabLit)
    P(x, 20, 1, 32, slabLit)
    P(x + 2, 24, 3, 3, jade)
  }
  for (let y = 1; y < 50; y++) {
    // Bevels the upper corners: `half` is 9 on row 1, gains one a row, and stays at 14 from row 6
    // on.
    const half = Math.min(14, 8 + y)
    P(24 - half, y, 2 * half, 1, slab)
    P(24 - half, y, 2, 1, slabLit)
    P(24 + half - 3, y, 3, 1, slabDark)
  }
  P(13, 10, 22, 34, '#0e3a48')
  P(14, 11, 20, 32, '#1e6a80')
  P(14, 11, 20, 1, '#7affe8')
  gem(P, 24, 24, 9, 11, '#0e3a48')
  gem(P, 24, 24, 6, 8, '#7ad0d8')
  gem(P, 24, 24, 3, 4, jade)
  for (const y of [37, 40]) P(17, y, 14, 1, jade)
  P(1, 49, 46, 5, '#2a4a8c')
  P(1, 49, 46, 1, '#6a90d8')
  P(1, 53, 46, 1, slabDark)
}

function altar(P: TilePen): void {
  const [stone, lit, dark] = ['#3a3440', '#6a6070', '#1e1a24']
  P.shadow(32, 58, 31, 3)
  // One block of the altar, centred on column 32 since its width is 64 less twice the inset `x`.
  // `tones` must hold face, light and shade in that order. The light and shade take two rows each,
  // so `h` has to be above 4 for the face to show.
  const tier = (x: number, y: number, h: number, tones: readonly string[]): void => {
    P(x, y, 64 - 2 * x, h, tones[0])
    P(x, y, 64 - 2 * x, 2, tones[1])
    P(x, y + h - 2, 64 - 2 * x, 2, tones[2])
  }
  tier(2, 44, 15, [stone, lit, dark])
  // Replaces the upper of the tier's two lit rows with gold, so it has to follow the tier.
  P(2, 44, 60, 1, '#e0b458')
  for (let x = 7; x < 54; x += 13) {
    P(x, 48, 10, 8, dark)
    P(x + 1, 49, 8, 6, '#c8602c')
    P(x + 1, 49, 8, 2, '#ffa060')
    P(x + 4, 49, 2, 6, dark)
  }
  tier(10, 33, 11, ['#94492a', '#d88050', '#522618'])
  P(10, 33, 44, 1, '#e0b458')
  for (let x = 15; x < 52; x += 8) gem(P, x, 38, 2, 2, '#ffd890')
  // The block that glows.
  P(18, 16, 28, 17, '#c8602c')
  // Smaller and brighter blocks follow one another. They share a centre column but not a centre
  // row: the last one covers rows 19 to 24 of a block that runs from 16 to 32, which puts the heat
  // near the top.
  P(19, 17, 26, 15, '#ff9a40')
  P(22, 18, 20, 11, '#ffd060')
  P(26, 19, 12, 6, '#fff6d0')
}

const PALE = '#f0ead8'

/** Somebody, as a mason cuts them: a head and a robe. */
function carved(P: TilePen, x: number, y: number, colour: string, armsUp = false): void {
  // The figure takes twelve rows from `y`, with row `y + 3` left open as the neck. `x` is its
  // middle column.
  P(x - 1, y, 3, 3, colour)
  P(x - 1, y + 4, 3, 4, colour)
  P(x - 2, y + 8, 5, 4, colour)
  if (armsUp) {
    P.line(x - 2, y + 4, x - 5, y, colour)
    P.line(x + 2, y + 4, x + 5, y, colour)
  } else P(x - 3, y + 5, 7, 1, colour)
}

/**
 * `y` is the row of the crests; the troughs lie on `y + 1`. Each wave is five pixels wide in a
 * step of six, which leaves a gap of one.
 */
const waves = (P: TilePen, y: number, colour: string): void => {
  for (let x = 5; x < 27; x += 6) {
    P(x, y + 1, 2, 1, colour)
    P(x + 2, y, 2, 1, colour)
    P(x + 4, y + 1, 1, 1, colour)
  }
}

/**
 * Cuts the slab and its sunken panel first, then one scene into the panel. Any variant that is not
 * 1, 2 or 3, even one that gives NaN, ends in the last scene.
 */
function muralStone(P: TilePen, v: Variant): void {
  const scene = Number(v)
  P.shadow(16, 45, 15, 2)
  for (let y = 0; y < 45; y++) {
    // Rounds the top: the inset goes 4, 3, 2, 1 over the first four rows and is 0 from then on.
    const inset = y < 4 ? 4 - y : 0
    P(1 + inset, y, 30 - 2 * inset, 1, STONE)
    P(1 + inset, y, 2, 1, STONE_LIT)
    P(28 - inset, y, 3, 1, STONE_DARK)
  }
  P(0, 42, 32, 5, STONE_DARK)
  P(0, 42, 32, 1, STONE_LIT)
  P(4, 5, 24, 35, '#26343e')
  P(5, 6, 22, 33, '#3e5260')
  if (scene === 1) {
    P.oval(16, 12, 4, 4, '#f0c860')
    for (const x of [8, 23]) P(x, 12, 2, 1, '#f0c860')
    P(15, 18, 2, 1, '#f0c860')
    carved(P, 16, 20, PALE)
    P(5, 33, 22, 6, '#2878a8')
    waves(P, 33, '#8cdcec')
  } else if (scene === 2) {
    carved(P, 11, 18, PALE)
    carved(P, 21, 16, '#7affc8')
    P(14, 23, 4, 1, '#f0c860')
    P(7, 31, 18, 1, PALE)
    P(13, 9, 6, 1, '#f0c860')
    P(15, 8, 2, 3, '#f0c860')
  } else if (scene === 3) {
    P(5, 6, 22, 33, '#1e5a84')
    carved(P, 16, 13, '#7affc8', true)
    for (const y of [28, 32, 36]) waves(P, y, '#8cdcec')
  } else {
    P(5, 6, 22, 16, '#5a4a58')
    // The full sun is painted before the sea, which covers it from row 23 down and so makes it
    // set.
    P.oval(16, 20, 7, 7, '#e8803a')
    P.oval(16, 20, 4, 4, '#ffc070')
    P(5, 23, 22, 16, '#2878a8')
    P(5, 22, 22, 1, PALE)
    // The sun's reflection, narrowing toward the viewer: 10, 7 and 4 pixels wide, each centred on
    // column 16 by `w >> 1`.
    for (const [y, w] of [
      [25, 10],
      [28, 7],
      [31, 4],
    ])
      P(16 - (w >> 1), y, w, 1, '#ffc070')
    carved(P, 10, 26, PALE)
  }
}

function lionHead(P: TilePen): void {
  const [stone, lit, dark, gold] = ['#6a5a8c', '#9a88c0', '#3a2e5a', '#e8bc5c']
  P.shadow(24, 53, 22, 2)
  P(4, 41, 40, 13, dark)
  P(5, 41, 38, 12, '#4a3a74')
  P(5, 41, 38, 1, lit)
  P(5, 46, 38, 2, gold)
  // The mane in curls.
  for (const [x, y] of [
    [9, 16],
    [39, 16],
    [6, 25],
    [42, 25],
    [8, 34],
    [40, 34],
    [16, 9],
    [32, 9],
    [24, 7],
  ]) {
    // The curls come before the face, whose ovals cover their inner sides.
    P.oval(x, y, 5, 5, dark)
    P.oval(x - 1, y - 1, 4, 4, stone)
    P.ring(x, y, 2, 2, lit)
  }
  P.oval(24, 25, 15, 16, dark)
  P.oval(23, 24, 14, 15, stone)
  P.oval(19, 17, 6, 5, lit)
  // Horns.
  for (const side of [-1, 1]) {
    // A horn climbs one row and leans out 0.8 of a pixel per step, from row 11 up to row 3. The
    // last three steps, `i` of 6 to 8, are the pale tip.
    for (let i = 0; i < 9; i++) P(24 + side * (9 + round(i * 0.8)) - 1, 11 - i, 3, 2, i > 5 ? '#fff0b0' : gold)
    // Brow, eye and cheek.
    P.line(24 + side * 3, 20, 24 + side * 11, 17, dark, 2)
    P(24 + side * 7 - 2, 21, 5, 4, '#ffd860')
    // `side` mirrors the place of the eye but not the offsets inside it, so both eyes look the
    // same way, with their pupils on columns 18 and 32.
    P(24 + side * 7 - 1, 22, 2, 2, '#ffffff')
    P(24 + side * 7 + 1, 22, 1, 3, '#5a3010')
  }
  P(21, 25, 6, 5, lit)
  P(20, 29, 8, 3, dark)
  P(13, 33, 22, 3, gold)
  P(13, 33, 22, 1, '#fff0b0')
  P(15, 36, 18, 4, '#1a1028')
  for (const x of [16, 29]) P.tri([x, 36, x + 4, 36, x + 2, 42], '#ffffff')
  P(20, 39, 8, 1, '#c84a5a')
}

function elderStatue(P: TilePen): void {
  P.shadow(64, 114, 56, 5)
  steps(P, 64, 118, [54, 42], 10)
  P(48, 100, 32, 6, '#1a3a54')
  P(50, 101, 28, 4, BLUE)
  P(50, 101, 28, 1, BLUE_LIT)
  // The robe falls in folds.
  for (let y = 38; y < 98; y++) {
    // The exponent above 1 keeps the robe slim at the shoulders and flares it at the hem: `half`
    // is 13 on row 38, 20 on row 68 where a straight slope would give about 22, and 30 on row 97.
    const half = round(13 + 17 * ((y - 38) / 60) ** 1.3)
    P(62 - half, y, 2 * half, 1, STONE)
    P(62 - half, y, 4, 1, STONE_LIT)
    // The two rounded shares add up to `half`, so the shade ends flush with the robe's right edge:
    // for 13 it is 5 and 8.
    P(62 + round(half * 0.4), y, round(half * 0.6), 1, STONE_DARK)
  }
  for (const [x0, x1] of [
    [56, 46],
    [62, 60],
    [68, 76],
  ])
    P.line(x0, 52, x1, 97, '#5c6a74', 2)
  for (const [x0, x1] of [
    [53, 42],
    [60, 57],
  ])
    P.line(x0, 54, x1, 96, STONE_LIT)
  P(48, 60, 28, 4, STONE_DARK)
  P(48, 60, 28, 1, STONE_LIT)
  // Sleeves that meet over the belt.
  P.oval(47, 50, 8, 12, STONE_DARK)
  P.oval(46, 49, 7, 11, STONE)
  P.oval(43, 46, 3, 7, STONE_LIT)
  P.oval(78, 50, 9, 12, STONE_DARK)
  P.oval(78, 49, 7, 10, STONE)
  // The head, its beard, and the horns of the water court.
  P.oval(62, 27, 9, 11, STONE_DARK)
  P.oval(61, 26, 8, 10, STONE)
  P.oval(58, 23, 4, 6, STONE_LIT)
  P.tri([54, 33, 70, 33, 62, 54], STONE_LIT)
  // Covers the right half of the beard in plain stone, so that just the left half stays lit.
  P.tri([62, 33, 70, 33, 62, 54], STONE)
  P(56, 26, 4, 1, '#26343e')
  P(64, 26, 4, 1, '#26343e')
  P(61, 27, 2, 4, STONE_DARK)
  for (const side of [-1, 1]) {
    for (let i = 0; i < 20; i++) {
      const x = 62 + side * (6 + round(i * 0.9))
      // The horn rises from row 18 to row 9 at `i` = 14 and dips to row 10 at its end. Its
      // thickness drops from 4 to 3 at step 8 and to 2 at step 16.
      const y = 18 - round(9 * Math.sin(i / 9))
      P(x, y, 3, 4 - (i >> 3), side < 0 ? STONE_LIT : STONE)
    }
  }
  // The staff.
  P(92, 14, 4, 84, STONE_DARK)
  P(92, 14, 2, 84, STONE_LIT)
  // The hand's sleeve crosses the staff, so it is painted after it.
  P(84, 46, 14, 6, STONE)
  P(84, 46, 14, 1, STONE_LIT)
  gem(P, 93, 9, 7, 9, '#1a6a9c')
  gem(P, 93, 9, 5, 7, BLUE)
  gem(P, 92, 7, 2, 3, BLUE_LIT)
}

function stonePillar(P: TilePen, v: Variant): void {
  const broken = Number(v) === 1
  const top = broken ? 32 : 12
  P.shadow(24, 100, 22, 3)
  steps(P, 24, 103, [22, 17], 7)
  // The shaft ends on row 88, just above the upper step at 89, whichever `top` was chosen.
  P(12, top, 24, 89 - top, STONE)
  P(12, top, 4, 89 - top, STONE_LIT)
  P(29, top, 7, 89 - top, STONE_DARK)
  // Joints between the drums, each a dark row over a lit one. They are counted from `top`: rows
  // 24, 41, 58 and 75 on the whole pillar, 44, 61 and 78 on the broken one.
  for (let y = top + 12; y < 86; y += 17) {
    P(12, y, 24, 1, STONE_DARK)
    P(12, y + 1, 24, 1, STONE_LIT)
  }
  if (broken) {
    P.tri([12, 33, 16, 25, 20, 28, 25, 18, 30, 29, 36, 33], STONE)
    P.tri([12, 33, 16, 25, 20, 28, 25, 18, 24, 33], STONE_LIT)
    // The crack ends on row 44, where the inlay painted further down begins.
    P.line(25, 20, 21, 44, STONE_DARK)
    P(5, 92, 6, 4, STONE_LIT)
  } else {
    for (let i = 0; i < 8; i++) P(9 + (i >> 2), 4 + i, 30 - 2 * (i >> 2), 1, i < 3 ? STONE_LIT : STONE)
    P.tri([9, 5, 39, 5, 39, 1], STONE_LIT)
    P(9, 11, 30, 1, STONE_DARK)
  }
  P(21, top + 12, 6, 40, '#1a3a54')
  P(22, top + 13, 4, 38, '#2e8abc')
  // Five blue marks, placed from `top` like their channel, so that both shapes of the pillar carry
  // the same inlay.
  for (let y = top + 16; y < top + 50; y += 7) P(22, y, 4, 3, BLUE)
  gem(P, 24, 92, 5, 4, '#1a3a54')
  gem(P, 24, 92, 3, 3, BLUE)
  P.dot(23, 91, BLUE_LIT)
}

function greenLamp(P: TilePen): void {
  P.shadow(16, 75, 12, 2)
  steps(P, 16, 77, [12, 8], 5)
  P(12, 30, 8, 38, STONE)
  P(12, 30, 2, 38, STONE_LIT)
  P(17, 30, 3, 38, STONE_DARK)
  for (const y of [40, 54]) {
    P(11, y, 10, 3, STONE)
    P(11, y, 10, 1, STONE_LIT)
    P(14, y + 1, 4, 1, '#7affc8')
  }
  P(6, 26, 20, 5, STONE)
  P(6, 26, 20, 1, STONE_LIT)
  P(6, 30, 20, 1, STONE_DARK)
  // From the outside in: each tone is smaller than the one before and leaves a rim of it. `top`
  // moves the flame's point at column 17 from row 2 to 7 and 14.
  for (const [half, top, tone] of [
    [7, 2, '#1e9a6c'],
    [5, 7, '#7affc8'],
    [2, 14, '#e8fff4'],
  ] as const) {
    P.oval(16, 20, half, half - 1, tone)
    P.tri([16 - half, 20, 14, 14, 17, top, 19, 13, 16 + half, 20], tone)
  }
  // The prongs of the bowl overlap the sides of the flame, so they come after it.
  P(8, 22, 3, 5, STONE_LIT)
  P(21, 22, 3, 5, STONE_DARK)
}

/**
 * `draw` paints in a field that the size has to hold. The coordinates used here fit 16 pixels per
 * unit of `w`, and 16 per unit of `h` plus `up`: the altar has 64 by 62, and its shadow reaches
 * down to row 61.
 */
export const STONES: Readonly<Record<string, DecorDef>> = {
  stele: { w: 3, h: 3, up: 8, draw: stele, lights: () => [[24, 20, 28, '#58f0e0', 0.3, true]] },
  altar: { w: 4, h: 3, up: 14, draw: altar, lights: () => [[32, 20, 40, '#ffa060', 0.3, true]] },
  muralstone: { w: 2, h: 3, up: 0, draw: muralStone },
  lionhead: { w: 3, h: 3, up: 8, draw: lionHead, lights: () => [[24, 21, 18, '#ffd860', 0.26, true]] },
  elderstatue: { w: 8, h: 7, up: 8, draw: elderStatue, lights: () => [[64, 98, 34, BLUE, 0.26, true]] },
  stonepillar: { w: 3, h: 5, up: 24, draw: stonePillar, lights: () => [[24, 80, 20, BLUE, 0.2, true]] },
  greenlamp: { w: 2, h: 4, up: 14, draw: greenLamp, lights: () => [[16, 10, 44, '#7affc8', 0.4, true]] },
}
