// Veklaith on television: everything is on record, and the one place that isn't is anywhere.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inLang, t } from '../../../core/language.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, cl, ell, hx, lerp, path, person, poly, rect, rgba, seg, addGlow, sm, vgrad } = Kit
const { floor, PI } = Math

Kit.SHOWS.veklaith = [
  {
    key: 'database',
    ch: '16',
    len: 2.8,
    light: '#70e0a0',
    fx: { noise: 0.06, ghost: 0.15, chroma: 1, wobble: 0.4 },
    paint: database,
  },
  {
    key: 'spaceport',
    ch: '28',
    len: 3,
    light: '#f2e8a0',
    fx: { noise: 0.07, chroma: 1, wobble: 0.4, hum: 0.6 },
    paint: spaceport,
  },
  { key: 'dawn', ch: '', len: 3.6, light: '#ffc890', fx: { noise: 0.02, wobble: 0.15 }, paint: dawn },
]

const NODES = [
  ['Квеклим-VI', 60, 70],
  ['«Кайскин»', 230, 66],
  ['Бамос', 150, 120],
  ['Гретакс', 70, 170],
  ['Rudazara', 240, 168],
] as const

const LINKS = [
  [0, 2],
  [1, 2],
  [2, 4],
  [3, 2],
  [3, 4],
  [0, 4],
] as const

/** The archive draws a map of the line's stations. */
function database({ g, t }: Kit.CineStage): void {
  const green = '#70f0a0'
  Kit.wash(g, '#06140c', '#040c08')
  caption(g, 'БАЗА ДАННЫХ ЭКСПРЕССА', 12, 10, { col: green, shadow: false })
  rect(g, green, 12, 32, 228, 1)
  const k = 6 * seg(t, 0.3, 2.2)
  for (const [j, [from, to]] of LINKS.entries()) {
    const drawn = cl(k - j)
    if (drawn <= 0) continue
    const [[, x0, y0], [, x1, y1]] = [NODES[from], NODES[to]]
    path(g, '#38a868', 2, [x0, y0, lerp(x0, x1, drawn), lerp(y0, y1, drawn)])
  }
  for (const [j, [name, x, y]] of NODES.entries()) {
    const lit = k > 0.9 * j
    addGlow(g, x, y, 16, green, lit ? 0.6 : 0.15)
    ell(g, lit ? '#a0ffc0' : '#2a6a44', x, y, 5, 5)
    caption(g, name, x, y + 8, { size: 13, align: 'center', col: lit ? '#a0ffc0' : '#2f7a4e', shadow: false })
  }
  const count = `${inLang('записей:')} ${1024 + floor(40 * t)}`
  caption(g, count, 12, 218, { size: 13, col: green, shadow: false })
  if (Kit.blink(t, 3)) rect(g, green, 130, 218, 8, 14)
}

/** A word on a board whose letters turn over: with `flip` at 1 all of them still do. */
function flap(g: Context, x: number, y: number, text: string, now: number, flip: number): void {
  const letters = t('АБВГДЕЖЗИКЛМНОПРСТУ', 'ABCDEFGHIJKLMNOPQRS')
  for (const [i, letter] of [...inLang(text)].entries()) {
    const spins = flip > 0 && hx(i, floor(12 * now), 98) < flip
    rect(g, '#1c1e26', x + 13 * i, y, 12, 18)
    const shown = spins ? letters[floor(19 * hx(i, floor(20 * now), 99))] : letter
    caption(g, shown, x + 13 * i + 6, y + 2, { size: 14, align: 'center', col: '#f2e8a0', shadow: false })
    rect(g, 'rgba(0, 0, 0, 0.55)', x + 13 * i, y + 8, 12, 1)
  }
}

const FLIGHTS = [
  ['ГРЕТАКС', 'ОТМЕНЁН', '#ff6060'],
  ['МАСКИ', 'ПОСАДКА', '#60f080'],
  ['КУДА УГОДНО', 'ПОСАДКА', '#60f080'],
] as const

/** He takes the flight that has no address. */
function spaceport(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel veklaith concourse', concourse)
  caption(g, 'ОТПРАВЛЕНИЕ', 22, 18, { size: 13, col: '#a8acb8', shadow: false })
  for (const [i, [where, status, col]] of FLIGHTS.entries()) {
    const y = 40 + 28 * i
    flap(g, 22, y, where, t, i === 2 ? 1 - seg(t, 0.4, 1.4) : 0)
    caption(g, status, 296, y + 2, { size: 13, align: 'right', col, shadow: false })
  }
  for (let i = 0; i < 6; i++) {
    person(S, i % 2 ? 'townsman' : 'townswoman', ((60 * i + 20 * t) % 380) - 30, 212, 0.75)
  }
  person(S, hero, lerp(30, 250, seg(t, 0.4, 2.8)), 222, 1.05)
}

function concourse(g: Context): void {
  Kit.wash(g, '#28344c', '#1a2236')
  for (const x of [40, 160, 280]) rect(g, '#34425e', x - 5, 132, 10, 64)
  rect(g, '#3c4454', 12, 12, 296, 122)
  rect(g, '#0a0c12', 14, 14, 292, 118)
  Kit.ground(g, 196, '#4c5870', '#343e54', '#2a3246')
}

const SPINES = ['#8a2c2c', '#3a5a98', '#7a7a3a', '#6a3a7a']

/** Somebody looks in to see that the archivist sleeps. */
function dawn(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const sun = sm(seg(t, 0, 3))
  const peek = sm(seg(t, 1.6, 2.4))
  bgLayer(g, 'channel veklaith night', (own) => bedroom(own, false))
  g.save()
  g.globalAlpha = sun
  bgLayer(g, 'channel veklaith morning', (own) => bedroom(own, true))
  g.restore()
  Kit.lighter(g, () => poly(g, rgba('#ffe8c0', 0.25 * sun), [196, 100, 296, 100, 220, 240, 60, 240]))
  person(S, hero, 206, 196, 1.05, { rot: -PI / 2, v: { closed: true } })
  rect(g, '#5a6a9c', 136, 188, 78, 18)
  rect(g, '#7a5030', 290, 104, 30, 90)
  if (peek > 0) Kit.clip(g, 260, 0, 30, Kit.LH, () => person(S, 'hidreskan', lerp(310, 284, peek), 196))
  for (let i = 0; i < 3; i++) {
    const ph = (0.35 * t + i / 3) % 1
    const a = (1 - ph) * (1 - peek)
    caption(g, 'z', 70 - 10 * ph, 176 - 30 * ph, { size: 12 + 6 * ph, col: '#f4ecd8', shadow: false, a })
  }
}

function bedroom(g: Context, morning: boolean): void {
  const wall = morning ? ['#8a6a5c', '#5c4440'] : ['#2a2638', '#1a1624']
  Kit.wash(g, wall[0], wall[1])
  rect(g, '#3a2416', 8, 18, 172, 108)
  for (let row = 0; row < 3; row++) {
    for (let i = 0; i < 9; i++) rect(g, SPINES[i % 4], 14 + 18 * i, 24 + 34 * row, 14, 28)
  }
  vgrad(
    g,
    20,
    100,
    morning
      ? [
          [0, '#ffb070'],
          [1, '#ffe0b0'],
        ]
      : [
          [0, '#0c1430'],
          [1, '#1c2a54'],
        ],
    196,
    100,
  )
  path(g, '#5a3a22', 5, [196, 20, 296, 20, 296, 100, 196, 100, 196, 18])
  rect(g, '#5a3a22', 244, 20, 4, 80)
  rect(g, morning ? '#6a4830' : '#2c2028', 0, 150, Kit.LW, 90)
  rect(g, '#e8e4dc', 40, 186, 170, 22)
  for (let i = 0; i < 5; i++) rect(g, SPINES[i % 4], 226 + 3 * (i % 2), 218 - 7 * i, 28, 6)
}
