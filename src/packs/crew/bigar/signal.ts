// Bigar on television: a lieutenant of the star troops who can't walk past a sword.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, hx, path, person, placed, poly, rect, rgba, ring, seg, addGlow, vgrad } = Kit
const { sin, cos, round, PI } = Math

Kit.SHOWS.bigar = [
  {
    key: 'review',
    ch: '15',
    len: 2.8,
    light: '#80c8ff',
    fx: { noise: 0.07, ghost: 0.2, chroma: 1, wobble: 0.4 },
    paint: review,
  },
  {
    key: 'shop',
    ch: '22',
    len: 2.8,
    light: '#ffc040',
    fx: { noise: 0.06, chroma: 2, wobble: 0.4, hum: 0.5 },
    paint: shop,
  },
  { key: 'dossier', ch: '31', len: 3, light: '#ffb040', fx: { noise: 0.05, wobble: 0.3, hum: 0.6 }, paint: dossier },
  { key: 'room', ch: '', len: 3.6, light: '#c8d8ff', fx: { noise: 0.02, wobble: 0.15 }, paint: room },
]

const GOLD = '#f0c048'
const STEEL = '#c8d8ec'
const JADE = '#8ad8b0'
const ROSE = '#f0a0b0'

/** A sword with its guard at the point. */
function blade(g: Context, x: number, y: number, len: number, rot: number, col: string, w: number): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, '#6a4024', -12, -1.5, 12, 3)
    poly(g, col, [0, -w, len - 2 * w, -w, len, 0, len - 2 * w, w, 0, w])
    rect(g, rgba('#ffffff', 0.6), 2, -0.5, len - 2 * w, 1)
    rect(g, GOLD, -2, -w - 3, 4, 2 * w + 6)
  })
}

/** The troops stand in rows, and his swords circle. */
function review(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#060c28', '#20346c')
  for (let i = 0; i < 40; i++) {
    rect(g, rgba('#ffffff', 0.4 + 0.6 * hx(i, 3, 90)), round(Kit.LW * hx(i, 1, 90)), round(150 * hx(i, 2, 90)), 2, 2)
  }
  for (let i = 0; i < 5; i++) junk(g, ((72 * i + 12 * t) % 360) - 20, 54 + 22 * (i % 2), 0.8 + 0.1 * i)
  rect(g, '#5a1824', 96, 162, 128, 60)
  rect(g, GOLD, 92, 160, 136, 5)
  person(S, hero, 160, 162, 1.3)
  for (let i = 0; i < 5; i++) {
    const a = 2.2 * t + (2 * PI * i) / 5
    const [x, y] = [160 + 60 * cos(a), 100 + 22 * sin(a)]
    addGlow(g, x, y, 20, '#80c8ff', 0.4)
    blade(g, x, y, 26, a + PI / 2, '#c8ecff', 2.5)
  }
  for (let i = 0; i < 9; i++) soldier(g, 12 + 37 * i, 186 + 6 * (i % 2))
  caption(g, 'СМОТР ЗВЁЗДНЫХ ВОЙСК', 12, 14, { size: 15, col: '#c8e8ff' })
  Kit.lowerThird(g, 'ЛЕЙТЕНАНТ БИГАР · ГРЕТАКС', 207, { size: 15, band: '#5a1420', edge: GOLD })
}

const soldier = Kit.thing((g) => {
  Kit.fan(g, 0, 0, 1.2, '#2a2028', '#7a2030')
  rect(g, GOLD, -15, 13, 30, 3)
  poly(g, '#3a4258', [-12, 1, -10, -10, 0, -15, 10, -10, 12, 1])
  rect(g, GOLD, -1.5, -21, 3, 8)
})

const paintedJunk = Kit.prop((g) => {
  poly(g, '#3a2434', [-18, 0, 22, -2, 14, 8, -14, 8])
  rect(g, '#8a6a4a', -1, -24, 2, 24)
  poly(g, '#e8dcc8', [2, -24, 16, -4, 2, -4])
  poly(g, '#c8b8a0', [-2, -20, -14, -4, -2, -4])
})

/** A sail-ship that flies to the right. */
function junk(g: Context, x: number, y: number, s: number): void {
  addGlow(g, x - 18 * s, y + 3 * s, 14 * s, '#60b0ff', 0.8)
  paintedJunk(g, x, y, { s })
}

const WARES = [
  ['Остроцвет', 36, 70, 3, STEEL],
  ['Тальник', 112, 64, 4, JADE],
  ['Кроволист', 188, 58, 5, ROSE],
] as const

/** Two at the price of two: his purse has no chance. */
function shop(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#c8242c', '#7a1018')
  for (let i = 0; i < 6; i++) ring(g, rgba('#ffd060', 0.25), 4, 160, 110, 30 * i + ((30 * t) % 30))
  const amount = round(1200 - 1200 * seg(t, 0.4, 2.4))
  for (const [name, x, len, w, col] of WARES) {
    poly(g, '#4a1014', [x - 22, 176, x + 22, 176, x + 16, 164, x - 16, 164])
    rect(g, GOLD, x - 16, 162, 32, 3)
    blade(g, x, 148, len, -PI / 2, col, w)
    caption(g, name, x, 179, { size: 13, align: 'center', col: '#ffe8b0' })
  }
  person(S, hero, 274, 192, 1.2)
  burst(g, 196, 76, 1 + 0.1 * sin(10 * t))
  caption(g, 'КОМИССИЯ ПО РЕМЁСЛАМ', 12, 14, { size: 16, shadow: '#4a060c' })
  rect(g, '#2c080c', 0, 204, Kit.LW, 36)
  caption(g, 'ЗВОНИТЕ!', 12, 210, { size: 17, col: '#ffe040' })
  const purse = `${inLang('кошелёк: ')}${amount}${inLang(' кр.')}`
  caption(g, purse, 308, 211, { size: 16, align: 'right', col: amount ? '#ffe8b0' : '#ff5040' })
}

function burst(g: Context, x: number, y: number, s: number): void {
  placed(g, x, y, -0.2, s, () => {
    const points: number[] = []
    for (let i = 0; i < 32; i++) {
      const r = i % 2 ? 26 : 36
      points.push(r * cos((i * PI) / 16), r * sin((i * PI) / 16))
    }
    poly(g, '#ffe040', points)
    const words = { size: 15, align: 'center', col: '#c81820', shadow: false } as const
    caption(g, 'КУПИ', 0, -16, words)
    caption(g, 'ДВА!', 0, 0, words)
  })
}

const AMBER = '#ffb040'
const ROWS = [
  ['ИМЯ', 'БИГАР'],
  ['ЗВАНИЕ', 'ЛЕЙТЕНАНТ'],
  ['ЗАЧИСЛЕН', 'РЕБЁНКОМ'],
  ['РОДИТЕЛИ', 'НЕИЗВЕСТНО'],
] as const

/** The archive knows little, but somebody has signed for him. */
function dossier(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  path(g, '#7a4c10', 2, [8, 8, 312, 8, 312, 232, 8, 232, 8, 7])
  const plain = { col: AMBER, shadow: false } as const
  caption(g, 'АРХИВ БЛОКИЛОС', 20, 18, { ...plain, size: 15 })
  rect(g, AMBER, 20, 40, 280, 1)
  rect(g, '#4a3010', 20, 54, 80, 80)
  rect(g, '#c0c0c0', 24, 58, 72, 72)
  S.bust(hero, 60, 130, 72)
  Kit.toned(g, AMBER, 24, 58, 72, 72)
  for (const [i, [label, value]] of ROWS.entries()) {
    const from = 0.3 + 0.5 * i
    if (t < from) continue
    const y = 52 + 36 * i
    const k = seg(t, from, from + 0.4)
    caption(g, `${inLang(label)}:`, 116, y, { ...plain, size: 14, col: '#c07c20' })
    const cursor = k < 1 && Kit.blink(t, 8) ? '█' : ''
    caption(g, Kit.typed(value, k) + cursor, 116, y + 15, { ...plain, size: 17, col: i === 3 ? '#ffe0a8' : AMBER })
  }
  if (t > 2.4) caption(g, 'ПОРУЧИТЕЛЬ: ГЕНЕРАЛ КЛЕХОГИТ', 160, 197, { ...plain, size: 15, align: 'center' })
  if (Kit.blink(t)) rect(g, AMBER, 20, 212, 10, 14)
}

const TINTS = [STEEL, JADE, ROSE]
const HOLDS = Kit.poseOf([0, 0, [0, 0], [44, 44], [0, 0], [0, 0]], 'holds a sword')

/** Eighteen swords hang on the wall; for supper there is a note. */
function room(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel bigar room', bedroom)
  placed(g, 266, 160, 0.08, 1, () => {
    const ink = { col: '#2a3058', shadow: false } as const
    caption(g, 'На еду.', 0, -17, { ...ink, size: 17, align: 'center' })
    caption(g, '— Клехогит', 36, 4, { ...ink, size: 13, align: 'right' })
  })
  person(S, hero, 120, 210, 1.15, { pose: HOLDS, v: Kit.unarmed({ look: hero }) })
  const [x, y, rot] = [150, 160, -0.15]
  blade(g, x, y, 70, rot, '#e0ecff', 3)
  const p = 70 * ((0.6 * t) % 1)
  addGlow(g, x + p * cos(rot), y + p * sin(rot), 14, '#ffffff', 0.9)
}

function bedroom(g: Context): void {
  Kit.wash(g, '#1c2440', '#2c3050')
  rect(g, '#0a1230', 216, 24, 84, 84)
  ell(g, '#f4f0d8', 268, 54, 16, 16)
  addGlow(g, 258, 66, 100, '#a8c8ff', 0.4)
  path(g, '#5a4030', 5, [216, 24, 300, 24, 300, 108, 216, 108, 216, 22])
  rect(g, '#5a4030', 256, 24, 4, 84)
  for (let shelf = 0; shelf < 3; shelf++) {
    const top = 36 + 42 * shelf
    rect(g, '#5a4030', 8, top + 16, 190, 4)
    for (let pair = 0; pair < 3; pair++) {
      for (const row of [0, 8]) blade(g, 24 + 62 * pair, top + row, 40, 0, TINTS[(pair + shelf) % 3], 2.5)
    }
  }
  vgrad(g, 186, Kit.LH, [
    [0, '#4a3830'],
    [1, '#2c2020'],
  ])
  poly(g, '#8a6242', [210, 180, 312, 180, 318, 198, 204, 198])
  rect(g, '#5a3c28', 204, 198, 114, 5)
  for (const x of [210, 304]) rect(g, '#5a3c28', x, 203, 8, 24)
  placed(g, 266, 160, 0.08, 1, () => rect(g, '#fff4d8', -40, -20, 80, 42))
  ell(g, '#8a3a3a', 222, 184, 12, 10)
  rect(g, '#5a2024', 217, 171, 10, 5)
  for (const [x, y] of [
    [242, 191],
    [254, 193],
    [266, 190],
  ]) {
    ell(g, '#8a5a18', x, y + 1.5, 5, 3)
    ell(g, GOLD, x, y, 5, 3)
  }
}
