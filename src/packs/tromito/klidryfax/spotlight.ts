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

const { ell, eOut, hx, lerp, path, placed, poly, rect, rgba, seg, addGlow } = Kit
const { abs, sin, cos, PI } = Math
const BAR = (2 * 240) / 164
const BLUE = Kit.HER.klidryfax
const GYNOID = { skin: '#2c3048' }

/** A lawn under the sky. */
function paintLawn(g: Kit.Context): void {
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#3a90e8'],
    [0.7, '#a8dcf8'],
    [1, '#e8f8f0'],
  ])
  rect(g, '#4aa048', 0, 214, Kit.LW, 26)
  for (let x = -60; x < 380; x += 5) rect(g, '#78c85c', x, 211 + 3 * hx(x + 60, 1, 9), 2, 6)
}

function lawn(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.bgLayer(g, 'lawn', paintLawn)
  for (let i = 0; i < 6; i++) Kit.cloud(g, ((90 * i + 8 * T + 60) % 480) - 80, 40 + 130 * hx(i, 1, 4), 18 + 14 * hx(i, 2, 4))
  const drop = eOut(seg(t, 0.4, 1.2))
  for (const side of [-1, 1]) Kit.gynoidAt(S, 160 + 104 * side, lerp(-150, 0, drop), 150, { rot: PI })
  placed(g, 160, lerp(-170, 0, eOut(seg(t, 0.05, 0.9))), PI, 1, () => S.bust(hero, 0, 0, 166))
  const strokes = seg(t, 1.15, 1.2) * (1 - seg(t, 1.6, 1.7))
  for (let i = 0; strokes > 0 && i < 3; i++) path(g, rgba('#ffffff', strokes), 2, [228, 96 + 14 * i, 242, 92 + 18 * i])
  Kit.vignette(g, 0.35)
}

function knob(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const furious = t < 0.55 * BAR
  const sway = sin(5 * t)
  const reach = seg(t, 0.5 * BAR, 0.6 * BAR) - seg(t, 0.85 * BAR, 0.9 * BAR)
  Kit.corridor(g, T)
  const handle = Kit.door(g, 176, 70, seg(t, 0.72 * BAR, 0.9 * BAR))
  placed(g, handle.x, handle.y, 1.5 * seg(t, 0.6 * BAR, 0.72 * BAR), 1, () => rect(g, '#5a3c10', -0.5, -3, 1, 6))
  const x = furious ? 116 + 8 * sway : 112
  Kit.guest(S, hero, x, 0.62, { flip: furious && sway < 0, hop: furious ? 12 * abs(sin(9 * t)) : 0 })
  for (let i = 0; furious && i < 4; i++) path(g, '#ffffff', 2, [x - 18 + 10 * i, 50, x - 21 + 12 * i, 40])
  if (reach > 0) Kit.hand(g, handle.x, lerp(260, handle.y + 8, reach), 0.8, 1, true, hero)
  const awed = seg(t, 0.82 * BAR, BAR)
  if (awed > 0) {
    addGlow(g, x, 46 - 6 * awed, 16, '#ffffff', 1 - 0.3 * awed)
    Kit.lettering(g, '!', x, 52 - 6 * awed, `bold 20px ${Kit.SERIF}`, rgba('#ffe060', 1 - 0.3 * awed))
  }
  Kit.vignette(g, 0.4)
}

/** A hooded figure of cardboard in a cape, which stands on the point and leans by `wob`. */
function standee(g: Kit.Context, x: number, y: number, wob: number): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', x, y, 30, 4)
  placed(g, x, y, wob, 1, () => {
    rect(g, '#a8835a', -20, -5, 40, 5)
    poly(g, '#fff8ec', [-25, -5, -15, -88, -17, -104, 0, -123, 17, -104, 15, -88, 25, -5])
    poly(g, '#3c3450', [-22, -8, -12, -86, 12, -86, 22, -8])
    poly(g, '#5a4c78', [-14, -88, -14, -103, 0, -119, 14, -103, 14, -88, 0, -80])
    ell(g, '#14101e', 0, -98, 8, 9)
    for (const eye of [-4, 2]) rect(g, '#ffd060', eye, -99, 2, 2)
    rect(g, '#2a2440', -1, -80, 2, 72)
  })
}

const paintedBlaster = Kit.prop(
  (g, _, T) => {
    poly(g, '#20242c', [-5, 0, 2, 0, 1, 11, -6, 11])
    rect(g, '#20242c', -9, -5, 25, 6)
    rect(g, '#b8bcc8', -7, -5, 17, 3)
    ell(g, '#4ae0ff', 3, -5, 5, 5)
    rect(g, '#b8bcc8', -3, -5, 12, 3)
    addGlow(g, 3, -8, 15 + 3 * sin(9 * T), '#5ae8ff', 0.8)
  },
  { loop: 0.7, pictures: 1 },
)

/** A toy-like ray gun with its grip at the point, aimed to the right. */
function blaster(g: Kit.Context, x: number, y: number, s: number, T: number): void {
  paintedBlaster(g, x, y, { s, t: T })
}

function confront(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const x = lerp(40, 186, seg(t, 0, 0.5)) - 26 * seg(t, 0.55, 0.9)
  const hit = t > 0.5 ? 0.12 * sin(18 * t) * (1 - seg(t, 0.5, 1.4)) : 0
  const pats = t > 2 && t < 2.6 ? 0.02 * sin(24 * t) : 0
  const burst = seg(t, 0.4, 0.55)
  Kit.corridor(g, T)
  standee(g, 222, 222, 0.01 * sin(1.5 * T) + hit + pats)
  Kit.guest(S, hero, x, 0.62, {
    hop: 6 * sin(PI * seg(t, 0.55, 0.9)),
    holds(hand) {
      if (t > 0.95 && t < 1.95) blaster(g, hand.x, hand.y, 1.6, T)
    },
  })
  if (t > 2) placed(g, 218, 100 - 6 * abs(sin(12 * (t - 2))), PI / 2, 0.5, () => Kit.hand(g, 0, 0, 1, 1, false, hero))
  for (let i = 0; burst > 0 && burst < 1 && i < 6; i++) {
    const [c, s] = [cos((PI * i) / 3), sin((PI * i) / 3)]
    path(g, rgba('#ffffff', 1 - burst), 2, [196 + 8 * c, 130 + 8 * s, 196 + 20 * c, 130 + 20 * s])
  }
  Kit.vignette(g, 0.4)
}

/** A dark blue glove with light fingers. */
const glove = Kit.prop((g) => {
  poly(g, '#22305a', [-10, 14, 10, 14, 14, 60, -14, 60])
  rect(g, '#ffffff', -11, 10, 22, 5)
  poly(g, '#1d3074', [-12, -6, 12, -6, 10, 10, -10, 10])
  for (let i = 0; i < 4; i++) {
    const top = -20 + 3 * abs(i - 1.5)
    rect(g, '#b8c8f0', 6 * i - 11, top, 4, -4 - top)
  }
})

function salute(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lit = seg(t, 0.02, 0.12)
  const up = seg(t, 0.4, 0.8)
  const escort = seg(t, 0.8, 1.2)
  const follow = seg(t, 1.3, 1.8)
  const burst = seg(t, 0.7 * BAR, BAR)
  const size = 173
  Kit.stageFloor(g, 0.7)
  Kit.beam(g, 160, BLUE, lit, 90)
  Kit.motes(g, 160, T, lit)
  for (const side of [-1, 1]) {
    const x = 160 + 104 * side
    Kit.gynoidAt(S, x, 250, 150, { a: escort, flip: side < 0 })
    if (follow > 0) Kit.hand(g, x + 22 * side, lerp(180, 124, follow), 0.6, escort, side < 0, GYNOID)
  }
  S.bust(hero, 160, 250, size)
  if (up > 0) {
    const brow = Kit.bustAt(hero, 160, 250, size, 1)
    glove(g, brow.x + 40, brow.y + 60 * (1 - up), { s: 1.7, rot: -0.45 })
  }
  for (let i = 0; burst > 0 && burst < 1 && i < 10; i++) {
    const angle = (2 * PI * i) / 10
    const col = rgba(i % 2 ? '#a8dcff' : '#ffffff', 1 - burst)
    Kit.lozenge(g, col, 160 + 110 * burst * cos(angle), 140 + 80 * burst * sin(angle), 3, 6)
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
