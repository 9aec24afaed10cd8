// Bethoth's ultimate: the sign for haste is written in six strokes, and runs off with everybody.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inLang } from '../../../core/language.ts'
import * as Fours from '../scenes/kit.ts'

const { eOut, lerp, poly, rect, seg, shine } = Kit

/** The edict's paper, 150 wide, between two lacquered rods; its point is the upper left corner. */
const scroll = Kit.prop((g) => {
  const [paper, old, gold, lacquer] = ['#f2e6ca', '#e4d4ae', '#d8a840', '#8a2c28']
  rect(g, paper, 0, 0, 150, 150)
  for (const [x, y, w, h] of [
    [5, 6, 140, 2],
    [5, 142, 140, 2],
    [5, 6, 2, 138],
    [143, 6, 2, 138],
  ] as const)
    rect(g, gold, x, y, w, h)
  for (let line = 0; line < 6; line++)
    for (let x = 14, i = 0; x < 132; i++) {
      const w = 5 + 12 * Kit.hx(i, line, 71)
      rect(g, old, x, 20 + 20 * line, Math.min(w, 134 - x), 2)
      x += w + 4
    }
  for (const side of [0, 1]) poly(g, gold, side ? [150, 0, 150, 14, 136, 0] : [0, 0, 14, 0, 0, 14])
  for (const y of [-6, 149]) {
    rect(g, lacquer, -6, y, 162, 7)
    for (const knob of [-9, 154]) rect(g, gold, knob, y - 1, 5, 9)
    for (const band of [10, 136]) rect(g, gold, band, y, 3, 7)
  }
})

/** Its tuft is at the point, its long handle runs to the left. */
const brush = Kit.thing((g) => {
  rect(g, '#5c2c1c', -104, -2.4, 82, 4.8)
  rect(g, '#b06a40', -104, -2.4, 82, 1.4)
  for (const band of [-104, -60, -26]) rect(g, '#e0b048', band, -3.2, 5, 6.4)
  poly(g, '#f0e8d8', [-22, -3, -16, -6, -10, -6, -10, 6, -16, 6, -22, 3])
  poly(g, '#1c1218', [-12, -6.4, -5, -5, 3, 0, -5, 5, -12, 6.4])
})

type Stroke = readonly [fromX: number, fromY: number, bentX: number, bentY: number, toX: number, toY: number, w: number]

/** The sign: its head, its body, both arms and both legs. Whoever sees it, runs. */
const SIGN: readonly Stroke[] = [
  [6, -50, 14, -52, 20, -42, 15],
  [4, -32, -2, -12, -12, 4, 15],
  [2, -30, 20, -14, 40, -26, 8],
  [0, -28, -20, -34, -36, -14, 8],
  [-12, 2, 16, 4, 18, 38, 12],
  [-13, 4, -16, 26, -46, 28, 11],
]

const along = ([x0, y0, x1, y1, x2, y2]: Stroke, k: number): Kit.Point => ({
  x: lerp(lerp(x0, x1, k), lerp(x1, x2, k), k),
  y: lerp(lerp(y0, y1, k), lerp(y1, y2, k), k),
})

/** Ink swells where the brush is pressed down, and runs dry at the end. */
function inked(g: Context, stroke: Stroke, k: number, x: number, y: number, s: number, ink: string): void {
  if (k <= 0) return
  const [upper, lower]: [number[], number[]] = [[], []]
  for (let i = 0; i <= 12; i++) {
    const at = (k * i) / 12
    const [now, next] = [along(stroke, at), along(stroke, at + 0.02)]
    const long = Math.hypot(next.x - now.x, next.y - now.y) || 1
    const half = (s * stroke[6] * (0.72 + 0.34 * Math.cos(6.6 * at) - 0.42 * at ** 3)) / 2 + (i % 2 ? 0.4 : 0)
    const [dx, dy] = [(-(next.y - now.y) * half) / long, ((next.x - now.x) * half) / long]
    upper.push(x + s * now.x + dx, y + s * now.y + dy)
    lower.unshift(y + s * now.y - dy)
    lower.unshift(x + s * now.x - dx)
  }
  poly(g, ink, [...upper, ...lower])
}

function sign(g: Context, written: number, x: number, y: number, s: number, ink = '#1c1218'): void {
  for (const [i, stroke] of SIGN.entries()) inked(g, stroke, eOut(seg(written, i / 6, (i + 1) / 6)), x, y, s, ink)
}

const WRITES = [0.27, 0.9] as const
const STAMPS = 1.05
const LEANS = poseOf([14, -4, [-30, 20], [72, 96], [-22, -14], [26, 0]], 'leans to the paper')

function edict(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  Fours.courtRoom(g)
  const at = { x: 226, y: 116 }
  const written = seg(t, ...WRITES)
  if (t < WRITES[0]) {
    // A drop of ink falls before anybody has breathed.
    shine(g, 130, 110, 140, '#c06888', 0.5)
    Kit.wielding(S, P, Kit.closeUp(112, { pose: 'reach', v: { closed: t < 0.18, mood: 'stern' } }), (hand) =>
      brush(S, hand!.x + 56, hand!.y - 56, 1.5, -0.78),
    )
    return
  }
  const sent = t - STAMPS
  shine(g, 200, 110, 150, '#ffd0a0', 0.35)
  if (sent < 0) {
    scroll(S, 146, 38, { s: 1.05 })
    sign(g, written, at.x, at.y, 1.05)
    // The brush is in her hand, and its tuft on the stroke.
    const n = Math.min(5, Math.floor(6 * written))
    const here = along(SIGN[n]!, eOut(6 * written - n))
    const tip = { x: at.x + 1.05 * here.x, y: at.y + 1.05 * here.y }
    // She goes along with it.
    const herX = 58 + Kit.cl((tip.x - 190) / 70) * 58
    const her = [herX, 214, { k: 2, s: 0.86, pose: LEANS, v: { mood: 'stern' } }] as const
    Kit.shadow(g, herX, 213, 56)
    const hand = Kit.handOf(S, P.look, ...her)
    brush(S, tip.x, tip.y, 1.15, Math.atan2(tip.y - hand.y, tip.x - hand.x))
    S.fig(P.look, ...her)
    return
  }
  // It has left the paper, and nobody can stand still.
  const gone = eOut(sent / 0.4)
  Kit.jolted(S, STAMPS, 5, () => {
    scroll(S, 8, 38, { s: 1.05 })
    Fours.stamp(g, 88, 116, lerp(2.6, 1.5, eOut(sent / 0.1)), inLang('УКАЗ'), 1)
    Kit.hStreaks(g, S.T, 34, 4, -900, '#ffe0a0', 0.7, 50, 205)
    const x = lerp(120, 262, gone)
    for (const [back, a] of [
      [60, 0.25],
      [30, 0.5],
    ] as const)
      sign(g, 1, x - back * (1 - 0.4 * gone), 100, 1.1, Kit.rgba('#e09030', a))
    sign(g, 1, x, 100, 1.1, '#ffe890')
    Kit.friends(
      S,
      P,
      [
        [lerp(60, 148, gone), 208, 0.56],
        [lerp(100, 208, gone), 226, 0.72],
        [lerp(130, 276, gone), 212, 0.6],
      ],
      (i) => ({ pose: Kit.stride(t + 0.1 * i, 9), v: { mouth: 'open', mood: 'smile' } }),
    )
  })
  Kit.flare(S, '#fff0c8', 0.5, STAMPS, 1.1)
}

export const bethothUlt = {
  ult: {
    line: 'Записано: победить. Срок — сейчас.',
    side: 'r',
    team: 'speed',
    d: 1.45,
    sfx: [
      [0.25, 'shuffle'],
      [0.6, 'swing'],
      [1.05, 'hit'],
      [1.2, 'buff'],
    ],
    act: edict,
  },
} satisfies Partial<Kit.HeroFilms>
