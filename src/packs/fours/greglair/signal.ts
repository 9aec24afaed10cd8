// Greglair on television: she is asleep, and leading.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { tile } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lerp, path, person, planted, poly, rect, seg, shine, sm } = Kit
const { sin, floor, min, PI } = Math

Kit.SHOWS.greglair = [
  {
    key: 'tournament',
    ch: '60',
    len: 2.8,
    light: '#80ffb0',
    fx: { noise: 0.06, ghost: 0.16, chroma: 1, wobble: 0.4 },
    paint: tournament,
  },
  { key: 'rules', ch: 'AV', len: 3, light: '#ffe8a0', fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true }, paint: rules },
  { key: 'nap', ch: '', len: 3.6, light: '#ffd8a0', fx: { noise: 0.02, wobble: 0.15 }, paint: nap },
]

/** She wins lying down, and nobody dares to wake her. */
function tournament(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel greglair hall', hall)
  const lost = t > 2
  for (const [who, x] of [
    ['townswoman', 204],
    ['townsman', 258],
  ] as const)
    person(S, who, x, 200, 1.15, { flip: true, v: lost ? { mouth: 'open', mood: 'blank' } : { mood: 'serious' } })
  if (lost) surrender(g, 280, lerp(150, 128, eOut(seg(t, 2, 2.25))), t)
  rect(g, '#2a6a3a', 112, 144, 200, 56)
  rect(g, '#4a9a5a', 112, 144, 200, 4)
  for (let i = 0; i < 6; i++) {
    const k = seg(t, 0.2 + 0.28 * i, 0.5 + 0.28 * i)
    if (k) tile(g, lerp(110, 142 + 29 * i, k), lerp(170, 158, k) - 46 * sin(PI * k), 1.6, i, 2 * PI * k)
  }
  rect(g, '#6a4226', 4, 202, 186, 8)
  ell(g, '#e8d0d8', 36, 190, 30, 15)
  person(S, hero, 178, 184, 1.6, { rot: -PI / 2, v: { closed: true } })
  Kit.snores(g, t, 62, 134, '#d8ffe0')
  rect(g, '#0a1a10', 84, 14, 130, 62)
  rect(g, '#3a9a64', 84, 14, 130, 3)
  caption(g, 'СЧЁТ', 149, 22, { size: 15, align: 'center', col: '#9affc0', shadow: false })
  caption(g, String(min(60, floor(60 * seg(t, 0.4, 2)))), 149, 41, { size: 30, align: 'center', shadow: false })
  rect(g, '#0c1e5a', 0, 212, Kit.LW, 28)
  caption(g, 'КУВАРН: ТУРНИР', 12, 217, { size: 17 })
}

function hall(g: Context): void {
  Kit.wash(g, '#0c2418', '#245038')
  for (let i = 0; i < 8; i++) rect(g, '#12301f', 42 * i, 0, 20, 196)
  rect(g, '#12261a', 0, 196, Kit.LW, 44)
}

/** A white flag in the hand at the point. */
function surrender(g: Context, x: number, y: number, t: number): void {
  const wave = 3 * sin(9 * t)
  rect(g, '#c8a070', x - 1, y - 42, 3, 46)
  poly(g, '#ffffff', [x + 2, y - 42, x + 14, y - 40 + wave, x + 26, y - 42, x + 26, y - 24, x + 14, y - 22 + wave, x + 2, y - 24])
  ell(g, '#f0c8a8', x, y, 4.5, 4.5)
}

const RULES = ['НОЛЬ ИНИЦИАТИВЫ', 'НОЛЬ ОТКАЗОВ', 'НОЛЬ ОТВЕТСТВ.']

/** The third rule was too long to stay awake for. */
function rules(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const doze = sm(seg(t, 1.9, 2.5))
  Kit.handheld(g, 2 * sin(2.2 * t), 2 * sin(1.8 * t), () => {
    bgLayer(g, 'channel greglair class', classroom)
    for (const [i, rule] of RULES.entries()) {
      caption(g, rule, 20, 36 + 32 * i, { size: 17, col: '#f2f2e0', a: seg(t, 0.3 + 0.6 * i, 0.5 + 0.6 * i), shadow: false })
    }
    const end = 22 + Kit.textWidth(g, RULES[2], 17)
    const trail = [end, 113, end + 8, 116, end + 13, 126, end + 15, 138, end + 18, 150, end + 19, 166]
    if (doze) Kit.chalk(g, trail, doze, '#f2f2e0', 3)
    planted(S, hero, 256, 208, 1.45, { flip: true, rot: -0.16 * doze, v: doze ? { closed: true } : { mood: 'lazy' } })
    if (doze === 1) Kit.snores(g, t, 222, 66)
  })
  caption(g, 'РАБОТА В УДОВОЛЬСТВИЕ', 12, 194, { size: 16, col: '#bfffd0' })
  Kit.playing(g)
}

function classroom(g: Context): void {
  Kit.wash(g, '#3a5a40', '#2a4030')
  rect(g, '#6a4a2c', 6, 20, 212, 154)
  rect(g, '#1a3a24', 11, 25, 202, 144)
  rect(g, '#8a6238', 6, 172, 212, 5)
  rect(g, '#20301f', 0, 200, Kit.LW, 40)
}

const SPINES = ['#7a3a2a', '#2a4a6a', '#5a5a3a', '#3a6a4a']
const PILE = ['#3a6a4a', '#8a3a2a', '#3a6a4a', '#c8a050']

/** The archive is open, and hard at work. */
function nap(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel greglair archive', archive)
  const breath = sin(PI * t)
  shine(g, 200, 110, 110, '#ffd8a0', 0.28)
  for (const [i, col] of PILE.entries()) Kit.book(g, 242, 162 - 9 * i, 60, 8, col, i % 2 ? 0.03 : -0.03)
  person(S, hero, 64, 150, 1.8, { rot: PI / 2 - 0.09, v: { closed: true } })
  const top = 126 - 2 * breath
  poly(g, '#3a8a68', [50, 166, 54, 142, 100, top + 4, 150, top, 168, top + 4, 172, 166])
  for (const x of [76, 106, 136]) poly(g, '#8ad0a8', [x, 166, x + 2, top + 10 - 0.06 * x, x + 8, top + 9 - 0.06 * x, x + 7, 166])
  tile(g, 146, top - 10, 1.5, 2, 0.06)
  Kit.snores(g, t, 226, 84)
  rect(g, '#f2e8d0', 46, 186, 228, 30)
  rect(g, '#3a9a64', 46, 186, 228, 4)
  caption(g, 'ТИХО! АРХИВ РАБОТАЕТ', 160, 195, { size: 16, align: 'center', col: '#3a2a1a', shadow: false })
}

function archive(g: Context): void {
  Kit.wash(g, '#2a2014', '#1c140e')
  for (let row = 0; row < 3; row++) {
    for (let i = 0; i < 24; i++) {
      const short = 4 * ((7 * i) % 3)
      rect(g, SPINES[(row + i) % 4], 4 + 14 * i, 10 + 38 * row + short, 12, 32 - short)
    }
    rect(g, '#5a3a24', 0, 42 + 38 * row, Kit.LW, 4)
  }
  rect(g, '#5a3a24', 0, 168, Kit.LW, 72)
  rect(g, '#8a6040', 0, 166, Kit.LW, 4)
  path(g, '#4a2e1c', 2, [20, 176, 300, 176, 300, 230, 20, 230, 20, 175])
}
