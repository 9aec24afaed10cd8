// Plugris's ultimate: one kick, and the order goes up nine floors with the door.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { lettering } from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eased, eIn, flare, FLOOR, hero, lerp, rect, seg } = Kit

const KICK = 0.6
const CUT = 0.85
const STOREY = 56
/** The foe's height. */
const TALL = 104
/** On one leg, with the other heel in the door. */
const KICKING = poseOf([-34, 16, [-60, -86], [44, 112], [-4, -2], [86, 94]])

/** Whoever stood before the door goes with it, tumbling around the point. */
function thrown(S: Kit.CineStage, P: Kit.CutInProps, x: number, y: number, rot: number, size: number): void {
  const main = Kit.mainFoe(P)
  if (main.u)
    Kit.placed(S.g, x, y, rot, size, () =>
      Kit.foe(S, { ...main, u: main.u! }, { x: 0, y: TALL / 2, scale: TALL / main.s, aloft: rot !== 0 }),
    )
}

function kick(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const run = eIn(seg(t, 0.3, KICK))
  const flown = seg(t, KICK, CUT)
  Saihy.landing(g)
  Kit.jolted(S, KICK, 5, () => {
    Saihy.spikes(g, 180, 330, FLOOR, 90, flown, 3)
    Saihy.flatDoor(g, 220 + 50 * flown, 145 - 110 * flown, 1.4 * flown, 1, t > KICK)
    Saihy.double(S, 'zoumen', lerp(130, 70, run), 150, eased(t, 0.05, 0.3), { swing: lerp(-0.6, 0.7, run) })
    thrown(S, P, 240 + 40 * flown, FLOOR - TALL / 2 - 90 * flown, 1.4 * flown, 1)
    const pose = t < 0.3 ? 'stand' : t < KICK - 0.06 ? Kit.stride(t - 0.3, 7) : KICKING
    hero(S, P, lerp(60, 138, run), Saihy.COMBO_FEET, { s: 0.9, pose, v: Saihy.shouting(t, 0.3) })
  })
  flare(S, '#e0f6ff', 0.7, KICK, KICK + 0.08)
}

/** One of the storeys, from its roof beam down; the third kind has somebody awake at every window. */
const storey = Kit.prop((g, { kind }: { kind: string }) => {
  const [brick, joint, stone, shade, glass] = ['#b4785c', '#9a6048', '#ecd0ac', '#b89878', '#40385c']
  rect(g, brick, -230, 0, 230, STOREY)
  for (let row = 0; row < 9; row++)
    for (let x = -228 + (row % 2 ? 7 : 0); x < -4; x += 14)
      if (Kit.hx(x + 300, row, 83) < 0.4) rect(g, joint, x, 6 + 6 * row, 11, 3)
  for (let i = 0; i < 4; i++) {
    const [x, lit] = [-214 + 42 * i, kind === '2' || Kit.hx(i, Number(kind), 83) < 0.5]
    rect(g, stone, x - 3, 11, 30, 34)
    rect(g, lit ? '#ffe08a' : glass, x, 14, 24, 28)
    if (lit && i % 2) {
      Kit.ell(g, '#7a4c3c', x + 8, 29, 4, 4.6)
      rect(g, '#7a4c3c', x + 3, 34, 10, 8)
    }
    if (lit)
      for (const side of [0, 18])
        Kit.poly(g, '#f09a68', [x + side, 14, x + side + 6, 14, x + side + (side ? 6 : 3), 34, x + side + (side ? 3 : 0), 34])
    rect(g, stone, x + 11, 14, 2, 28)
    rect(g, shade, x - 5, 44, 34, 3)
    if ((i + Number(kind)) % 3) continue
    for (let pot = 0; pot < 4; pot++) {
      Kit.ell(g, '#5a9a4c', x + 3 + 6 * pot, 41, 4, 3)
      rect(g, pot % 2 ? '#ff7a8a' : '#ffe070', x + 2 + 6 * pot, 38, 2.4, 2.4)
    }
  }
  rect(g, '#6c5a64', -10, 0, 5, STOREY)
  rect(g, '#8e7c84', -10, 26, 6, 3)
  rect(g, stone, -230, 0, 236, 5)
  rect(g, shade, -230, 5, 234, 2)
})

/** The camera climbs the house after the door, and loses it above the roof. */
function ascent(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const climbed = Kit.sm(seg(t, CUT - 0.15, 1.5))
  const away = seg(t, 1.25, 1.6)
  const street = 210 + (9 * STOREY - 70) * climbed
  Kit.skyOf(g, '#2c3c80', '#f0b070')
  for (let i = 0; i < 5; i++) {
    const [cloudX, cloudY] = [196 + 44 * i, street - 90 - 96 * i]
    for (const side of [-1, 0, 1]) Kit.ell(g, 'rgba(255, 232, 214, 0.5)', cloudX + 16 * side, cloudY - (side ? 0 : 5), 20, 8)
  }
  for (let floor = 1; floor <= 9; floor++) {
    const y = Math.round(street - STOREY * floor)
    if (y < -STOREY || y > Kit.LH) continue
    storey(S, 170, y, { kind: `${floor % 3}` })
    lettering(g, `${floor}`, 142, y + 40, 'bold 28px serif', '#fff4dc')
  }
  const [x, y] = [lerp(222, 250, away), lerp(130, 62, away)]
  if (away < 1) {
    Kit.fireTail(g, x, y, -1.45, 130 * (1 - away), 22 * (1 - away), '#8adfff', 0.8)
    Saihy.flatDoor(g, x, y, 9 * T, 0.7 * (1 - away), true)
    thrown(S, P, x, y, 9 * T + 0.5, 0.8 * (1 - away))
  }
  Kit.star5(g, x, y, 13 * eased(t, 1.52, 1.68), 3 * T, '#ffe060')
}

Kit.addFilms('plugris', {
  ult: {
    line: 'Лифт не работает. Подброшу!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.8,
    sfx: [
      [0.1, 'tech'],
      [0.35, 'swing'],
      [KICK, 'crit'],
      [CUT, 'whoosh'],
      [1.55, 'glint'],
    ],
    act: (S, P) => (S.t < CUT ? kick(S, P) : ascent(S, P)),
  },
})
