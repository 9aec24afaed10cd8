// The original of the wallpaper in pictures.ts. After a change, store this scene's picture there, at its own size.
import { type Context, crisp } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { ell, glow, line, path, poly, rect, ring, vgrad } from '../../../art/shapes.ts'
import { hash } from '../../../core/math.ts'
import type { Looks } from '../../../look.ts'
import { sunburst, sunEmblem, WALL } from './painted-wall.ts'

/**
 * Paints the picture 'phone-wall-nexttoyou' in five layers from back to front, each drawn over the
 * ones before. All of them work in the coordinates of WALL, and PORTHOLE ties the window to the
 * rays and the glow behind it. Sparks and stars get their places from hash over the loop index and
 * fixed numbers, not from Math.random.
 */
const { w: W, h: H } = WALL
const PORTHOLE = { x: W / 2, y: 222, r: 92 }
const GOLD = { light: '#ffe49a', mid: '#f0b030', dark: '#a8621a' }
const NIGHT = '#3a0808'
const FLAGS = ['#ffd860', '#fff0d0', '#ff8a3c']

function sky(g: Context): void {
  const dusk = [
    [0, '#5e0e10'],
    [0.24, '#a01c16'],
    [0.55, '#d8421c'],
    [0.85, '#f08a2c'],
  ] as const
  vgrad(g, 0, H, dusk, 0, W)
  sunburst(g, PORTHOLE.x, PORTHOLE.y)
  glow(g, PORTHOLE.x, PORTHOLE.y, 170, '#ffc850', 0.55)
  // The phone writes its head over this part.
  const shade = [
    [0, 'rgba(70,8,10,0.92)'],
    [0.7, 'rgba(96,12,12,0.7)'],
    [1, 'rgba(96,12,12,0)'],
  ] as const
  // The shade comes before the sparks and emblems, so those that reach above 150 are not darkened
  // by it.
  vgrad(g, 0, 150, shade, 0, W)
  for (let i = 0; i < 70; i++) {
    const [x, y] = [Math.floor(hash(i, 1, 17) * W), 118 + Math.floor(hash(i, 2, 17) * 250)]
    rect(g, FLAGS[i % 3], x, y, i % 4 ? 2 : 3, 2)
  }
  for (const [x, y, r] of [
    [26, 148, 10],
    [244, 160, 8],
    [22, 306, 8],
    [242, 300, 11],
  ]) {
    sunEmblem(g, x, y, r)
  }
}

function bunting(g: Context): void {
  for (const from of [0, W / 2]) {
    // f * (1 - f) peaks at 1/4, so the string sags from y 1 at its ends to y 6 in the middle.
    const at = (f: number): [number, number] => [from + (f * W) / 2, 1 + 20 * f * (1 - f)]
    path(g, GOLD.dark, 1, Array.from({ length: 13 }, (_, i) => at(i / 12)).flat())
    for (let i = 0; i < 9; i++) {
      // The half step centres each flag in its ninth of the string, which keeps the ends free.
      const [x, y] = at((i + 0.5) / 9)
      poly(g, i % 2 ? '#c8501c' : GOLD.dark, [x - 4, y, x + 4, y, x, y + 7])
    }
  }
}

function porthole(g: Context): void {
  const { x, y, r } = PORTHOLE
  g.save()
  g.beginPath()
  g.arc(x, y, r, 0, 2 * Math.PI)
  // The clip holds the gradient, stars and portrait inside the circle. It has to be restored
  // before the rings, whose radius of 97 lies outside the clip's 92.
  g.clip()
  const space = [
    [0, '#141a4c'],
    [1, '#5a3a8a'],
  ] as const
  vgrad(g, y - r, y + r, space, x - r, 2 * r)
  for (let i = 0; i < 60; i++) {
    const size = i % 9 ? 1 : 2
    rect(g, '#fff6d8', Math.floor(x - r + hash(i, 3, 17) * 2 * r), Math.floor(y - r + hash(i, 4, 17) * 2 * r), size, size)
  }
  glow(g, x, y + 10, 90, '#ffd890', 0.35)
  // The spread makes a copy with another mood, so the look that lookOf returned stays as it is.
  crisp(g, () => Gfx.drawPortrait(g, { ...lookOf('hidreskan'), mood: 'smile' }, x - 90, y - 84, 180))
  g.restore()
  // The rings go from wide and dark to narrow and light: each leaves a rim of the one below, and
  // the shift of 1 upwards makes the lower rim thicker.
  ring(g, NIGHT, 16, x, y, r + 5)
  ring(g, GOLD.dark, 12, x, y, r + 5)
  ring(g, GOLD.mid, 8, x, y - 1, r + 5)
  ring(g, GOLD.light, 1, x, y - 1, r + 8)
  for (let i = 0; i < 16; i++) {
    const angle = (i * Math.PI) / 8
    ell(g, GOLD.dark, x + (r + 5) * Math.cos(angle), y - 1 + (r + 5) * Math.sin(angle), 2, 2)
  }
}

function hills(g: Context): void {
  for (const [colour, top, seed] of [
    ['#c8481c', 366, 0],
    ['#942414', 388, 2],
  ] as const) {
    // The last of the 68 points is at 4 * 67 = 268, which is W, so the ridge reaches the right
    // edge. The two sines move it by at most 13 from top.
    const ridge = Array.from({ length: 68 }, (_, i) => [4 * i, top + 9 * Math.sin(i / 7 + seed) + 4 * Math.sin(i / 3 + seed)])
    poly(g, colour, [0, H, ...ridge.flat(), W, H])
  }
}

function train(g: Context): void {
  const rail = 412
  rect(g, NIGHT, 0, rail, W, H - rail)
  for (let x = 18; x < W + 20; x += 46) {
    ell(g, '#641410', x, rail + 30, 16, 18)
    rect(g, '#641410', x - 16, rail + 30, 32, 30)
  }
  line(g, GOLD.mid, 1, 0, rail + 0.5, W, rail + 0.5)
  // Carriages are 48 wide and 52 apart. The 4 between them is filled by the coupling, and the last
  // coupling ends at 164, where the engine begins.
  for (const x of [8, 60, 112]) {
    rect(g, NIGHT, x, rail - 19, 48, 15)
    rect(g, NIGHT, x + 2, rail - 21, 44, 2)
    rect(g, NIGHT, x + 48, rail - 8, 4, 2)
    for (let pane = 0; pane < 5; pane++) rect(g, GOLD.light, x + 4 + 9 * pane, rail - 16, 5, 6)
    for (const wheel of [7, 14, 34, 41]) ell(g, NIGHT, x + wheel, rail - 3, 3, 3)
  }
  rect(g, NIGHT, 164, rail - 25, 19, 21)
  rect(g, GOLD.light, 169, rail - 21, 9, 7)
  rect(g, NIGHT, 183, rail - 18, 34, 13)
  rect(g, NIGHT, 206, rail - 27, 6, 9)
  poly(g, NIGHT, [215, rail - 9, 225, rail, 215, rail])
  for (const wheel of [173, 188, 203]) ell(g, NIGHT, wheel, rail - 5, 5, 5)
  poly(g, 'rgba(255,228,154,0.45)', [217, rail - 14, W, rail - 24, W, rail - 2])
  // Each puff is further left, higher, larger and fainter: opacity falls from 0.85 to about 0.18
  // at the seventh.
  for (let i = 0; i < 7; i++) ell(g, `rgba(255,240,208,${0.85 - i / 9})`, 207 - 13 * i, rail - 32 - 3 * i, 4 + 1.5 * i, 3 + i)
}

export default {
  'phone-wall-nexttoyou': {
    size: [W, H],
    paint(g) {
      for (const part of [sky, bunting, hills, porthole, train]) part(g)
    },
  },
} satisfies Looks
