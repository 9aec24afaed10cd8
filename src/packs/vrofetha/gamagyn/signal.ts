// Gamagyn on television: she charges for cats, for photographs and, since she was little, for sunlight.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, hx, lerp, lighter, path, person, placed, planted, poly, rect, rgba, seg, shine, sm, vgrad } = Kit
const { sin, floor, PI } = Math

Kit.SHOWS.gamagyn = [
  {
    key: 'ad',
    ch: '09',
    len: 2.8,
    light: '#ff9ac8',
    fx: { noise: 0.07, ghost: 0.2, chroma: 1, wobble: 0.4, hum: 0.6 },
    paint: ad,
  },
  {
    key: 'news',
    ch: '14',
    len: 3,
    light: '#a8c0ff',
    fx: { noise: 0.06, ghost: 0.15, chroma: 1, wobble: 0.3 },
    paint: news,
  },
  { key: 'sun', ch: '', len: 3.6, light: '#ffe0a0', fx: { noise: 0.02, wobble: 0.15 }, paint: sun },
]

const WINE = '#5a1030'

/** She finds cats. Or else. */
function ad(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  vgrad(g, 0, Kit.LH, [
    [0, '#ff7ab8'],
    [1, '#c84a8a'],
  ])
  for (let i = 0; i < 9; i++) rect(g, 'rgba(255, 255, 255, 0.08)', 40 * i - ((30 * t) % 40), 0, 18, Kit.LH)
  bunnyLogo(g, 268, 70, 1.6, '#f4f4f6')
  caption(g, 'ВРОФЕТА', 14, 14, { size: 24, col: '#fff4c0', shadow: WINE })
  caption(g, 'НАЙДЁМ КОТА', 116, 64, { size: 20, shadow: WINE, a: seg(t, 0.3, 0.5) })
  caption(g, 'ИЛИ ОТОМСТИМ', 116, 92, { size: 20, shadow: WINE, a: seg(t, 0.9, 1.1) })
  if (t > 1.6 && floor(4 * t) % 2 === 0) {
    rect(g, '#ffe040', 112, 128, 196, 30)
    caption(g, 'БЫЛА БЫ ЦЕНА!', 210, 133, { size: 20, align: 'center', col: WINE, shadow: false })
  }
  ell(g, '#5a1a3a', 62, 150, 50, 66)
  ell(g, '#7a2a52', 62, 150, 44, 60)
  const free = lookWithout(hero, 'mechcase')
  person(S, free, 62, 214, 1.25)
  const hand = Kit.handIn(S, free, 62, 214, 1.25)
  placed(g, hand.x, hand.y, 0, 1, () => {
    rect(g, '#2e2e34', -15, 2, 30, 22)
    ell(g, '#c8a050', 0, 13, 6, 6)
    ell(g, '#2e2e34', 0, 13, 4, 4)
  })
  rect(g, '#1a1a22', 0, 214, Kit.LW, 26)
  caption(g, 'ТЕЛ. 2-15-33', 14, 217, { size: 18, col: '#ff9ac8' })
}

/** The agency's rabbit. */
function bunnyLogo(g: Context, x: number, y: number, s: number, col: string): void {
  const ink = '#1a1a22'
  placed(g, x, y, 0, s, () => {
    for (const d of [-1, 1]) {
      poly(g, col, [4 * d, -8, 10 * d, -30, 15 * d, -28, 11 * d, -6])
      poly(g, '#f2a0b8', [6.5 * d, -10, 10.5 * d, -25, 12 * d, -24, 9.5 * d, -9])
    }
    ell(g, col, 0, 0, 14, 12)
    for (const d of [-1, 1]) ell(g, ink, 5 * d, -2, 2, 2.4)
    poly(g, ink, [-2, 3, 2, 3, 0, 5])
  })
}

/** The row where the studio's monitor begins. */
const MONITOR = 60

/** A speed camera has caught her smile, and that one costs extra. */
function news(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel gamagyn studio', studio)
  placed(g, 0, MONITOR, 0, 1, () => {
    Kit.clip(g, 166, 4, 144, 102, () => {
      for (let i = 0; i < 7; i++) rect(g, '#e8d070', 170 + 26 * i - ((60 * t) % 26), 96, 14, 3)
      const x = 232 + 1.5 * sin(9 * t)
      car(S, hero, x)
      path(g, '#ff3a3a', 2, [x - 35, 28, x + 3, 28, x + 3, 60, x - 35, 60, x - 35, 27])
      Kit.flash(g, '#ffffff', 0.8 * (1 - seg(t, 0.3, 0.6)))
    })
    caption(g, '140 КМ/Ч', 170, 6, { size: 16, col: '#ff5a5a', a: 1 - seg(t, 1.4, 1.5) })
    Kit.speech(g, 238, -12, 'С улыбкой — 250!', seg(t, 1.5, 1.7), -18)
  })
  Kit.anchorDesk(S, 'townswoman', 'НОВОСТИ ЛАЙКЛОКС')
  Kit.ticker(g, 'ВОДИТЕЛЬ БЕЗ ПРАВ СНОВА ОТОРВАЛСЯ ОТ ПОГОНИ   ', 214, 26, t, 70, '#5a0e1a', '#ffffff')
}

function studio(g: Context): void {
  Kit.wash(g, '#2a3a68', '#141c3a')
  for (let i = 0; i < 5; i++) rect(g, '#33457a', 8 + 32 * i, 0, 14, 150)
  rect(g, '#0a0e18', 234, MONITOR, 8, 150)
  rect(g, '#0a0e18', 164, MONITOR, 148, 108)
  rect(g, '#d83a3a', 164, MONITOR, 148, 3)
  rect(g, '#1c2440', 166, MONITOR + 4, 144, 102)
  rect(g, '#3a3e4a', 166, MONITOR + 76, 144, 30)
}

/** Her car with its middle at `x`; she is at the wheel. */
function car(S: Kit.CineStage, hero: Kit.Look, x: number): void {
  const { g } = S
  poly(g, '#f06aa0', [x - 46, 60, x - 38, 24, x + 30, 24, x + 44, 60])
  rect(g, '#9ab8d8', x - 32, 30, 32, 28)
  rect(g, '#9ab8d8', x + 6, 30, 22, 28)
  Kit.clip(g, x - 32, 30, 32, 28, () => S.bust(hero, x - 16, 64, 38, { v: { closed: true, mood: 'smile' } }))
  rect(g, '#f06aa0', x - 58, 56, 120, 26)
  rect(g, '#ffb0d0', x - 58, 56, 120, 3)
  ell(g, '#fff0b0', x - 55, 66, 4, 5)
  for (const wheel of [x - 34, x + 36]) {
    ell(g, '#101016', wheel, 82, 11, 11)
    ell(g, '#8a8e9c', wheel, 82, 5, 5)
  }
}

/** How the business began. */
function sun(S: Kit.CineStage): void {
  const { g, t } = S
  bgLayer(g, 'channel gamagyn shelter', shelter)
  const k = sm(seg(t, 0.4, 1.4))
  const [x, y] = [lerp(200, 74, k), lerp(140, 60, k)]
  lighter(g, () => {
    poly(g, 'rgba(255, 224, 150, 0.18)', [236, 40, 270, 40, 208, 146, 194, 140])
    if (k) poly(g, rgba('#fff0b0', 0.22 * k), [196, 140, 204, 144, x + 16, y + 10, x - 16, y + 10])
  })
  placed(g, 12, 152, 0, 1.9, () => Kit.bed(g, 0, 0, 66, '#8a6a4a'))
  if (k) {
    shine(g, x, y, 34 * k, '#fff2b0', 0.8)
    lighter(g, () => ell(g, rgba('#fff8d8', k), x, y, 13, 11))
  }
  smile(g, 39, 141, seg(t, 1.6, 2))
  planted(S, 'kid', 188, 222, 1.45, { flip: true, v: { hair: '#f2a0b2', hairHi: '#ffc8d4', sex: 'f', back: 'twin' } })
  rect(g, '#c8d4e0', 192, 134, 13, 17)
  rect(g, '#f8fcff', 194, 136, 9, 13)
  shine(g, 198, 142, 16, '#fff8d0', 0.6)
  Kit.speech(g, 186, 86, 'Минута — конфета.', seg(t, 2.3, 2.5), 4)
  lighter(g, () => {
    for (let i = 0; i < 10; i++) {
      ell(g, 'rgba(255, 240, 200, 0.5)', 210 + 70 * hx(i, 2, 9), 40 + ((8 * t + 60 * hx(i, 3, 9)) % 60), 1.4, 1.4)
    }
  })
}

function shelter(g: Context): void {
  rect(g, '#4a4250', 0, 0, Kit.LW, 170)
  for (let x = 0; x < Kit.LW; x += 32) rect(g, '#3e3744', x, 0, 2, 170)
  rect(g, '#2e2834', 0, 170, Kit.LW, 70)
  rect(g, '#6a5c6c', 0, 168, Kit.LW, 3)
  rect(g, '#6a5c6c', 206, 16, 98, 88)
  vgrad(
    g,
    20,
    100,
    [
      [0, '#ffd890'],
      [1, '#f0a860'],
    ],
    210,
    90,
  )
  rect(g, '#6a5c6c', 253, 20, 4, 80)
  rect(g, '#6a5c6c', 210, 56, 90, 4)
}

/** The face of the child in bed, once it has seen the light. */
function smile(g: Context, x: number, y: number, a: number): void {
  if (!a) return
  g.save()
  g.globalAlpha *= a
  for (const side of [-1, 1]) ell(g, '#2a1a14', x + 5.5 * side, y - 1, 2, 2.6)
  Kit.arc(g, '#8a3a30', 2, x, y + 2, 5, 5, 0.3, PI - 0.3)
  g.restore()
}
