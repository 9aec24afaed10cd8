// Buildings of the ship-city that stand free: halls, gates, the harbour tower, tents and stalls.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import { landNamed } from '../lands/lands.ts'
import { ALCH, NIGHT, PORT } from '../lands/town.ts'
import { lattice } from '../tiles/houses.ts'
import { doors, eaveShade, finial, litWindow, silkLantern, sweptRoof, wall } from './building.ts'

const LAMPLIGHT = '#ffb868'
const JADE_LIGHT = '#7affe0'

/** A doorway as round as the moon. */
function moonDoor(P: TilePen, cx: number, cy: number, r: number): void {
  // The ovals are painted from the outside in, so each leaves a ring of the one before. The
  // glowing ones sink by 2, 4 and 5 pixels, which gathers the light near the threshold. The
  // smallest has radii r - 9 and r - 10, so r must be above 10; synwood passes 14 and gets 5 by 4.
  P.oval(cx, cy, r + 2, r + 2, '#8a6430')
  P.oval(cx, cy, r + 1, r + 1, NIGHT.gold)
  P.oval(cx, cy, r, r, '#141022')
  P.oval(cx, cy + 2, r - 3, r - 4, '#1c4a48')
  P.oval(cx, cy + 4, r - 6, r - 7, '#46c8a0')
  P.oval(cx, cy + 5, r - 9, r - 10, '#c8ffe4')
}

/**
 * Painted from the dome down, centred on x = 72, so that each roof covers the foot of what rises
 * behind it. The art is 144 by 126 pixels, which is 9 × 16 by 7 × 16 + 14: the w, h and up of its
 * entry in HALLS.
 */
function synwood(P: TilePen): void {
  P.shadow(72, 121, 70, 4)
  // The dome.
  P.oval(72, 27, 19, 15, '#123c48')
  P.oval(72, 26, 18, 14, '#2e8a94')
  P.oval(68, 23, 12, 10, '#5ac8c4')
  P.oval(65, 19, 5, 4, '#b8fff0')
  for (const x of [60, 72, 84]) P.line(72, 12, x, 38, '#1c6070')
  finial(P, 72, 13, 13, NIGHT.gold, JADE_LIGHT)
  // The wall under a roof starts at top + h + 1: here 33 + 13 + 1 = 47, and for the lower storey
  // 63 + 19 + 1 = 83. If a roof moves, its wall, eave shade and windows must move along.
  sweptRoof(P, NIGHT, { cx: 72, top: 33, h: 13, ridge: 24, eave: 46 })
  wall(P, NIGHT, 34, 47, 76, 18, [0, 18, 55, 73])
  eaveShade(P, 34, 47, 76)
  for (const x of [40, 56, 78, 94]) litWindow(P, x, 51, 10, 9, LAMPLIGHT, '#c8743a')
  sweptRoof(P, NIGHT, { cx: 72, top: 63, h: 19, ridge: 44, eave: 66, turn: 4 })
  wall(P, NIGHT, 8, 83, 128, 40, [0, 40, 85, 125])
  eaveShade(P, 8, 83, 128)
  // These windows leave x from 44 to 99 free for the round door, whose rim spans 56 to 88.
  for (const x of [15, 31, 99, 115]) litWindow(P, x, 91, 13, 19, LAMPLIGHT, '#c8743a')
  moonDoor(P, 72, 105, 14)
  // Two steps, the lower one wider: 40 pixels at y = 120, then 46 at y = 123. They come after the
  // door because its rim reaches down to their first rows.
  for (const [i, half] of [20, 23].entries()) {
    P(72 - half, 120 + 3 * i, 2 * half, 3, NIGHT.road[0])
    P(72 - half, 120 + 3 * i, 2 * half, 1, NIGHT.road[1])
  }
}

function jadehall(P: TilePen): void {
  const [red, redDark] = NIGHT.trim
  // The wall drawn next covers rows 12 to 39 and so hides the first of these three rows; two
  // remain as a plinth.
  P(0, 39, 96, 3, NIGHT.base)
  P(0, 12, 96, 28, redDark)
  for (let i = 0; i < 6; i++) {
    const x = 3 + 15 * i
    litWindow(P, x, 19, 13, 18, LAMPLIGHT, '#7c3a24')
    P(x, 19, 13, 2, '#ffe0a8')
  }
  P(0, 12, 96, 5, red)
  P(0, 12, 96, 1, NIGHT.gold)
  P(0, 17, 96, 1, redDark)
  // The signboard.
  P(20, 0, 56, 13, '#0e2e2a')
  P(21, 1, 54, 11, '#1e6a58')
  P(21, 1, 54, 1, '#58d8c0')
  // Five invented signs. The middle bar shifts by 0, 1, 2, 0, 1 and the foot is 3 or 6 wide in
  // turn, a pair that repeats only after six, so no two signs are alike.
  for (let i = 0; i < 5; i++) {
    const x = 26 + 10 * i
    P(x, 3, 6, 1, '#f4fff8')
    P(x + (i % 3), 5, 4, 1, '#f4fff8')
    P(x + 2, 3, 1, 7, '#f4fff8')
    P(x, 9, i % 2 ? 6 : 3, 1, '#f4fff8')
  }
}

function seatgate(P: TilePen): void {
  const [red, redDark] = ['#b83038', '#6a1824']
  P.shadow(48, 51, 46, 2)
  sweptRoof(P, NIGHT, { cx: 48, top: 4, h: 12, ridge: 30, eave: 43 })
  P(4, 17, 88, 2, NIGHT.gold)
  P(12, 19, 72, 35, '#1c1434')
  // The leaves of the door.
  doors(P, ['#3a1c34', '#5c3050', '#180c1c'], NIGHT.gold, 26, 28, 44, 26)
  // Four rows of studs, three to each leaf; the gap between x = 44 and 53 keeps the seam at 48
  // bare.
  for (let y = 32; y < 52; y += 5) for (const x of [30, 36, 42, 53, 59, 65]) P(x, y, 2, 2, '#c8984a')
  for (const x of [10, 76]) {
    P(x, 19, 10, 32, red)
    P(x, 19, 2, 32, '#e85a4c')
    P(x + 8, 19, 2, 32, redDark)
    P(x - 1, 49, 12, 5, NIGHT.gold)
    P(x - 1, 53, 12, 1, '#7c5a24')
    P(x - 1, 19, 12, 3, '#3a6a70')
  }
  // The plaque.
  P(35, 13, 26, 12, '#8a6430')
  P(36, 14, 24, 10, NIGHT.gold)
  P(38, 16, 20, 6, '#4a2a7c')
  for (const x of [41, 46, 51]) {
    P(x, 17, 4, 1, '#e8d0ff')
    P(x + 1, 17, 1, 4, '#e8d0ff')
    P(x, 20, 4, 1, '#e8d0ff')
  }
}

function octroof(P: TilePen): void {
  P.shadow(80, 150, 76, 3)
  finial(P, 80, 25, 16, ALCH.gold, '#58d8c0')
  P.oval(80, 18, 5, 6, ALCH.gold)
  P.oval(80, 18, 4, 5, '#1c6a5c')
  P.oval(79, 17, 3, 4, '#8affe0')
  P(80, 4, 1, 9, ALCH.gold)
  sweptRoof(P, ALCH, { cx: 80, top: 26, h: 20, ridge: 12, eave: 44, turn: 4 })
  wall(P, ALCH, 46, 47, 68, 20, [0, 16, 32, 48, 65])
  eaveShade(P, 46, 47, 68)
  for (const x of [51, 67, 84, 100]) litWindow(P, x, 51, 9, 10, '#7ae8d0', '#2a5a54')
  sweptRoof(P, ALCH, { cx: 80, top: 66, h: 34, ridge: 38, eave: 73, turn: 5, rafters: 9 })
  wall(P, ALCH, 12, 101, 136, 50, [0, 33, 66, 100, 133])
  eaveShade(P, 12, 101, 136)
  // The wall's marks at 12, 45, 78, 112 and 145 part it into four bays. Three get a lattice; the
  // third is left out for the doors, which take x from 85 to 109.
  for (const x of [21, 54, 121]) {
    P(x - 2, 109, 22, 2, ALCH.gold)
    lattice(P, ALCH, x, 113, 18, 22, false)
    P(x, 113, 18, 1, '#9ad8d8')
  }
  doors(P, ALCH.door, ALCH.gold, 85, 117, 24, 31)
  P(82, 148, 30, 4, ALCH.road[0])
  P(82, 148, 30, 1, ALCH.road[1])
}

/**
 * The variant names a land, and the colours come from it. Above a night of 0.3 the lower panes are
 * painted lit, otherwise as glass; the small windows upstairs glow either way.
 */
const palace: DecorDef['draw'] = (P, v) => {
  const Z = landNamed(v)
  const lit = Z.night > 0.3
  // It paints beyond the rectangle it is given: one pixel on each side and below, three above for
  // the gold lintel. Panes at x = 14 and 25 with w = 7 therefore stand only two pixels apart. The
  // glint must follow the fill and precede the bars.
  const pane = (x: number, y: number, w: number, h: number): void => {
    P(x - 1, y - 3, w + 2, 2, Z.gold)
    P(x - 1, y - 1, w + 2, h + 2, Z.post[0])
    P(x, y, w, h, lit ? Z.lit : Z.glass[0])
    if (!lit) P.tri([x, y, x + w, y, x, y + h], Z.glass[1])
    P(x + (w >> 1), y, 1, h, Z.frame)
    P(x, y + (h >> 1), w, 1, Z.frame)
  }
  P.shadow(64, 119, 62, 2)
  finial(P, 64, 15, 14, Z.gold, Z.jade)
  sweptRoof(P, Z, { cx: 64, top: 15, h: 15, ridge: 20, eave: 42 })
  wall(P, Z, 28, 31, 72, 17)
  eaveShade(P, 28, 31, 72)
  for (let i = 0; i < 5; i++) litWindow(P, 34 + 13 * i, 35, 8, 8, '#8affd8', Z.post[0])
  sweptRoof(P, Z, { cx: 64, top: 48, h: 22, ridge: 38, eave: 59, turn: 4 })
  // Rafter ends fill the two rows between the roof, which ends at 48 + 22 = 70, and the wall at
  // 72.
  for (let x = 8; x < 120; x += 8) P(x, 70, 3, 2, Z.gold)
  wall(P, Z, 8, 72, 112, 46, [0, 38, 71, 109])
  eaveShade(P, 8, 72, 112)
  for (const x of [14, 25, 36, 83, 94, 105]) pane(x, 83, 7, 20)
  pane(51, 80, 26, 6)
  doors(P, Z.door, Z.gold, 53, 92, 22, 26)
  // The upper step starts at y = 116 and covers the last two rows of the doors, which reach down
  // to 118.
  for (const [i, half] of [18, 21].entries()) {
    P(64 - half, 116 + 3 * i, 2 * half, 3, Z.road[0])
    P(64 - half, 116 + 3 * i, 2 * half, 1, Z.road[1])
  }
}

/** A crossbeam pattern between two rails. */
function redLattice(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, w, h, '#3a1216')
  // Each cross takes six pixels, so w should be a multiple of 6; otherwise the last one sticks out
  // on the right. The tower passes 72 and gets twelve. The rails come last and cover the ends of
  // the beams.
  for (let at = 0; at < w; at += 6) {
    P.line(x + at, y, x + at + 5, y + h - 1, '#d84830')
    P.line(x + at + 5, y, x + at, y + h - 1, '#a83024')
  }
  P(x, y, w, 1, '#f07050')
  P(x, y + h - 1, w, 1, '#7c2018')
}

function tower(P: TilePen): void {
  // Unlike the halls, the tower is painted from the ground up: shaft, gallery, middle roof, great
  // roof, lantern room. Each higher part laps over the one beneath it.
  const [steel, steelLit, steelDark] = ['#2a3648', '#465a72', '#161e2c']
  P.shadow(64, 186, 34, 3)
  // The shaft.
  P(42, 128, 44, 60, steel)
  P(42, 128, 5, 60, steelLit)
  P(78, 128, 8, 60, steelDark)
  for (let y = 134; y < 180; y += 12) {
    P(42, y, 44, 2, steelDark)
    P(44, y, 38, 1, '#6a7e96')
    P(61, y + 4, 6, 4, '#8affd8')
    P(61, y + 4, 6, 1, '#ffffff')
  }
  P(36, 183, 56, 6, steelDark)
  P(36, 183, 56, 1, steelLit)
  // The gallery.
  P(30, 121, 68, 8, '#2e8a88')
  P(30, 121, 68, 1, '#8affe0')
  P(30, 127, 68, 2, '#16504e')
  wall(P, PORT, 34, 103, 60, 14)
  for (let i = 0; i < 5; i++) litWindow(P, 39 + 11 * i, 106, 7, 8, '#ffb070', '#5a2018')
  // Its rows 113 to 121 hide the foot of the wall and the gallery's bright edge, so it has to come
  // after both.
  redLattice(P, 28, 113, 72, 9)
  // The spread copies PORT and swaps only the roof colours; PORT itself stays as it is for the
  // other roofs.
  sweptRoof(P, { ...PORT, roof: ['#a83a2a', '#d8604a', '#6a2018'] }, { cx: 64, top: 90, h: 12, ridge: 32, eave: 44 })
  // The great roof.
  sweptRoof(P, PORT, { cx: 64, top: 56, h: 30, ridge: 12, eave: 56, turn: 5 })
  P(10, 86, 108, 2, PORT.gold)
  P(12, 88, 104, 2, PORT.trim[1])
  for (const x of [3, 121]) {
    P(x, 78, 4, 4, '#3eb8ac')
    P(x, 78, 4, 1, '#b8fff0')
  }
  // The lantern room.
  wall(P, PORT, 53, 44, 22, 12, [0, 19])
  sweptRoof(P, PORT, { cx: 64, top: 37, h: 8, ridge: 5, eave: 15, turn: 2 })
  P(64, 2, 1, 26, PORT.gold)
  P(63, 10, 3, 24, PORT.gold)
  P.oval(64, 30, 6, 6, '#16504e')
  P.oval(64, 30, 5, 5, '#46d8c0')
  P.oval(62, 28, 2, 2, '#e0fff8')
}

/**
 * The order is base, lit, dark. It is taken apart by position, so the three must not change
 * places.
 */
const LEAVES: Tones = ['#c83a2c', '#f07a50', '#7c1c18']

function marketgate(P: TilePen): void {
  const [red, redLit, redDark] = LEAVES
  for (const x of [22, 98]) {
    P.shadow(x + 4, 83, 8, 2)
    P(x, 30, 8, 54, red)
    P(x, 30, 2, 54, redLit)
    P(x + 6, 30, 2, 54, redDark)
    P(x - 2, 78, 12, 8, '#8a8e96')
    P(x - 2, 78, 12, 1, '#c8ccd2')
    P(x - 2, 84, 12, 2, '#565a62')
    P(x, 60, 8, 2, '#e8bc5c')
  }
  // The carved panel.
  P(30, 40, 68, 12, redDark)
  for (let i = 0; i < 8; i++) {
    const x = 34 + 8 * i
    P.oval(x, 46, 3, 3, red)
    P.line(x - 2, 48, x + 2, 44, redLit)
    P(x + 3, 45, 2, 2, '#ffd070')
  }
  // The beam comes after the posts and the panel, since it runs across both; its gold line takes
  // the panel's first row.
  P(8, 33, 112, 7, red)
  P(8, 33, 112, 1, redLit)
  P(8, 38, 112, 2, redDark)
  P(8, 40, 112, 1, '#e8bc5c')
  sweptRoof(
    P,
    { roof: ['#2e3440', '#4a525e', '#1a1e26'], face: ['#d8d0bc', '#f4ecd8', '#a8a08c'], trim: [red, redDark] },
    { cx: 64, top: 10, h: 20, ridge: 38, eave: 58, turn: 4 },
  )
  // The crest.
  P(55, 3, 18, 12, '#6a4a1c')
  P(56, 4, 16, 10, '#e8bc5c')
  P(58, 6, 12, 6, '#1e5a52')
  P(61, 7, 6, 1, '#d8fff0')
  P(63, 7, 2, 4, '#d8fff0')
  // The cords start right under the beam. The first two lights of the marketgate entry use the
  // same x, 14 and 114, so lanterns and lights must move together.
  for (const x of [14, 114]) {
    P(x, 40, 1, 15, '#3a2018')
    silkLantern(P, x, 53, 6)
  }
}

function tent(P: TilePen): void {
  const [white, shade, blue, blueLit] = ['#f0f2ee', '#b8c0c8', '#3a6ab0', '#7aa8e0']
  P.shadow(32, 50, 31, 3)
  // The canvas is drawn row by row. The exponent 1.35 makes the sides hang inward instead of
  // straight: half is 2 at y = 10, 13 at y = 30 and 28 at y = 49. The right half is shaded, with a
  // darker row wherever y divides by 3.
  for (let y = 10; y < 50; y++) {
    const half = 2 + Math.round(27 * ((y - 10) / 40) ** 1.35)
    P(32 - half, y, 2 * half, 1, white)
    P(32, y, half, 1, y % 3 ? shade : '#a8b2bc')
    P(32 - half, y, 2, 1, '#ffffff')
    P(32 + half - 1, y, 1, 1, '#8a94a0')
  }
  // Seams and the doorway.
  P.line(31, 12, 14, 46, '#d0d6da')
  P.line(33, 12, 50, 46, '#98a2ae')
  P.tri([32, 24, 42, 50, 22, 50], '#1c2438')
  // Four points make a narrow flap, laid over the left edge of the dark opening, so it must follow
  // it.
  P.tri([32, 24, 28, 34, 20, 50, 24, 50], white)
  P(24, 22, 16, 3, blue)
  P(24, 22, 16, 1, blueLit)
  P(3, 46, 20, 4, blue)
  P(3, 46, 20, 1, blueLit)
  P(42, 46, 19, 4, blue)
  P(42, 46, 19, 1, blueLit)
  P(29, 10, 6, 3, blue)
  P(29, 10, 6, 1, blueLit)
  P(31, 1, 2, 12, '#6a5040')
  P.tri([33, 1, 46, 4, 33, 8], blue)
  P(33, 2, 6, 1, blueLit)
}

const stall: DecorDef['draw'] = (P, v) => {
  const Z = landNamed(v)
  P.shadow(24, 41, 23, 2)
  for (const x of [3, 43]) P(x, 8, 2, 34, Z.frame)
  P(5, 14, 38, 12, 'rgba(20, 12, 16, 0.5)')
  // Goods on the counter.
  for (let i = 0; i < 4; i++) {
    const colour = i % 2 ? Z.jade : Z.trim[0]
    P.oval(9 + 10 * i, 24, 4, 2, Z.frame)
    for (const [dx, dy] of [
      [-2, 0],
      [1, 0],
      [0, -2],
    ]) {
      P(8 + 10 * i + dx, 22 + dy, 3, 2, colour)
      P(8 + 10 * i + dx, 22 + dy, 1, 1, '#ffffff')
    }
  }
  P(1, 26, 46, 15, Z.post[0])
  P(1, 26, 46, 3, Z.post[1])
  P(1, 29, 46, 1, Z.lit)
  for (let x = 7; x < 46; x += 8) P(x, 31, 1, 9, Z.frame)
  P(1, 40, 46, 1, '#000000')
  // Six strips of 8 pixels fill the 48 of the stall's width. Even ones take the land's plaster,
  // odd ones stay orange, and each ends in a narrower flap.
  for (let i = 0; i < 6; i++) {
    const colour = i % 2 ? '#e8a040' : Z.face[0]
    P(8 * i, 1, 8, 11, colour)
    P(8 * i, 9, 8, 3, i % 2 ? '#b8702a' : Z.face[2])
    P(8 * i + 1, 12, 6, 2, i % 2 ? '#b8702a' : Z.face[2])
  }
  P(0, 0, 48, 1, '#ffffff')
}

const gable: DecorDef['draw'] = (P, v) => {
  const { face, roof, trim, gold } = landNamed(v)
  const [plaster, lit, dark] = face
  // Three tiers around x = 8, at y = 4, 14 and 24. Each cap starts three rows above its tier and
  // so laps over the tier before, which is why they go from top to bottom. The last tier runs on
  // to row 42, the full height of the art.
  for (const [i, half] of [3, 5, 7].entries()) {
    const y = 4 + 10 * i
    P(8 - half, y, 2 * half, i === 2 ? 42 - y : 10, plaster)
    P(8 - half, y, 1, i === 2 ? 42 - y : 10, lit)
    P(8 + half - 2, y, 2, i === 2 ? 42 - y : 10, dark)
    P(7 - half, y - 3, 2 * half + 2, 3, roof[0])
    P(7 - half, y - 3, 2 * half + 2, 1, roof[1])
    P(7 - half, y, 2 * half + 2, 1, roof[2])
    P(7 - half, y - 4, 2, 2, roof[1])
    P(7 + half, y - 4, 2, 2, roof[1])
  }
  P(6, 28, 4, 6, trim[1])
  P(7, 29, 2, 4, gold)
}

/**
 * Art is measured in pixels, 16 to each unit of w and h, with up added to the height. Lights use
 * the same pixels: (72, 96) lies inside synwood's round door.
 */
export const HALLS: Readonly<Record<string, DecorDef>> = {
  synwood: {
    w: 9,
    h: 7,
    up: 14,
    draw: synwood,
    lights: () => [
      [72, 96, 70, LAMPLIGHT, 0.26, true],
      [72, 16, 34, '#7ae8d8', 0.26, true],
    ],
  },
  jadehall: { w: 6, h: 2, up: 10, draw: jadehall, lights: () => [[48, 26, 76, LAMPLIGHT, 0.4, true]] },
  seatgate: { w: 6, h: 3, up: 6, draw: seatgate, lights: () => [[48, 30, 40, '#c0a0ff', 0.18, true]] },
  octroof: { w: 10, h: 9, up: 10, draw: octroof, lights: () => [[80, 8, 30, '#58d8c0', 0.2, true]] },
  palace: { w: 8, h: 6, up: 26, draw: palace, lights: () => [[64, 14, 40, '#8affd8', 0.24, true]] },
  tower: {
    w: 8,
    h: 10,
    up: 30,
    draw: tower,
    lights: () => [
      [64, 84, 60, '#ff9a60', 0.16, true],
      [64, 6, 18, '#8affd8', 0.3, true],
    ],
  },
  marketgate: {
    w: 8,
    h: 4,
    up: 22,
    draw: marketgate,
    lights: () => [
      [14, 44, 26, '#ffc060', 0.34, true],
      [114, 44, 26, '#ffc060', 0.34, true],
      [64, 60, 44, '#ff9a60', 0.12, true],
    ],
  },
  tent: { w: 4, h: 3, up: 6, draw: tent },
  stall: { w: 3, h: 2, up: 12, draw: stall, lights: () => [[24, 30, 26, '#ffd890', 0.22, true]] },
  gable: { w: 1, h: 2, up: 10, draw: gable },
}
