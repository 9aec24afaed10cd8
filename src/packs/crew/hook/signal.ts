// Todrem on television: the Great Gloom has a robot, a diary and a campfire.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, hx, lighter, path, person, placed, poly, rect, rgba, seg, addGlow, typed } = Kit
const { cos, max, PI, sin } = Math

Kit.SHOWS.hook = [
  { key: 'drill', ch: '42', len: 2.8, light: '#ffb040', fx: { noise: 0.07, ghost: 0.18, chroma: 1, wobble: 0.4 }, paint: drill },
  {
    key: 'diary',
    ch: 'AV',
    len: 3.2,
    light: '#f2e8c8',
    fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true },
    paint: diary,
  },
  { key: 'salamander', ch: '', len: 3.6, light: '#ff9050', fx: { noise: 0.02, wobble: 0.15 }, paint: campfire },
]

/** In her own series every blow has a name. */
function drill(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const punch = max(0, sin(4 * t)) ** 4
  Kit.wash(g, '#6a3a98', '#2a1444')
  Kit.streaks(g, 220, 120, 0.4 * t, rgba('#e0c8ff', 0.4), 24)
  Kit.ground(g, 196, '#5a3c30', '#3a2420')
  drillbot(g, 120, 198, 1.6, punch)
  person(S, hero, 118, 110)
  if (punch > 0.6) {
    addGlow(g, 250, 120, 40, '#ffe040', 0.6 * punch)
    caption(g, 'БАМ!', 270, 70, { size: 24, align: 'center', col: '#ffe040', shadow: '#a8301a' })
  }
  rect(g, '#1c0e2c', 0, 4, Kit.LW, 26)
  caption(g, 'ТОДРЕМ ВЕЛИКИЙ МРАК', 10, 7, { size: 15, col: '#e0c0ff' })
  rect(g, 'rgba(0, 0, 0, 0.75)', 0, 212, Kit.LW, 28)
  caption(g, '«ЗЕМЛЕБУР КАТАКЛИЗЬМЫ!»', 160, 216, { size: 16, align: 'center', col: '#ffe040' })
}

const paintedDrillbot = Kit.prop((g, { punch }: { punch: number }) => {
  rect(g, '#2a2428', -30, -14, 60, 14)
  for (let i = 0; i < 5; i++) ell(g, '#8a8088', 12 * i - 24, -7, 5, 5)
  rect(g, '#e8a030', -26, -56, 52, 42)
  rect(g, '#a86a18', -26, -22, 52, 8)
  rect(g, '#4a4a54', -18, -50, 36, 16)
  addGlow(g, 0, -42, 10, '#ff5030', 0.8)
  rect(g, '#ff7050', -10, -44, 20, 5)
  const reach = 14 + 40 * punch
  rect(g, '#7a7078', 26, -40, reach, 10)
  const from = 26 + reach
  poly(g, '#c8ccd8', [from, -47, from + 24, -35, from, -23])
  for (let i = 0; i < 3; i++) path(g, '#6a7080', 2, [from + 2 + 6 * i, 3 * i - 46, from + 5 + 6 * i, -25 - 3 * i])
})

/** A digger on tracks that punches to the right; `punch` is how far its arm is out. */
function drillbot(g: Context, x: number, y: number, s: number, punch: number): void {
  paintedDrillbot(g, x, y, { s, punch })
}

const INK = '#14206a'

const TRIES = [
  ['экспидицию', 0.5],
  ['икспедицыю', 1.2],
  ['экспедицию', 1.9],
] as const

/** Long words don't go down without a fight. */
function diary({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel hook page', page)
  placed(g, 160, 122, -0.03, 1, () => {
    const write = (text: string, x: number, y: number): void => caption(g, text, x, y, { col: INK, shadow: false })
    write('Погода: пещерная.', -94, -96)
    write('Настроение: великое.', -94, -74)
    const left = 6
    write('Веду всех в', -94, -40)
    for (const [i, [word, at]] of TRIES.entries()) {
      const y = -40 + 22 * i
      write(typed(word, seg(t, at, at + 0.4)), left, y)
      if (i < 2 && t >= at + 0.55) path(g, '#d8202a', 3, [left - 2, y + 10, left + 2 + Kit.textWidth(g, word, 16), y + 7])
    }
    write('за печеньем.', -94, 32)
    mole(g, 84, 64)
    caption(g, 'Роем!', 84, 84, { size: 12, align: 'center', col: '#7a4a28', shadow: false })
  })
  caption(g, 'ДНЕВНИК ТОДРЕМ', 12, 218, { size: 14, col: '#ffe0b0' })
}

function page(g: Context): void {
  Kit.wash(g, '#7a5030', '#5a3820')
  placed(g, 160, 122, -0.03, 1, () => {
    rect(g, 'rgba(30, 14, 6, 0.5)', -126, -106, 260, 206)
    rect(g, '#fbf6e4', -130, -110, 260, 206)
    for (let i = 0; i < 8; i++) rect(g, '#a8c8e8', -120, -76 + 22 * i, 240, 1)
    rect(g, '#f0a0b0', -100, -110, 1, 206)
  })
}

/** As a child draws one. */
const mole = Kit.thing((g) => {
  const fur = '#7a4a28'
  for (const side of [-1, 1]) ell(g, fur, 14 * side, -10, 6, 6)
  ell(g, fur, 0, 0, 20, 17)
  ell(g, '#f080a0', 0, 1, 5, 4)
  for (const side of [-1, 1]) {
    ell(g, '#140c08', 8 * side, -6, 2.2, 2.2)
  }
})

/** Whoever comes to be grilled may stay to get warm. */
function campfire(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel hook cave', cave)
  flowerCard(g)
  const flicker = 0.9 + 0.1 * sin(9 * t) + 0.06 * sin(17 * t)
  for (let i = 0; i < 5; i++) ell(g, i % 2 ? '#6a6468' : '#7c767a', 110 + 22 * i, 188, 11, 6)
  addGlow(g, 154, 176, 60 * flicker, '#ff8030', 0.6)
  lighter(g, () => {
    for (const [i, col] of ['#ffc040', '#ff7020', '#ffe8a0'].entries()) {
      const x = 134 + 14 * i
      poly(g, rgba(col, 0.8), [x, 186, x + 6 + 3 * sin(9 * t + i), 160 - 4 * i * flicker, x + 12, 186])
    }
  })
  rect(g, '#5c565c', 118, 166, 80, 4)
  salamander(g, 158, 158, 1.7)
  for (let i = 0; i < 3; i++) {
    const ph = (0.4 * t + i / 3) % 1
    ell(g, rgba('#a09898', 0.4 * (1 - ph)), 150 + 6 * sin(5 * ph + i), 150 - 40 * ph, 3 + 6 * ph, 2 + 4 * ph)
  }
  person(S, hero, 62, 214, 1.1)
}

function cave(g: Context): void {
  Kit.wash(g, '#3a2420', '#1c1010')
  for (let i = 0; i < 9; i++) {
    poly(g, '#140a0a', [38 * i - 10, 0, 38 * i + 28, 0, 38 * i + 8, 30 + 30 * hx(i, 1, 102)])
  }
  Kit.ground(g, 190, '#4a3028', '#2a1814')
}

function flowerCard(g: Context): void {
  // As wide as its writing, which is large enough to be read on the tube.
  placed(g, 240, 82, 0.06, 1, () => {
    const text = 'цветёт раз в год'
    const w = Math.ceil(Kit.textWidth(g, text, 13)) + 10
    rect(g, '#f4ead0', -w / 2, -32, w, 64)
    path(g, '#4a9a48', 3, [0, -10, 2, 14])
    for (let i = 0; i < 6; i++) ell(g, '#f070a8', 11 * cos((i * PI) / 3), -14 + 11 * sin((i * PI) / 3), 7, 7)
    ell(g, '#ffd848', 0, -14, 6, 6)
    caption(g, text, 0, 15, { size: 13, align: 'center', col: '#6a4428', shadow: false })
  })
}

const salamander = Kit.thing((g) => {
  const skin = '#ff8a2c'
  poly(g, skin, [-10, -4, -32, 0, -10, 4])
  for (const leg of [-10, -4, 7, 12]) path(g, skin, 3, [leg, 2, leg - 2, 6])
  ell(g, skin, 0, 0, 16, 5)
  ell(g, skin, 16, -2, 6, 4)
  ell(g, '#1c0c08', 19, -3, 1.3, 1.3)
})
