// Klidryfax arrests whoever already lies on the grass, is held up by a door handle, and questions a cardboard figure.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

/** A bar of the hero's own theme. */
const TL = (2 * 240) / 164

Kit.CUTS.klidryfax = {
  brief: 'salute',
  beats: scene({
    lawn: `${TL}: 0.1 scan, 1.2 text, 1.32 text, 1.44 text`,
    knob: `${TL}: 0.3 deny, 0.9 deny, 1.4 swing, ${0.72 * TL} door, ${0.82 * TL} glint`,
    standee: `${TL}: 0.55 hit, 1.0 tech, 2.1 step, 2.4 step`,
    salute: `${TL}: 0.1 lever, 0.6 select, 1.4 buff, ${0.75 * TL} star5`,
  }),
}

const { ell, eOut, hx, lerp, path, placed, poly, rect, rgba, seg, shine, sm } = Kit
const { abs, exp, sin, cos, PI } = Math
const BAR = (2 * 240) / 164
const BLUE = Kit.HER.klidryfax
const GYNOID = { gloves: '#e2e5fa', top: '#8e9cc4', cuff: '#1d3074' }

/** Up from the grass into the sky. */
function paintSky(g: Kit.Context): void {
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#3a90e8'],
    [0.7, '#a8dcf8'],
    [1, '#e8f8f0'],
  ])
}

function paintGrass(g: Kit.Context): void {
  rect(g, '#3c8a3c', 0, 228, Kit.LW, 12)
  for (let i = 0; i < 150; i++) {
    const x = -64 + 3 * i
    const h = 10 + 16 * hx(i, 1, 9)
    const lean = 8 * hx(i, 2, 9) - 4
    poly(g, i % 3 ? '#4aa048' : '#78c85c', [x, 240, x + lean + 1.5, 232 - h, x + 4, 240])
  }
  for (let i = 0; i < 9; i++) {
    const [x, y] = [-40 + 47 * i, 214 + 8 * hx(i, 3, 9)]
    path(g, '#3c8a3c', 1, [x, y, x + 1, 240])
    Kit.flower(g, x, y, 5, i, i % 2 ? '#ffffff' : '#ffd0e8', 1)
  }
}

/** What `paint` draws hangs from the point, upside down. */
const hanging = (g: Kit.Context, x: number, y: number, paint: () => void): void => placed(g, x, y, PI, 1, paint)

function lawn(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const near = eOut(seg(t, 0.05, 0.9))
  Kit.bgLayer(g, 'lawn sky', paintSky)
  for (let i = 0; i < 6; i++) Kit.cloud(g, ((90 * i + 8 * T + 60) % 480) - 80, 40 + 130 * hx(i, 1, 4), 18 + 14 * hx(i, 2, 4))
  const drop = eOut(seg(t, 0.4, 1.2))
  for (const side of [-1, 1]) Kit.gynoidAt(S, 160 + 118 * side, lerp(-170, -40, drop), 190, { rot: PI })
  const shouting = t > 1.1 && sin(14 * t) > 0
  hanging(g, 160, lerp(-180, -2, near), () =>
    S.bust(hero, 0, 0, 198, { v: shouting ? { mood: 'stern', mouth: 'open' } : { mood: 'stern' } }),
  )
  const strokes = seg(t, 1.15, 1.3) * (1 - seg(t, 2.4, 2.7))
  for (const side of [-1, 1]) {
    for (let i = -1; i <= 1; i++) {
      const angle = 0.5 + 0.35 * i
      const [x, y] = [160 + 70 * side, 168]
      const from = 6 + 3 * abs(sin(14 * t))
      path(g, rgba('#ffffff', strokes), 2.5, [
        x + side * from * cos(angle),
        y + from * sin(angle),
        x + side * (from + 14) * cos(angle),
        y + (from + 14) * sin(angle),
      ])
    }
  }
  Kit.bgLayer(g, 'lawn grass', paintGrass)
  Kit.vignette(g, 0.3, '#04203c')
}

function knob(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const furious = t < 0.55 * BAR
  const sway = sin(5 * t)
  const reach = sm(seg(t, 0.5 * BAR, 0.6 * BAR)) * (1 - sm(seg(t, 0.86 * BAR, 0.94 * BAR)))
  const turned = seg(t, 0.6 * BAR, 0.72 * BAR)
  const open = eOut(seg(t, 0.72 * BAR, 0.9 * BAR))
  Kit.corridor(g, T)
  const handle = Kit.door(g, 160, 76, open)
  ell(g, '#7a5018', handle.x, handle.y, 1.2, 1.2)
  placed(g, handle.x, handle.y, 1.4 * turned, 1, () => rect(g, '#fff0b0', -1, -4, 2, 8))
  const x = furious ? 92 + 8 * sway : 92
  Kit.guest(S, hero, x, 0.62, {
    flip: furious && sway < 0,
    hop: furious ? 12 * abs(sin(9 * t)) : 0,
    pose: furious ? 'cheer' : 'proud',
    v: { mood: furious ? 'stern' : 'blank' },
  })
  if (furious) {
    Kit.anger(g, x + 30, 52, 1.8, 1)
    for (const at of [0.3, 0.9]) {
      // The door doesn't care.
      const k = seg(t, at, at + 0.35)
      if (k > 0 && k < 1) Kit.spark(g, 166, 130, 18, '#ffffff', 1 - k)
    }
  }
  const awed = seg(t, 0.82 * BAR, 0.86 * BAR)
  if (awed > 0) {
    shine(g, x + 28, 44, 24, '#ffe080', 0.7 * awed)
    Kit.mark(g, '!', x + 28, 54 - 6 * awed, 26, '#ffe060')
  }
  if (reach > 0) {
    // The gynoid tries the handle.
    const step = eOut(reach)
    Kit.ell(g, 'rgba(0, 0, 0, 0.4)', lerp(400, 286, step), 222, 24, 4)
    Kit.gynoidAt(S, lerp(400, 286, step), 224, 168)
    const from = { x: lerp(380, 264, step), y: 118 }
    const to = { x: lerp(380, handle.x + 7, step), y: lerp(150, handle.y, step) }
    for (const [col, w] of [
      ['#16203c', 10],
      ['#c8d2f0', 7],
    ] as const) {
      path(g, col, w, [from.x, from.y, (from.x + to.x) / 2 + 4, to.y + 10, to.x, to.y])
    }
    ell(g, '#14161e', to.x - 2, to.y, 5, 5)
  }
  Kit.vignette(g, 0.4)
}

/** A cloaked figure of cardboard that stands on the point, leaning by `wob`. */
function standee(S: Kit.CineStage, x: number, y: number, wob: number): void {
  const { g } = S
  const cut = Kit.CHARS.shozhim.lanternLook ?? Kit.CHARS.shozhim.look
  ell(g, 'rgba(0, 0, 0, 0.4)', x, y, 30, 4)
  placed(g, x, y, wob, 1, () => {
    for (const [dx, dy] of [
      [5, 1],
      [-3, 0],
      [3, 0],
      [0, -3],
      [-2, -2],
      [2, -2],
    ]) {
      S.fig(cut, dx, dy - 4, { k: 1.5, tint: dx === 5 ? '#8a6a48' : '#fff8ec' })
    }
    S.fig(cut, 0, -4, { k: 1.5 })
    poly(g, '#a8835a', [-22, 0, -18, -7, 18, -7, 22, 0])
    poly(g, '#d0aa7c', [-18, -7, 18, -7, 16, -9, -16, -9])
    rect(g, '#fff8ec', 6, -20, 17, 9)
    rect(g, '#d03848', 8, -17, 13, 1)
    rect(g, '#d03848', 8, -14, 9, 1)
  })
}

const paintedBlaster = Kit.prop(
  (g, _, T) => {
    poly(g, '#20242c', [-5, 0, 2, 0, 1, 11, -6, 11])
    ell(g, '#20242c', 1, -3, 10, 6)
    ell(g, '#d8dcec', 0, -4, 9, 4.6)
    for (const ring of [9, 12, 15]) ell(g, ring === 12 ? '#e0304a' : '#d8dcec', ring, -3, 1.4, 5 - (ring - 9) / 3)
    ell(g, '#4ae0ff', 18, -3, 3, 3)
    shine(g, 18, -3, 15 + 3 * sin(9 * T), '#5ae8ff', 0.8)
  },
  { loop: 0.7, pictures: 1 },
)

/** A toy-like ray gun with its grip at the point, aimed to the right. */
function blaster(g: Kit.Context, x: number, y: number, s: number, T: number): void {
  paintedBlaster(g, x, y, { s, t: T })
}

/** A hand that comes down on somebody's head, and up again. */
const PATS = [
  Kit.poseOf([10, -2, [-12, 8], [98, 108], [-12, -8], [14, 2]], 'pats'),
  Kit.poseOf([10, -2, [-12, 8], [88, 92], [-12, -8], [14, 2]], 'pats on'),
]

function confront(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const back = 26 * eOut(seg(t, 0.55, 0.9))
  const x = lerp(-30, 176, seg(t, 0, 0.5)) - back - 30 * sm(seg(t, 0.95, 1.1)) + 34 * sm(seg(t, 1.9, 2.05))
  const aiming = seg(t, 0.95, 1.15) * (1 - seg(t, 1.8, 1.95))
  const hit = t > 0.5 ? 0.12 * sin(18 * t) * exp(-3 * (t - 0.5)) : 0
  const patting = t > 2.05
  const burst = seg(t, 0.5, 0.75)
  Kit.corridor(g, T)
  standee(S, 236, 222, 0.01 * sin(1.5 * T) + hit + (patting ? 0.02 * sin(24 * t) * (1 - seg(t, 2.1, 2.7)) : 0))
  const hop = t < 0.5 ? 4 * abs(sin(16 * t)) : 6 * sin(PI * seg(t, 0.55, 0.9))
  Kit.guest(S, hero, x, 0.62, {
    hop,
    pose:
      t < 0.5
        ? Kit.stride(t)
        : burst > 0 && burst < 1
          ? 'reel'
          : patting
            ? PATS[Math.round(6 * t) % 2]
            : aiming > 0
              ? 'reach'
              : 'proud',
    v: { mood: patting ? 'smile' : 'stern' },
    holds(hand) {
      if (aiming > 0) blaster(g, hand.x, hand.y, 1.5, T)
    },
  })
  if (burst > 0 && burst < 1) Kit.spark(g, 206, 130, 20 + 24 * burst, '#ffffff', 1 - burst)
  if (aiming > 0 && t > 1.25 && t < 1.9) Kit.mark(g, '?', 262, 84, 20, '#ffe080')
  Kit.vignette(g, 0.4)
}

function salute(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lit = seg(t, 0.02, 0.12)
  const up = eOut(seg(t, 0.4, 0.8))
  const escort = seg(t, 0.8, 1.2)
  const follow = eOut(seg(t, 1.3, 1.8))
  const burst = seg(t, 0.7 * BAR, BAR)
  const size = 172
  Kit.stageFloor(g, T, 0.7)
  Kit.beam(g, 160, BLUE, lit, 90)
  Kit.motes(g, 160, T, lit)
  for (const side of [-1, 1]) {
    const x = 160 + 112 * side
    Kit.gynoidAt(S, x, 262, 190, { a: escort, flip: side < 0 })
    if (follow > 0)
      placed(g, x + 26 * side, lerp(190, 104, follow), -0.7 * side, 1, () => Kit.hand(g, 0, 0, 0.7, escort, side < 0, GYNOID))
  }
  Kit.closeUp(S, hero, 160, 232, size, { v: { mood: 'serious' } })
  if (up > 0) {
    const brow = Kit.bustAt(hero, 160, 232, size, 1)
    placed(g, lerp(262, brow.x + 37, up), lerp(270, brow.y + 6, up), -0.95, 1, () => Kit.hand(g, 0, 0, 1.25, 1, true, hero))
  }
  for (let i = 0; burst > 0 && burst < 1 && i < 14; i++) {
    const angle = (2 * PI * i) / 14
    const k = eOut(burst)
    Kit.star4(g, 160 + 140 * k * cos(angle), 120 + 96 * k * sin(angle), 7 * (1 - burst), i % 2 ? '#a8dcff' : '#ffffff')
  }
  Kit.vignette(g, 0.4)
}

Kit.PAINTERS.klidryfax = { lawn, knob, standee: confront, salute }
Kit.CUT_LINES.klidryfax = {
  lawn: 'Лежать! Ещё раз: ЛЕЖАТЬ! А, уже.',
  knob: 'Открыть! Ещё раз: ОТКРЫТЬ! ...Ручка?',
  standee: 'Стоять! Стоит. Образцовый гражданин.',
  salute: 'Улыбка по уставу! Ещё раз: УЛЫБКА!',
}
Kit.QUOTES.klidryfax = 'Поезд осмотрен, нарушений нет. Аплодисменты! Ещё раз: АПЛОДИСМЕНТЫ!'
