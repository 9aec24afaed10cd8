// Drahubrem on television: the rules put everybody to sleep, her book keeps them up.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { book, caption, ell, lerp, path, placed, planted, poly, rect, rgba, seg, shine, sm, typed } = Kit
const { PI, round, sin } = Math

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
  planted(S, hero, 86, 180, 1.2)
  for (const [i, x] of [230, 282].entries()) {
    planted(S, 'guard', x, 180, 1, { flip: true })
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
  shine(g, 160, 60, 130, '#b8d0ff', 0.25)
  rect(g, '#141c34', 0, 0, Kit.LW, 30)
  rect(g, '#c8a850', 0, 30, Kit.LW, 2)
  rect(g, '#2a3858', 0, 176, Kit.LW, 64)
}

const FANS = [
  ['townswoman', 34, '#3a6aa8', 142],
  ['townsman', 78, '#b83a3a', 142],
  ['kid', 248, '#3a9a58', 160],
  ['townswoman', 288, '#8a4ab0', 142],
] as const

/** The author is here. She would rather not be. */
function fanMeet(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(1.9 * t), 2 * sin(2.4 * t), () => {
    bgLayer(g, 'channel drahubrem signing', signing)
    const title = { align: 'center', col: '#2a3a6a', shadow: false } as const
    caption(g, 'ПРИКЛЮЧЕНИЯ', 134, 21, { ...title, size: 16 })
    caption(g, 'В СНЕЖНОЙ СТРАНЕ', 134, 39, { ...title, size: 15 })
    for (const [i, [who, x, col, shoulder]] of FANS.entries()) {
      const hop = round(Math.abs(4 * sin(6 * t + 1.3 * i)))
      const inward = x < 160 ? 1 : -1
      planted(S, who, x, 206 - hop, 1, { flip: inward < 0, v: { mood: 'smile', mouth: 'open' } })
      path(g, '#f0c8a8', 4, [x + 8 * inward, shoulder - hop, x + 17 * inward, shoulder - 26 - hop])
      book(g, x + 17 * inward, shoulder - 38 - hop, 17, 22, col, -0.1)
    }
    const hide = sm(seg(t, 1.4, 1.8))
    planted(S, hero, 162, 212, 1.3, { v: { blush: true, mood: hide > 0.5 ? 'pout' : 'blank' } })
    book(g, 162, lerp(158, HEAD, hide), 38, 44, BLUE)
  })
  rect(g, '#c8242a', 8, 186, 146, 20)
  caption(g, 'ПО ПРИГЛАШЕНИЯМ', 81, 190, { size: 13, align: 'center', shadow: false })
  Kit.playing(g)
}

/** Where the book hides her face. */
const HEAD = 114

function signing(g: Context): void {
  Kit.wash(g, '#7a5440', '#4a3028')
  shine(g, 160, 70, 90, '#ffd890', 0.35)
  rect(g, '#f0f4fc', 34, 14, 200, 44)
  rect(g, BLUE, 34, 14, 200, 4)
  for (const x of [44, 224]) {
    for (let i = 0; i < 3; i++) {
      const angle = (i * PI) / 3
      const [dx, dy] = [6 * Math.cos(angle), 6 * sin(angle)]
      path(g, '#8ab8f0', 2, [x - dx, 36 - dy, x + dx, 36 + dy])
    }
  }
  Kit.ground(g, 168, '#7a5040', '#4a3028', '#5c3c30')
}

const SPINES = ['#3a6aa8', '#a83a3a', '#c8a050', '#4a7a58', '#7a5a98']

/** The one review that she trusts is her own, and she is strict. */
function library(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel drahubrem library', study)
  Kit.clip(g, 216, 26, 86, 86, () => {
    Kit.snowfall(g, t, 90, 13, { speed: 14, wind: -4, h: 114 })
  })
  rect(g, '#5a3a26', 256, 24, 4, 90)
  shine(g, 200, 150, 110 * (0.95 + 0.05 * sin(5 * t)), '#ffc870', 0.45)
  planted(S, hero, 128, 222, 1.45, { v: { mood: 'gentle' } })
  placed(g, 130, 164, 0.02 * sin(0.8 * t), 1, () => openBook(g, (0.5 * t) % 1))
}

/** Its pages are toward her; one of them turns over while `turn` is below 0.3. */
function openBook(g: Context, turn: number): void {
  poly(g, '#2a4c80', [-26, -12, 0, -8, 26, -12, 26, 14, 0, 18, -26, 14])
  poly(g, '#f8f2e0', [-23, -16, 0, -11, 23, -16, 23, -11, 0, -7, -23, -11])
  poly(g, BLUE, [-26, -12, -1, -8, -1, 18, -26, 14])
  poly(g, BLUE, [1, -8, 26, -12, 26, 14, 1, 18])
  for (const side of [-1, 1]) rect(g, '#d8e4f8', side < 0 ? -20 : 8, -2, 12, 3)
  if (turn >= 0.3) return
  const way = 1 - 6 * turn
  poly(g, '#fffaf0', [0, -10, 20 * way, -17 - 10 * (1 - way * way), 20 * way, -12, 0, -7])
}

function study(g: Context): void {
  Kit.wash(g, '#4a3024', '#2a1a14')
  rect(g, '#2a1810', 4, 4, 200, 160)
  for (const [row, y] of [30, 64, 98, 132].entries()) {
    for (let i = 0; i < 16; i++) {
      const h = 26 - 2 * ((i + row) % 3)
      rect(g, SPINES[(3 * i + 2 * row) % 5], 8 + 12 * i, y - h, 10, h)
      rect(g, rgba('#fff0c8', 0.5), 10 + 12 * i, y - h + 5, 6, 2)
    }
    rect(g, '#6a4430', 4, y, 200, 4)
  }
  rect(g, '#5a3a26', 210, 20, 98, 98)
  rect(g, '#182448', 214, 24, 90, 90)
  rect(g, '#e0e8f8', 210, 116, 98, 4)
  rect(g, '#6a4834', 0, 166, Kit.LW, 74)
  rect(g, '#8a6048', 0, 166, Kit.LW, 3)
  rect(g, '#c8a050', 286, 140, 4, 62)
  ell(g, '#c8a050', 288, 204, 16, 5)
  poly(g, '#3a9a60', [274, 122, 302, 122, 314, 146, 262, 146])
  rect(g, '#ffe8a8', 264, 146, 48, 3)
  for (let i = 0; i < 4; i++) rect(g, i === 2 ? '#a83a3a' : BLUE, 194 + 2 * (i % 2), 214 - 9 * i, 44, 8)
  plush(g, 216, 178)
}

/** Nobody in the service knows about it. */
const plush = Kit.thing((g) => {
  const [pink, deep] = ['#f4a0c0', '#d87098']
  ell(g, deep, 0, 2, 12, 9)
  ell(g, pink, 0, 0, 11, 9)
  for (const side of [-1, 1]) {
    poly(g, pink, [2 * side, -16, 11 * side, -28, 11 * side, -12])
    ell(g, pink, 9 * side, 6, 5, 4)
  }
  ell(g, pink, 0, -12, 11, 9)
  for (const side of [-1, 1]) ell(g, '#2a1420', 4 * side, -13, 1.6, 2)
  ell(g, deep, 0, -9, 2, 1.4)
})
