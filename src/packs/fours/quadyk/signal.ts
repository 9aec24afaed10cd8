// Quadyk on television: a young knight who saves whoever happens to stand there.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { counter, lanternR, rupagar } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, lerp, path, person, placed, planted, poly, rect, rgba, seg, shine, sm, vgrad } = Kit
const { sin, ceil } = Math

Kit.SHOWS.quadyk = [
  {
    key: 'patrol',
    ch: '23',
    len: 2.8,
    light: '#ffb0a0',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: patrol,
  },
  {
    key: 'teahouse',
    ch: 'AV',
    len: 3,
    light: '#ffc870',
    fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true },
    paint: teahouse,
  },
  { key: 'letter', ch: '', len: 3.6, light: '#ffd8a0', fx: { noise: 0.02, wobble: 0.15 }, paint: letter },
]

/** She carries a lady's parcel. */
function patrol(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  rupagar(g, T, 150)
  vgrad(g, 150, Kit.LH, [
    [0, '#c8a888'],
    [1, '#8a6a4a'],
  ])
  person(S, hero, 120, 206, 1.15)
  person(S, 'townswoman', 180, 206, 1.05, { flip: true })
  const hand = Kit.handIn(S, hero, 120, 206, 1.15)
  rect(g, '#8a5a2a', hand.x - 8, hand.y - 20, 28, 20)
  rect(g, '#6a4220', hand.x - 8, hand.y - 20, 28, 3)
  rect(g, '#0c1e5a', 0, 190, Kit.LW, 26)
  rect(g, '#e8c040', 0, 190, 8, 26)
  caption(g, 'ДОБРОЕ ДЕЛО ДНЯ', 14, 193, { size: 18 })
  const news = 'БЛОКИЛОС ПАТРУЛИРУЮТ БОЛЬШУЮ ЯРМАРКУ · НОВОБРАНЕЦ КВАДИК ·'
  Kit.ticker(g, news, 216, 18, t, 70, '#e8e8f0', '#10142a')
}

/** A tale of dragons, and then something on the counter begins to breathe steam. */
function teahouse(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.handheld(g, 2 * sin(2 * t), 2 * sin(2.6 * t), () => {
    bgLayer(g, 'channel quadyk teahouse', knights)
    for (let i = 0; i < 3; i++) lanternR(g, 116 + 62 * i, 10, 1.1, T, i, true)
    person(S, 'townsman', 258, 196, 1.1, { flip: true })
    counter(g, 160, 150, 180)
    kettle(g, 190, 150, t)
    const drawn = seg(t, 1.7, 1.85)
    planted(S, drawn ? lookWithout(hero, 'greatsword') : hero, 84, 212, 1.25, { v: { mood: drawn ? 'serious' : 'blank' } })
    if (drawn) sword(g, 104, 164, lerp(0, 1, drawn))
    const l = sm(seg(t, 1.2, 2))
    caption(g, '!', 84, 78 - 6 * l, { size: 28, align: 'center', col: '#ffe060', a: l })
  })
  if (t > 2) Kit.speech(g, 264, 70, 'Это чайник!', seg(t, 2, 2.1))
  caption(g, 'ДРОГВЕЛ', 12, 12, { size: 16, col: '#ffd890' })
  Kit.playing(g)
}

const PLUMES = ['#e84a3a', '#f0b840', '#5aa0e0', '#6ac070', '#c07ae0']

/** The five heroes of the tale hang on the wall. */
function knights(g: Context): void {
  Kit.wash(g, '#2a1410', '#4a2a1a')
  rect(g, '#6a3a24', 0, 190, Kit.LW, 50)
  rect(g, '#f0e0b8', 104, 52, 102, 42)
  for (const x of [100, 204]) rect(g, '#8a2a1a', x, 48, 6, 50)
  for (const [i, plume] of PLUMES.entries()) {
    const x = 116 + 18.5 * i
    poly(g, plume, [x - 7, 90, x + 7, 90, x + 4, 74, x - 4, 74])
    ell(g, '#5a6070', x, 70, 5, 6)
    rect(g, '#f0e0b8', x - 3, 69, 6, 2)
    ell(g, plume, x + 1, 62, 4, 3)
    rect(g, '#5a6070', x + 8, 64, 2, 24)
  }
}

function kettle(g: Context, x: number, y: number, t: number): void {
  Kit.ring(g, '#2a3a30', 3, x + 4, y - 24, 13)
  poly(g, '#3a7a5a', [x - 12, y - 10, x - 30, y - 28, x - 26, y - 32, x - 10, y - 20])
  ell(g, '#3a7a5a', x + 4, y - 12, 19, 13)
  ell(g, '#6ab088', x - 2, y - 17, 8, 4)
  ell(g, '#2a5a44', x + 4, y - 25, 9, 3)
  if (t > 1) Kit.smoke(g, t, x - 32, y - 34, 5, 22, '#f0f0f0', 0.8 * seg(t, 1, 1.3))
}

/** Out of the hand at the point; it has come down as `k` is 1. */
function sword(g: Context, x: number, y: number, k: number): void {
  placed(g, x, y, lerp(-0.6, 0.95, k), 1, () => {
    poly(g, '#e8ecf4', [-5, -10, 5, -10, 5, -62, 0, -70, -5, -62])
    rect(g, '#ff8a2a', -1.5, -58, 3, 46)
    rect(g, '#8a8e9c', -11, -11, 22, 5)
    rect(g, '#5a3420', -2, -8, 4, 16)
  })
  ell(g, '#f0c8a8', x, y, 4, 4)
}

const GREETING = 'Мамочка, папа!'

/** The book says that a knight doesn't lie. */
function letter(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel quadyk room', room)
  person(S, lookWithout(hero, 'greatsword'), 66, 196, 1.4, { v: { mood: t < 2.3 ? 'smile' : 'pout' } })
  bgLayer(g, 'channel quadyk desk', desk)
  placed(g, 102, 122, -0.03, 1, () => {
    rect(g, 'rgba(20, 8, 0, 0.4)', 4, 5, 168, 100)
    rect(g, '#f2ecd8', 0, 0, 168, 100)
    const ink = { size: 19, col: '#2a1a10', shadow: false } as const
    const greeting = Kit.typed(GREETING, seg(t, 0.3, 1.4))
    caption(g, greeting, 12, 10, ink)
    if (t <= 1.8) {
      quill(g, 14 + Kit.textWidth(g, greeting, 19), 28)
      return
    }
    caption(g, 'Караулила', 12, 40, ink)
    const w = ceil(Kit.textWidth(g, 'Караулила', 19))
    const k = seg(t, 2, 2.25)
    if (k) path(g, '#c8302a', 3, [8, 53, 8 + (w + 8) * k, 53 - 3 * k])
    if (t > 2.4) caption(g, 'Проспала', 34, 68, { ...ink, col: '#c8302a' })
    if (t > 2.4) quill(g, 38 + Kit.textWidth(g, 'Проспала', 19), 86)
    else quill(g, 10 + (w + 8) * k, 54)
  })
  shine(g, 288, 92, 90, '#ffc870', 0.5)
}

function room(g: Context): void {
  Kit.wash(g, '#3a2618', '#1e140c')
  placed(g, 20, 150, 0.1, 1.6, () => {
    poly(g, '#e8ecf4', [-6, 0, 6, 0, 6, -64, -6, -64])
    rect(g, '#ff8a2a', -1.5, -62, 3, 60)
    rect(g, '#8a2a1a', -13, -68, 26, 5)
    rect(g, '#5a3420', -2.5, -82, 5, 15)
  })
  rect(g, '#101c3a', 190, 18, 60, 66)
  for (const [x, y] of [
    [200, 30],
    [232, 44],
    [214, 62],
  ])
    rect(g, '#ffffff', x, y, 2, 2)
  rect(g, '#5a3a24', 218, 18, 4, 66)
  rect(g, '#5a3a24', 186, 84, 68, 4)
}

function desk(g: Context): void {
  vgrad(g, 140, Kit.LH, [
    [0, '#7a5232'],
    [1, '#4a2e1c'],
  ])
  rect(g, '#8a6240', 0, 138, Kit.LW, 4)
  rect(g, '#8a8a92', 285, 92, 6, 58)
  ell(g, '#5a5a64', 288, 150, 16, 5)
  poly(g, '#e8d8a0', [264, 94, 312, 94, 302, 68, 274, 68])
  ell(g, '#fff4c8', 288, 94, 20, 3)
}

/** Its nib is on the point. */
const quill = Kit.thing((g) => {
  path(g, '#2a1a10', 2, [0, 0, 8, -12])
  poly(g, '#ffffff', [7, -10, 14, -34, 26, -44, 24, -24, 14, -12])
  path(g, rgba('#8a8a9a', 0.8), 1, [8, -12, 23, -40])
})
