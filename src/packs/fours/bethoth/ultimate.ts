// Bethoth's ultimate: the edict is written in one stroke and stamped before the ink is dry.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inLang } from '../../../core/language.ts'
import * as Fours from '../scenes/kit.ts'

const { eased, eIn, lerp, placed, poly, rect, seg, shine, waning } = Kit

/** A star of five points in one stroke, with the middle of each line. */
const STROKE = Array.from({ length: 11 }, (_, i) => {
  const corner = (n: number): [number, number] => [212 + 42 * Math.sin(0.8 * Math.PI * n), 90 - 42 * Math.cos(0.8 * Math.PI * n)]
  const [from, to] = [corner(Math.floor(i / 2)), corner(Math.ceil(i / 2))]
  return [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2]
}).flat()

const OUTLINE = Array.from({ length: 10 }, (_, i) => {
  const r = i % 2 ? 16 : 42
  return [212 + r * Math.sin(0.2 * Math.PI * i), 90 - r * Math.cos(0.2 * Math.PI * i)]
}).flat()

/** The edict's paper, 150 wide, between two lacquered rods; its point is the upper left corner. */
const scroll = Kit.prop((g) => {
  const [paper, old, gold, lacquer] = ['#f2e6ca', '#dcc8a0', '#d8a840', '#8a2c28']
  rect(g, paper, 0, 0, 150, 150)
  for (const [x, y, w, h] of [
    [5, 6, 140, 2],
    [5, 142, 140, 2],
    [5, 6, 2, 138],
    [143, 6, 2, 138],
  ] as const)
    rect(g, gold, x, y, w, h)
  // What the clerks had written before.
  for (let line = 0; line < 6; line++)
    for (let x = 14, i = 0; x < 132; i++) {
      const w = 5 + 12 * Kit.hx(i, line, 71)
      rect(g, old, x, 20 + 20 * line, Math.min(w, 134 - x), 2)
      x += w + 4
    }
  for (const side of [0, 1]) Kit.poly(g, gold, side ? [150, 0, 150, 14, 136, 0] : [0, 0, 14, 0, 0, 14])
  for (const y of [-6, 149]) {
    rect(g, lacquer, -6, y, 162, 7)
    for (const knob of [-9, 154]) rect(g, gold, knob, y - 1, 5, 9)
    for (const band of [10, 136]) rect(g, gold, band, y, 3, 7)
  }
})

function edict(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const written = seg(t, 0.25, 0.95)
  const stamped = eased(t, 1, 1.2)
  const tip = 2 * Math.max(1, Math.floor(11 * written) - 1)

  Fours.courtRoom(g)
  shine(g, 84, 140, 70, '#c06888', 0.4)
  const pose = t < 0.22 ? 'stand' : t < 0.5 ? 'lift' : t < 0.94 ? 'reach' : t < 1.08 ? 'raise' : 'strike'
  const hand = Kit.whole(S, P, 70, { pose, v: written < 1 ? { closed: t < 0.22 } : { mood: 'stern', mouth: 'open' } })
  shine(g, hand.x, hand.y, 10 + 20 * written, '#ffc880', 0.8 * written)
  scroll(S, 148, 36)
  // Gold runs into it once it is closed.
  poly(g, Kit.rgba('#e8a830', 0.9 * seg(t, 0.93, 1.05)), OUTLINE)
  if (written > 0) Fours.brush(g, STROKE, written, '#1c1218', 5)
  const x = STROKE[tip] + 60 * eIn(seg(t, 0.95, 1.1))
  // The brush goes where the hand points.
  if (Kit.during(written, 0, 1)) Kit.lightBeam(g, '#ffb060', 2, hand, { x: x + 8, y: STROKE[tip + 1] - 12 }, 0.7)
  placed(g, x, STROKE[tip + 1], 0.6, 1, () => {
    g.globalAlpha *= seg(t, 0.1, 0.25) * waning(t, 0.95, 1.1)
    rect(g, '#a86838', -1.5, -46, 3, 36)
    poly(g, '#1c1218', [0, 1, -4, -8, -2, -13, 2, -13, 4, -8])
  })
  // Those whom it sends out wait under it, and go once it is stamped.
  for (const [i, ally] of Kit.otherAllies(P).entries()) {
    const sent = t > 1.05
    shine(g, 178 + 46 * i, 176, 30, '#ffd060', sent ? 0.8 * waning(t, 1.05, 1.45) : 0)
    Kit.shadow(g, 178 + 46 * i, Kit.FEET - 1, 26)
    Kit.standing(S, ally, 178 + 46 * i, 0.42, sent ? { pose: i % 2 ? 'cheer' : 'lift', v: { mood: 'smile' } } : {})
  }
  Fours.stamp(g, 262, 116, 0.9 * lerp(2.4, 1, stamped), inLang('УКАЗ'), stamped)
  Kit.flare(S, '#fff0c8', 0.4, 1.05, 1.2)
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
