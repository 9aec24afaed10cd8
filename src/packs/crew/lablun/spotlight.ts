// Lablun draws a little train in the artists' alley, lets it drive through his sketchbook, and catches what the conductor drops.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.lablun = {
  brief: 'gravity',
  jury: 'pose',
  beats: scene({
    alley: `${Kit.BAR}: 0.1 step, 0.45 text, 0.75 text, 1.05 text, 1.35 text`,
    flip: `${Kit.BAR}: 0.05 swing, 0.3 select, 0.53 select, 0.76 select, 0.99 select, 1.22 select, 1.5 glint`,
    gravity: `${Kit.BAR}: 0.08 step, 0.3 break_obj, 0.42 tech, 0.48 debuff, 1.2 buff, 1.62 step`,
    pose: `${Kit.BAR}: 0.05 lever, 0.35 cheer, 0.9 shutter, 1.4 star5`,
  }),
}

Kit.CUT_WHO.lablun = { gravity: 'Хидрескан' }

const { ell, eOut, hx, lerp, line, path, placed, poly, rect, rgba, seg, addGlow } = Kit
const { floor, min, sin, cos, PI } = Math
const INK = '#2a2440'
const PAPER = '#f6efdc'
const FIELD = '#a07aff'

/** The train in the order in which he draws it, on a grid of 48 × 34. */
const TRAIN = [
  [4, 28, 44, 28],
  [4, 28, 4, 14],
  [4, 14, 36, 14],
  [36, 14, 44, 22],
  [44, 22, 44, 28],
  ...[9, 20].flatMap((x) => [
    [x, 17, x + 6, 17],
    [x + 6, 17, x + 6, 22],
    [x + 6, 22, x, 22],
    [x, 22, x, 17],
  ]),
  [30, 14, 30, 8],
  [30, 8, 34, 8],
  [34, 8, 34, 14],
] as const

/** Draws the first share `p` of the train; tells where the pen is. The wheels come last. */
function doodle(g: Kit.Context, x: number, y: number, s: number, p: number, colour: string): Kit.Point | undefined {
  if (p <= 0) return undefined
  const drawn = min(1, p) * TRAIN.length
  const w = Math.max(1, 0.9 * s)
  let tip: Kit.Point | undefined
  for (const [i, [x0, y0, x1, y1]] of TRAIN.entries()) {
    const share = min(1, drawn - i)
    if (share <= 0) break
    tip = { x: x + s * lerp(x0, x1, share), y: y + s * lerp(y0, y1, share) }
    line(g, colour, w, x + s * x0, y + s * y0, tip.x, tip.y)
  }
  if (p >= 1) for (const wheel of [12, 34]) Kit.ring(g, colour, w, x + s * wheel, y + s * 30, 3 * s)
  return tip
}

function alley(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.hallShot(S, () => {
    S.fig(hero, 104, 318, { k: 2.625 })
    rect(g, '#5c3826', 0, 166, Kit.LW, 74)
    rect(g, '#a880e0', 0, 166, Kit.LW, 3)
    placed(g, 40, 186, -0.1, 1, () => {
      rect(g, '#fff4d8', -31, -9, 62, 17)
      Kit.lettering(g, 'НАБРОСКИ', 0, 3, `bold 9px ${Kit.SERIF}`, '#6a3cb0')
    })
    placed(g, 234, 186, -0.08, 1, () => {
      rect(g, '#3c2030', -54, -24, 108, 48)
      rect(g, PAPER, -52, -22, 104, 44)
      rect(g, '#c4b490', 0, -22, 1, 44)
      for (let i = 0; i < 4; i++) rect(g, rgba(INK, 0.16), -46, -12 + 8 * i, 40, 1)
      const tip = doodle(g, 2, -20, 1, seg(t, 0.3, 1.5), INK)
      if (!tip || t > 1.6) return
      line(g, '#1c1828', 2, tip.x, tip.y, tip.x + 9, tip.y - 13)
      ell(g, '#1c1828', tip.x + 9, tip.y - 13, 2, 3)
    })
  })
}

/** Seconds that a page takes. */
const PAGE = 240 / 130 / 8
const LAST_PAGE = 1.4

function paintDesk(g: Kit.Context): void {
  Kit.wash(g, '#5c3826', '#38201c')
  for (let i = 0; i < 9; i++) line(g, rgba('#20100c', 0.4), 1, -60, 14 + 27 * i, 380, 4 + 27 * i)
  rect(g, '#3c2030', 18, 14, 284, 198)
  rect(g, PAPER, 22, 18, 136, 190)
  rect(g, PAPER, 162, 18, 136, 190)
  rect(g, '#a89468', 158, 18, 4, 190)
}

function flip(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const page = floor(min(t, LAST_PAGE) / PAGE)
  const k = (t % PAGE) / PAGE
  const x = 170 + 10 * min(page, 6) - 20
  Kit.bgLayer(g, 'sketchbook', paintDesk)
  doodle(g, 30, 73, 2.2, 1, rgba('#8a8898', 0.55))
  Kit.clip(g, 162, 18, 136, 190, () => {
    doodle(g, x, 73, 2.2, 1, INK)
    for (let i = 0; i < 3; i++) line(g, INK, 1, x - 4, 108 + 9 * i, x - 18, 108 + 9 * i)
  })
  if (t < LAST_PAGE) {
    const free = lerp(298, 162, eOut(k))
    const lift = 18 * sin(PI * k)
    rect(g, rgba('#3a2810', 0.1), free, 18, 298 - free, 190)
    poly(g, '#e8dcbc', [162, 18, free, 18 - lift, free, 208 - 0.4 * lift, 162, 208])
  } else {
    const q = seg(t, 1.45, S.d)
    addGlow(g, x + 52, 112, 50, '#ffd070', 0.5 * sin(PI * q))
    Kit.diamondBurst(g, x + 52, 112, q, '#ffb830', 12, 31)
  }
  Kit.hand(g, 288, 236, 0.9, 1, true, hero)
  Kit.vignette(g, 0.35)
}

const TRIP = 0.42
const CENTRE = { x: 226, y: 112 }

const paintedBox = Kit.prop((g, { i }: { i: number }) => {
  rect(g, '#4c3020', -13.5, -7, 27, 14)
  rect(g, i % 2 ? '#c08a54' : '#b07c48', -13, -6.5, 26, 13)
  rect(g, '#dcb080', -13, -6.5, 26, 3)
  rect(g, '#c83c3c', -2.5, -6.5, 5, 13)
})

function box(g: Kit.Context, x: number, y: number, rot: number, i: number, held: number): void {
  if (held > 0) addGlow(g, x, y, 20, FIELD, 0.6 * held)
  paintedBox(g, x, y, { rot, i })
}

function gravity(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const conductor = lerp(350, 272, eOut(seg(t, 0, 0.3)))
  const drop = eOut(seg(t, 1.2, 1.75))
  const held = seg(t, TRIP, 0.5) * (1 - drop)
  Kit.hallShot(S, () => {
    // A folding table.
    for (const leg of [-34, 32]) path(g, '#5a6078', 3, [188 + leg, 180, 188 - 0.8 * leg, 222])
    rect(g, '#d8dcec', 146, 176, 84, 5)
    Kit.guest(S, hero, 96, 0.68)
    const hand = Kit.guestHand(S, hero, 96, 0.68, 1)
    if (held > 0) {
      addGlow(g, CENTRE.x, CENTRE.y, 100, FIELD, 0.5 * held)
      Kit.lighter(g, () => {
        for (let i = 0; i < 3; i++) {
          const q = (0.7 * T + i / 3) % 1
          Kit.ring(g, rgba(FIELD, held * (1 - q)), 2, CENTRE.x, CENTRE.y, 20 + 80 * q)
        }
        line(g, rgba(FIELD, held), 1, hand.x, hand.y, CENTRE.x, CENTRE.y)
      })
      addGlow(g, hand.x, hand.y, 16, FIELD, held)
    }
    placed(g, conductor, 214, -0.4 * seg(t, 0.28, TRIP) * (1 - drop), 1, () => S.bust('hidreskan', 0, 0, 80))
    const fly = Math.max(0, min(t, TRIP) - 0.3)
    const afloat = seg(t, TRIP, 1.2)
    for (let i = 0; i < 5; i++) {
      const [side, spin, turn] = [hx(i, 1, 57), hx(i, 2, 57), hx(i, 3, 57)]
      const x = conductor - 4 - (60 + 260 * side) * fly + 2 * held * sin(2 * T + i)
      const y = 128 - 13 * i - (80 + 30 * i) * fly + 260 * fly * fly + 2 * held * cos(2 * T + i)
      const rot = (t < TRIP ? 0.04 * sin(9 * T + i) : 0) + 9 * (spin - 0.5) * fly + 0.3 * turn * afloat
      box(g, lerp(x, 188, drop), lerp(y, 169 - 13 * i, drop), rot * (1 - drop), i, held)
    }
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const rise = eOut(seg(t, 0.2, 0.8))
  const y = lerp(150, 80, rise)
  Kit.poseShot(S, hero, FIELD, {
    before() {
      path(g, '#1a1428', 8, [40, 240, 46, 124])
      ell(g, '#f0c860', 46, 120, 7, 7)
      ell(g, '#d82c48', 46, 118, 3, 3)
      addGlow(g, 256, y, 40, FIELD, rise)
      for (let i = 0; rise > 0 && i < 14; i++) {
        const angle = (2 * PI * i) / 14 + 2.2 * T
        const r = 18 + 4 * sin(3 * T + i)
        rect(g, rgba('#d8c0ff', rise), Math.round(256 + r * cos(angle)), Math.round(y + 0.4 * r * sin(angle)), 1, 1)
      }
      Kit.arc(g, rgba(FIELD, rise), 2, 256, y, 16, 5, 0, 2 * PI)
      ell(g, '#04020a', 256, y, 7 * rise, 7 * rise)
    },
  })
}

Kit.PAINTERS.lablun = { alley, flip, gravity, pose }
Kit.CUT_LINES.lablun = {
  alley: 'Кадр первый: поезд стоит, коллега.',
  flip: 'Кадры со второго по седьмой: поехал!',
  gravity: 'Хидрескан не падал. Показалось.',
  pose: 'Последний кадр. Не моргаем.',
}
Kit.QUOTES.lablun = 'В последнем кадре все дома, коллега. Осталось дорисовать дорогу.'
