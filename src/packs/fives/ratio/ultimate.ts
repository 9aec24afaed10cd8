// Bloravis's ultimate: what he has proved steps off the board and closes round the mistake.
import { poseOf } from '../../../art/people/figure/pose.ts'
import { SERIF } from '../../../art/stage.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eIn, eOut, lerp, path, rect, seg, shine } = Kit
const { sin, cos } = Math

const SNAPS = 0.7
const SHUTS = 1

/** The corners of a cube, and between which of them it has edges. */
const CORNERS = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => [i & 1 ? 1 : -1, i & 2 ? 1 : -1, i & 4 ? 1 : -1] as const)
const EDGES = CORNERS.flatMap((_, i) => [1, 2, 4].flatMap((bit) => (i & bit ? [] : [[i, i | bit] as const])))

/** A cube of chalk, `flat` as long as it is on the board; only its far or its near edges, if asked. */
function cube(g: Kit.CineStage['g'], x: number, y: number, r: number, turn: number, flat: number, side?: 'far' | 'near'): void {
  const at = CORNERS.map(([cx, cy, cz]) => {
    const [dx, dz] = [cx * cos(turn) - cz * sin(turn), cx * sin(turn) + cz * cos(turn)]
    return { x: x + r * (dx + 0.24 * flat * cz), y: y + r * (cy + 0.3 * dz * (1 - flat) - 0.24 * flat * cz), deep: dz }
  })
  for (const [from, to] of EDGES) {
    const [a, b] = [at[from]!, at[to]!]
    const near = a.deep + b.deep > 0
    if (side && near !== (side === 'near')) continue
    for (const [ink, w] of [
      ['#c89838', 4.4],
      ['#fffbe4', 2.2],
    ] as const)
      path(g, near || !side ? ink : Kit.rgba(ink, 0.6), w, [a.x, a.y, b.x, b.y])
  }
}

const chalk = Kit.thing((g) => {
  rect(g, '#d8d4c4', -3, -2.2, 14, 4.4)
  rect(g, '#fffdf0', -3, -2.2, 14, 2)
})

const book = Kit.prop((g) => {
  rect(g, '#5c1c2c', -13, -17, 26, 34)
  rect(g, '#8c2c40', -11, -17, 24, 32)
  rect(g, '#f4ecd8', -13, 14, 25, 3)
  rect(g, '#e0b84a', -7, -11, 16, 2)
  Kit.poly(g, '#e0b84a', [1, -4, 7, 7, -5, 7])
})

const WRITES = poseOf([4, -4, [22, 96], [104, 138], [-14, -4], [16, 2]], 'writes on the board')
const SNAPPED = poseOf([8, -6, [26, 92], [84, 96], [-24, -12], [26, 0]], 'has proved it')

function proveIt(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const look = { ...P.look, ...Kit.without(P, 'tome') }
  const him = { look }
  Fives.lectureHall(g, 186)
  S.lamp({ at: [200, 40], colour: '#ffe8b8', reach: 150, shadow: '#140e30', depth: 0.5 })
  if (t < SNAPS - 0.16) {
    // Close to the board: one can hear the chalk.
    rect(g, '#7a5430', 118, 24, 260, 160)
    rect(g, '#1e4434', 124, 30, 260, 148)
    rect(g, '#2c5a46', 124, 30, 260, 3)
    const k = seg(t, 0.04, 0.42)
    for (const [i, line] of ['P → Q', 'Q → R'].entries()) {
      const shown = line.slice(0, Math.ceil(line.length * seg(k, 0.3 * i, 0.3 * i + 0.3)))
      Kit.lettering(g, shown, 172, 66 + 26 * i, `bold 22px ${SERIF}`, '#f4f4e4', 'left')
    }
    g.save()
    g.globalAlpha = seg(k, 0.5, 0.8)
    cube(g, 264, 130, 25, 0, 1)
    g.restore()
    Kit.wielding(S, him, Kit.closeUp(94, { pose: WRITES, v: { mood: 'serious' } }), (hand) =>
      chalk(S, hand!.x + 3, hand!.y - 7 + sin(50 * t), 1.3, -0.8),
    )
    const dust = Kit.handOf(S, look, ...Kit.closeUp(94, { pose: WRITES }))
    Kit.sparks(g, S.T, dust.x + 8, dust.y - 8, 8, 3, '#f4f4e4', 12)
    return
  }
  const shut = t - SHUTS
  Fives.chalkboard(g, 132, 40, 168, 92, 1, S.T)
  Fives.plasterBust(g, 140, 196, 1)
  Kit.jolted(S, SHUTS, 5, () => {
    const k = seg(t, SNAPS, SHUTS)
    const { x, y, s } = Kit.rowOf(P, 250, 206).feet.reduce((_, one) => ({ ...one, s: Kit.rowOf(P, 250, 206).tall }), {
      x: 250,
      y: 206,
      s: 104,
    })
    const at = { x: lerp(276, x, eOut(k)), y: lerp(92, y - 0.46 * s, eIn(k)) }
    const r = shut < 0 ? lerp(16, 0.66 * s, eOut(k)) : lerp(0.66 * s, 0.46 * s, eOut(seg(shut, 0, 0.12)))
    const turn = 5 * k + 2.4 * Math.max(0, shut)
    shine(g, at.x, at.y, 1.6 * r, '#ffe080', 0.5)
    if (k > 0) cube(g, at.x, at.y, r, turn, 1 - eOut(2 * k), 'far')
    Kit.victims(S, P, 250, 206, SHUTS, SHUTS + 0.2)
    if (k > 0) cube(g, at.x, at.y, r, turn, 1 - eOut(2 * k), 'near')
    Kit.impact(g, at.x - r, at.y + r * 0.7, 40, seg(shut, 0, 0.36), '#ffe080', 2)
    Kit.impact(g, at.x + r, at.y - r * 0.6, 34, seg(shut, 0.04, 0.4), '#ffe080', 5)
    const struck = t > SNAPS
    const place = [
      74,
      213,
      { k: 2, s: 0.86, pose: struck ? SNAPPED : WRITES, v: { mood: 'stern', mouth: struck ? 'open' : undefined } },
    ] as const
    Kit.shadow(g, 74, 212, 52)
    // The book shuts in his other hand.
    Kit.wielding(S, him, place, (hand) => book(S, hand!.x + 2, hand!.y - 4, { s: 0.9, rot: -0.1 }), [-1])
  })
  Kit.flare(S, '#fff4c0', 0.4, SHUTS, 1.08)
}

export const ratioUlt = {
  ult: {
    line: 'Знание обличает истину и... заблуждение.',
    side: 'l',
    d: 1.5,
    sfx: [
      [0.1, 'select'],
      [0.35, 'text'],
      [0.7, 'text'],
      [1, 'crit'],
      [1.2, 'break'],
    ],
    act: proveIt,
  },
} satisfies Partial<Kit.HeroFilms>
