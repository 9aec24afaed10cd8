// Drahubrem on television: the rules put everybody to sleep, her book keeps them up.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { book, caption, ell, lerp, person, poly, rect, seg, addGlow, sm, typed } = Kit
const { sin } = Math

Kit.SHOWS.drahubrem = [
  {
    key: 'recruit',
    ch: '20',
    len: 3,
    light: '#a0c0e8',
    fx: { noise: 0.06, ghost: 0.16, chroma: 1, wobble: 0.4 },
    paint: recruit,
  },
  {
    key: 'fanmeet',
    ch: 'AV',
    len: 3,
    light: '#ffd0a0',
    fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true },
    paint: fanMeet,
  },
  { key: 'library', ch: '', len: 3.6, light: '#ffd8a0', fx: { noise: 0.02, wobble: 0.15 }, paint: library },
]

const BLUE = '#3a6aa8'

/** The rule refers to a rule that refers to the rule. */
const RULE = ['«Глава 9, пункт 4, статья 12,', 'параграф 7: смотри главу 9».'] as const

/** Whoever is still awake at the end has passed. */
function recruit(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel drahubrem office', office)
  const doze = seg(t, 1.2, 2.4)
  person(S, hero, 86, 180, 1.2)
  for (const [i, x] of [230, 282].entries()) {
    person(S, 'guard', x, 180, 1, { flip: true })
    if (doze <= 0.3) continue
    for (let k = 0; k < 2; k++) {
      const ph = (0.6 * t + k / 2 + 0.3 * i) % 1
      caption(g, 'z', x + 8 - 6 * ph, 70 - 20 * ph, { size: 10 + 6 * ph, shadow: false, a: (1 - ph) * doze })
    }
  }
  for (const x of [30, 200]) rect(g, '#8a9ab8', x, 150, 110, 10)
  caption(g, 'НАБОР В РАЗВЕДКУ', 12, 7, { size: 15, col: '#c8d8f0' })
  const k = seg(t, 0.2, 1.6)
  rect(g, 'rgba(0, 0, 0, 0.75)', 0, 196, Kit.LW, 44)
  for (const [i, line] of RULE.entries()) {
    caption(g, typed(line, 2 * k - i), 160, 199 + 19 * i, { size: 15, align: 'center' })
  }
}

function office(g: Context): void {
  Kit.wash(g, '#34466e', '#1c2844')
  rect(g, '#141c34', 0, 0, Kit.LW, 30)
  rect(g, '#2a3858', 0, 176, Kit.LW, 64)
}

const FANS = [
  ['townswoman', 34, '#3a6aa8'],
  ['townsman', 72, '#b83a3a'],
  ['kid', 256, '#3a9a58'],
  ['townswoman', 294, '#8a4ab0'],
] as const

/** The author is here. She would rather not be. */
function fanMeet(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(1.9 * t), 2 * sin(2.4 * t), () => {
    bgLayer(g, 'channel drahubrem signing', signing)
    const title = { align: 'center', col: '#2a3a6a', shadow: false } as const
    caption(g, 'ПРИКЛЮЧЕНИЯ', 130, 18, { ...title, size: 15 })
    caption(g, 'В СНЕЖНОЙ СТРАНЕ', 130, 34, { ...title, size: 14 })
    for (const [who, x, col] of FANS) {
      person(S, who, x, 204, 0.95, { flip: x > 160 })
      book(g, x + (x < 160 ? 10 : -10), 150, 14, 18, col, -0.1)
    }
    person(S, hero, 160, 210, 1.15)
    book(g, 160, lerp(169, 117, sm(seg(t, 1.4, 1.8))), 30, 38, BLUE)
  })
  rect(g, '#c8242a', 10, 188, 120, 20)
  caption(g, 'ПО ПРИГЛАШЕНИЯМ', 70, 192, { size: 11, align: 'center', shadow: false })
  caption(g, '► PLAY', 12, 216)
}

function signing(g: Context): void {
  Kit.wash(g, '#7a5440', '#4a3028')
  addGlow(g, 160, 70, 90, '#ffd890', 0.35)
  rect(g, '#f0f4fc', 30, 14, 200, 40)
  rect(g, BLUE, 30, 14, 200, 3)
  Kit.ground(g, 168, '#7a5040', '#4a3028', '#5c3c30')
}

const SPINES = ['#3a6aa8', '#a83a3a', '#c8a050', '#4a7a58', '#7a5a98']

/** The one review that she trusts is her own, and she is strict. */
function library(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel drahubrem library', study)
  Kit.clip(g, 216, 26, 86, 86, () => {
    Kit.snowfall(g, t, 30, 13, { speed: 14, wind: -4, h: 114 })
  })
  rect(g, '#5a3a26', 256, 24, 4, 90)
  addGlow(g, 200, 150, 110 * (0.95 + 0.05 * sin(5 * t)), '#ffc870', 0.45)
  person(S, hero, 130, 214, 1.15)
  book(g, 146, 150, 30, 22, BLUE, 0.05 + 0.02 * sin(0.8 * t))
  const turn = (0.5 * t) % 1
  const way = 14 * (1 - 6 * turn)
  if (turn < 0.3) rect(g, '#fffaf0', 146 + Math.min(0, way), 140, Math.abs(way), 20)
}

function study(g: Context): void {
  Kit.wash(g, '#4a3024', '#2a1a14')
  rect(g, '#2a1810', 4, 4, 200, 160)
  for (const [row, y] of [30, 64, 98, 132].entries()) {
    for (let i = 0; i < 16; i++) {
      const h = 26 - 2 * ((i + row) % 3)
      rect(g, SPINES[(3 * i + 2 * row) % 5], 8 + 12 * i, y - h, 10, h)
    }
    rect(g, '#6a4430', 4, y, 200, 4)
  }
  rect(g, '#5a3a26', 210, 20, 98, 98)
  rect(g, '#182448', 214, 24, 90, 90)
  rect(g, '#6a4834', 0, 166, Kit.LW, 74)
  rect(g, '#8a6048', 0, 166, Kit.LW, 3)
  rect(g, '#c8a050', 268, 140, 3, 50)
  poly(g, '#3a9a60', [260, 122, 280, 122, 290, 142, 250, 142])
  for (let i = 0; i < 4; i++) rect(g, i === 2 ? '#a83a3a' : BLUE, 222, 162 - 8 * i, 40, 8)
  plush(g, 197, 194)
}

/** Nobody in the service knows about it. */
const plush = Kit.thing((g) => {
  const pink = '#f4a0c0'
  ell(g, pink, 0, 2, 7, 6)
  for (const side of [-1, 1]) poly(g, pink, [side, -12, 6 * side, -20, 7 * side, -9])
  ell(g, pink, 0, -8, 7, 6)
  for (const side of [-1, 1]) rect(g, '#2a1420', 3 * side - 1, -9, 1, 2)
})
