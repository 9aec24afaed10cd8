// The places of the pack's heroes.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { band, inRow, strewn } from '../../../cine/kit/span.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { lanternR } from '../../../draws/intros/props/trades.ts'
import { rose } from './props.ts'

const { ell, hump, hx, LH, lighter, path, placed, poly, rect, rgba, addGlow } = Kit
const { sin } = Math

/** Below the stage's edge, so that a stage that shakes shows no older frame. */
const BOTTOM = LH + 8

export const floor = (g: Context, y: number, far = '#34204c', near = '#140c24'): void => band(g, y, BOTTOM, far, near)

export function starfield(g: Context, T: number, n: number, bottom: number, a = 0.9): void {
  strewn(g, n, 5, (x, low, i) => {
    const bright = a * (0.65 + 0.35 * sin(2 * T + i)) * (1 - 0.6 * low)
    rect(g, rgba('#f0ecff', bright), Math.round(x), Math.round(low * bottom), i % 11 ? 1 : 2, 1)
  })
}

function pagoda(g: Context, height: number, wall: string, lit: boolean): void {
  rect(g, wall, -8, -height, 16, height)
  rect(g, wall, -0.5, -height - 14, 1, 8)
  for (let tier = 0; tier < 3; tier++) {
    const [half, y] = [14 + 3 * tier, 14 * tier - height]
    poly(g, dark(wall, 0.3), [-half, y - 4, -7, y - 3, 0, y - 9, 7, y - 3, half, y - 4, half - 4, y + 1, 4 - half, y + 1])
    if (lit) rect(g, '#ffc878', -2, y + 3, 4, 4)
  }
  if (lit) addGlow(g, 0, 19 - height, 18, '#ff9a40', 0.35)
}

const VIOLET_NIGHT = ['#120a2c', '#3a2466', '#8a5a96']

/** The sky city at night, down to the horizon. */
export function grethaxTowers(g: Context, horizon: number, palette: readonly string[] = VIOLET_NIGHT): void {
  band(g, -8, horizon, ...palette)
  starfield(g, 0, 40, horizon - 40, 0.7)
  inRow(g, 16, 48, (x, i) => placed(g, x, horizon, 0, 1, () => pagoda(g, 44 + 26 * hx(i + 9, 4, 8), '#241644', i % 2 === 0)))
}

export function risingLanterns(g: Context, T: number, horizon: number): void {
  inRow(g, 40, 64, (x, i) => {
    const risen = (T / 20 + hx(i + 9, 6, 8)) % 1
    g.save()
    g.globalAlpha *= Math.min(1, 4 * hump(risen))
    lanternR(g, x, horizon - 10 - 90 * risen, 0.5, T, i, true)
    g.restore()
  })
}

export function grethaxNight(g: Context, T: number, horizon: number, palette?: readonly string[]): void {
  bgLayer(g, `grethax night ${horizon} ${palette}`, (city) => grethaxTowers(city, horizon, palette))
  risingLanterns(g, T, horizon)
}

/** A green night over the ground that begins on the row `y`. */
export function greenNight(g: Context, T: number, y: number, stars = 0): void {
  band(g, -8, y, '#040e0c', '#0c241c', '#2c5038')
  starfield(g, T, stars, 120)
  floor(g, y - 1, '#163424', '#06140e')
}

/** The sea of the water court at night, from the row `y` down. */
export function deepWater(g: Context, y: number): void {
  band(g, -8, y, '#030c1c', '#082c44', '#14606c')
  floor(g, y, '#0c4c60', '#031424')
}

/** `n` rows of ripples from the row `y` down. */
export function waterLines(g: Context, T: number, y: number, n: number, a = 0.4): void {
  for (let row = 0; row < n; row++) {
    const top = Math.round(y + 1 + ((LH - y) * row * (row + 6)) / (n * (n + 6)))
    inRow(g, 37 * row, 56, (x, i) => {
      const swell = sin(2 * T + 1.7 * row + 2.3 * i)
      rect(g, rgba('#9af0f0', a * (0.6 + 0.4 * swell)), x + 5 * swell, top, 18 + 3 * row, 1)
    })
  }
}

export function violetNight(g: Context, T: number, stars: number): void {
  band(g, -8, BOTTOM, '#0a0620', '#241250', '#4c2470')
  starfield(g, T, stars, LH, 1.2)
}

/** A night-blue sky, for a moon to be hung in before the snow is laid. */
export function winterSky(g: Context, T: number): void {
  band(g, -8, BOTTOM, '#050a20', '#12244c', '#34548c')
  starfield(g, T, 30, 130, 0.7)
}

export function snowfield(g: Context, y: number): void {
  floor(g, y - 1, '#b4cae8', '#6c88b8')
  strewn(g, 9, 3, (x, near) => ell(g, rgba('#f0f8ff', 0.35), x, y + 4 + near * (LH - y), 14 + 16 * near, 1 + near))
}

export function snow(g: Context, T: number, n: number): void {
  strewn(g, n, 8, (x, phase, i) => {
    const size = i % 3 ? 1 : 2
    rect(g, '#f0f8ff', x + 5 * sin(T + i), LH * ((phase + 0.07 * size * T) % 1), size, size)
  })
}

export const sunset = (g: Context): void => band(g, -8, BOTTOM, '#34184c', '#a03c58', '#f08848', '#ffd080')

/** An office tower whose left foot is at the point; `i` shifts the pattern of its lit windows. */
export function tower(g: Context, x: number, y: number, w: number, h: number, i: number): void {
  rect(g, '#2c1834', x, y - h, w, h)
  rect(g, '#7c3c48', x + w - 2, y - h, 2, h)
  rect(g, '#2c1834', x + 0.25 * w, y - h - 4, 0.4 * w, 4)
  for (let row = 0; row < 8; row++) {
    const col = (i + row) % 3 === 0 ? '#ffd070' : '#503050'
    for (let pane = 0; pane < 3; pane++) rect(g, col, x + w * (0.12 + 0.26 * pane), y - h + 6 + (row * (h - 8)) / 8, 0.19 * w, 3)
  }
}

/** The company's quarter at sunset, standing on the row `y`. */
export function sunsetTowers(g: Context, y: number): void {
  sunset(g)
  inRow(g, 6, 54, (x, i) => tower(g, x, y, 38, Math.round(76 + 64 * hx(i + 9, 3, 6)), i))
  floor(g, y, '#5c3040', '#241424')
  band(g, y, y + 1, '#d88858')
}

export const isLit = (lantern: number): boolean => (lantern + 30) % 3 !== 1

/** The court's lanterns hang from the row `y`; every third one is out. */
export function courtLanterns(g: Context, T: number, y: number): void {
  inRow(g, 16, 36, (x, i) => {
    const drop = y + (i % 2 ? 14 : 8)
    rect(g, '#2a1814', x - 0.5, -8, 1, drop)
    lanternR(g, x, drop, 1, T, i, isLit(i))
  })
}

export const gardenSky = (g: Context, horizon: number): void => band(g, -8, horizon, '#34143c', '#8c3860', '#f08c78')

/** The garden at dusk, with its ground from the row `y` down. */
export function garden(g: Context, y: number): void {
  gardenSky(g, y)
  floor(g, y - 1, '#2c3030', '#141018')
}

/** Roses in bloom on the row `y`, `n` to a stage's width. */
export function roseBed(g: Context, T: number, y: number, n: number): void {
  inRow(g, 160 / n, 320 / n, (x, i) => {
    const [bloom, top] = [x + sin(1.4 * T + i), y - 8 - 10 * hx(i + 9, 1, 4)]
    path(g, '#3c7044', 1.4, [x, y + 12, bloom, top])
    for (const side of [-1, 1]) ell(g, '#3c7044', x + 4 * side, top + 11 + 2 * side, 4.4, 1.8, -0.6 * side)
    placed(g, bloom, top, i, 1, () => rose(g, 0, 0, 6, i % 3 ? undefined : '#f0708c'))
  })
}

/** A shaft of light from the top of the stage to its foot, twenty to each side above and `half` below. */
export function wideBeam(g: Context, x: number, half: number, col: string, a: number): void {
  lighter(g, () => {
    for (const share of [1, 0.7, 0.4]) {
      poly(g, rgba(col, 0.4 * a), [x - 20 * share, -8, x + 20 * share, -8, x + half * share, BOTTOM, x - half * share, BOTTOM])
    }
  })
}

/** The guild's lecture hall at night, with its floor from the row `y` down. */
export function lectureHall(g: Context, y: number): void {
  band(g, -8, y, '#120e2c', '#2c2250')
  inRow(g, 14, 100, (x) => {
    rect(g, '#3c3264', x - 7, -8, 14, y)
    for (const flute of [-5, -1, 3]) rect(g, '#282048', x + flute, -8, 1.5, y)
  })
  band(g, y - 34, y, '#38243c', '#28182c')
  band(g, y - 36, y - 33, '#6c4c48')
  floor(g, y, '#44304c', '#18102a')
  inRow(g, 160, 30, (x) => path(g, '#1c1228', 1, [x, y, 160 + 1.7 * (x - 160), BOTTOM]))
}
