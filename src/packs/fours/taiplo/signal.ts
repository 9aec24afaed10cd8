// Taiplo on television: a broker who sells anything but one thing.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { counter, fan, lanternR, rupagar, stamp } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lerp, path, person, placed, planted, poly, rect, rgba, seg, shine, vgrad } = Kit
const { sin } = Math

Kit.SHOWS.taiplo = [
  {
    key: 'fair',
    ch: '25',
    len: 2.8,
    light: '#ffd080',
    fx: { noise: 0.06, ghost: 0.16, chroma: 1, wobble: 0.4 },
    paint: fair,
  },
  {
    key: 'deal',
    ch: '38',
    len: 3,
    light: '#a0e0ff',
    fx: { noise: 0.06, ghost: 0.12, chroma: 1, wobble: 0.5, hum: 0.6 },
    paint: deal,
  },
  { key: 'tail', ch: '', len: 3.6, light: '#ffd0a0', fx: { noise: 0.02, wobble: 0.15 }, paint: tail },
]

const GOODS = ['#3a8a6a', '#e8c070', '#c84a3a', '#5a7ab0']

/** A fifth off everything, and what it is off is for her to say. */
function fair(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  rupagar(g, T, 140, ['#f2c8a0', '#f8e4c8', '#e0e8d0'])
  vgrad(g, 140, Kit.LH, [
    [0, '#b89a7a'],
    [1, '#7a5a3a'],
  ])
  counter(g, 150, 160, 170)
  for (const [i, col] of GOODS.entries()) {
    const x = 150 + ((48 * i + 60 * t) % 200)
    rect(g, col, x, 140, 26, 20)
    caption(g, '−20%', x + 13, 124, { size: 11, align: 'center', col: '#c8302a', shadow: false })
  }
  const waves = { pose: 'reach' } as const
  person(S, lookWithout(hero, 'fan'), 80, 206, 1.2, waves)
  const hand = Kit.handIn(S, hero, 80, 206, 1.2, waves)
  const swing = 0.3 * sin(3 * t)
  fan(g, hand.x, hand.y, 16, -2.6 + swing, -1.2 + swing, '#e8d8a8', '#d8b050')
  rect(g, '#7a1a1a', 0, 0, 230, 30)
  caption(g, 'БОЛЬШАЯ ЯРМАРКА', 10, 5, { size: 18, col: '#ffe8a0' })
}

/** She sells water to a fish. */
function deal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel taiplo office', office)
  person(S, lookWithout(hero, 'fan'), 78, 208, 1.35, { v: { mood: t < 1.6 ? 'sly' : 'smile' } })
  Kit.fishman(g, 244, 206, 1.5)
  for (let i = 0; i < 4; i++) {
    const p = (0.8 * t + i / 4) % 1
    Kit.ring(g, rgba('#bfefff', 1 - p), 1.5, 226 + 3 * sin(5 * p + i), 112 - 40 * p, 3 + 3 * p)
  }
  rect(g, '#7a5236', 50, 170, 220, 12)
  rect(g, '#a0704c', 50, 170, 220, 3)
  for (const x of [62, 250]) rect(g, '#5a3a24', x, 182, 8, 40)
  placed(g, 164, 152, 0, 1, () => {
    poly(g, '#f4ecd4', [-25, -20, 25, -20, 28, 18, -28, 18])
    for (let i = 0; i < 4; i++) rect(g, '#a89878', -18, -14 + 7 * i, i % 2 ? 28 : 36, 2)
  })
  const s = eOut(seg(t, 1.6, 1.8))
  stamp(g, 164, 152, lerp(2, 0.8, s), 'ДА', s, '#c8302a')
  bottle(g, lerp(108, 218, eOut(seg(t, 2, 2.4))), 170)
  caption(g, 'СДЕЛКА ВЕКА', 12, 12, { size: 18, col: '#bfe8ff' })
}

function office(g: Context): void {
  Kit.wash(g, '#0a2030', '#1c4450')
  rect(g, '#0e2a34', 0, 206, Kit.LW, 34)
  rect(g, '#123848', 116, 44, 88, 62)
  rect(g, '#3a8aa8', 120, 48, 80, 54)
  poly(g, '#2a6a8a', [120, 76, 140, 70, 160, 78, 180, 70, 200, 76, 200, 102, 120, 102])
}

const paintedBottle = Kit.thing((g) => {
  rect(g, '#3a6ab0', -5, -54, 10, 6)
  rect(g, '#a8dcf4', -4, -48, 8, 8)
  poly(g, '#a8dcf4', [-4, -42, 4, -42, 19, -34, 19, 0, -19, 0, -19, -34])
})

function bottle(g: Context, x: number, y: number): void {
  paintedBottle(g, x, y)
  rect(g, '#58b0e8', x - 17, y - 28, 34, 26)
  rect(g, '#ffffff', x - 27, y - 25, 54, 17)
  caption(g, 'ВОДА', x, y - 23, { size: 13, align: 'center', col: '#2a4a8a', shadow: false })
}

/** Everything in the room has a price, and so has what she combs, but not for you. */
function tail(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  bgLayer(g, 'channel taiplo room', room)
  lanternR(g, 262, 56, 1.8, T, 0, true)
  shine(g, 250, 80, 110, '#ff9a50', 0.3)
  const w = 3 * sin(1.5 * t)
  const calm = lookWithout(lookWithout(hero, 'fan'), 'foxtail')
  planted(S, calm, 84, 216, 1.4, { v: { mood: 'gentle', closed: t % 2.2 > 1.1 } })
  brush(g, w)
  for (const [i, price] of ['7', '12', '40'].entries()) ware(g, 212 + 38 * i, 160, GOODS[i], price)
  tag(g, 160 + w, 156)
  const k = (0.9 * t) % 1
  const [x, y] = [148 + w + 10 * sin(3 * k), 130 + 48 * k]
  path(g, '#f0c8a8', 6, [98, 150, 114, 152 + 10 * k, x - 8, y])
  rect(g, '#5a3a1a', x - 10, y - 3, 22, 6)
  for (let i = 0; i < 6; i++) rect(g, '#5a3a1a', x - 9 + 4 * i, y + 3, 2, 6)
}

const TAIL = [-3, 4, 9, 15, 16, 16, 21, 11, 23, 3, 22.4, -6, 19, -14, 14.6, -20, 15.4, -12, 13, -6, 11, 1, 4, -2]
const TIP = [11.6, -3.5, 14.6, -8, 17, -4, 19, -8, 21, -4, 23, -7, 22.4, -8, 19, -14, 14.6, -20, 15.4, -12, 13, -6]

/** Her own tail, brought forward to be seen to. */
function brush(g: Context, w: number): void {
  placed(g, 92, 168, 0.02 * w, 3.4, () => {
    path(g, '#8a5428', 1.6, [...TAIL, ...TAIL.slice(0, 4)])
    poly(g, '#c88c50', TAIL)
    poly(g, '#f8ecd0', TIP)
    path(g, '#e0ac70', 1.4, [10, 9, 15, 10, 18, 6, 19, 0])
  })
}

function ware(g: Context, x: number, y: number, col: string, price: string): void {
  rect(g, col, x - 12, y - 16, 24, 16)
  rect(g, rgba('#ffffff', 0.25), x - 12, y - 16, 24, 3)
  rect(g, '#f4ecd4', x - 11, y + 1, 22, 17)
  caption(g, price, x, y + 2, { size: 14, align: 'center', col: '#2a1a10', shadow: false })
}

function tag(g: Context, x: number, y: number): void {
  path(g, '#c8303a', 2, [x, y, x + 18, y - 2, x + 34, y - 28])
  poly(g, '#f4ecd4', [x + 28, y - 28, x + 38, y - 40, 314, y - 40, 314, y - 16, x + 38, y - 16])
  ell(g, '#5a3a24', x + 36, y - 28, 2.5, 2.5)
  caption(g, 'НЕ ПРОДАЁТСЯ', (x + 40 + 314) / 2, y - 35, { size: 13.5, align: 'center', col: '#c8302a', shadow: false })
}

function room(g: Context): void {
  Kit.wash(g, '#2e1e14', '#1e140e')
  rect(g, '#5a3a24', 0, 176, Kit.LW, 64)
  rect(g, '#7a5034', 0, 176, Kit.LW, 2)
  rect(g, '#6a4228', 190, 160, 120, 8)
  for (const x of [198, 296]) rect(g, '#4a2c1a', x, 168, 7, 34)
}
