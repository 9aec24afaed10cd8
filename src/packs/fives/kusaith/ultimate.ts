// Kusaith's ultimate: she screws up her eyes, and her tail does the frightening.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { during, eased, lerp, seg, shine, waning } = Kit
const { sin } = Math

function looseTheTail(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.2, 0.8)
  const thrown = seg(t, 0.8, 1.4)

  Fives.courtYard(g, 190)
  Fives.courtLanterns(g, T, 30)
  const mates = Kit.onlookers(S, P, [214, 256, 298], 0.54, 1.1)
  Kit.whole(S, P, 74 + sin(60 * T) * waning(t, 0.3, 0.6), {
    pose: t < 0.12 ? 'stand' : t < 0.6 ? 'guard' : t < 0.8 ? 'raise' : t < 1.2 ? 'strike' : 'cheer',
    v: t < 0.55 ? { closed: true } : { mouth: 'open' },
  })
  Fives.tailSpirit(g, 146, 220 + 24 * grown, 1 + 1.4 * grown, T, grown)
  for (let i = 0; i < 6; i++) {
    const flown = seg(thrown, 0.06 * i, 0.5 + 0.06 * i)
    const mate = mates[i % 3]
    const to = mate ?? { x: Kit.stageEdges(g)[1] + 14, y: 30 + 30 * i }
    const [x, y] = [lerp(130, to.x, flown), lerp(110, to.y, flown)]
    if (!during(flown, 0, mate ? 2 : 1)) continue
    shine(g, x, y, 20, '#5affb0', 0.5)
    Fives.talisman(g, x, y, 2 * Math.PI * flown, 1, 1.3)
  }
}

export const kusaithUlt = {
  ult: {
    line: 'Зверь или демон, я всех сокрушу!',
    side: 'l',
    d: 1.5,
    team: 'buff',
    sfx: [
      [0.1, 'whoosh'],
      [0.45, 'ult'],
      [0.9, 'glint'],
      [1.1, 'buff'],
    ],
    act: looseTheTail,
  },
} satisfies Partial<Kit.HeroFilms>
