// Nemok's ultimate: the rings turn, the third eye opens, and what was foreseen comes down.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { during, eased, flare, seg } = Kit

function openTheEye(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.15, 0.8)
  const open = seg(t, 0.6, 1)
  const rain = seg(t, 1, 1.5)

  Fives.violetNight(g, T, 80)
  Fives.divRing(g, 160, 100, 100 * grown, T, grown)
  // It opens in the sky over her, as wide as she is tall.
  Fives.thirdEye(g, 160, 62, 1 + 3.4 * open, open, open)
  Kit.whole(S, P, 160, {
    s: 0.66,
    pose: t < 0.14 ? 'stand' : t < 0.96 ? 'open' : 'cheer',
    v: open < 0.5 ? { closed: true } : undefined,
  })
  // Its look sends them down to both sides of her.
  for (let i = 0; i < 12; i++) {
    const fallen = seg(rain, 0.03 * i, 0.6 + 0.03 * i)
    const end = 160 + (i % 2 ? 1 : -1) * (64 + 16 * ((i >> 1) % 6))
    const [x, y] = [Kit.lerp(160, end, fallen), Kit.lerp(62, 206, fallen)]
    const back = 0.3
    if (during(fallen, 0, 1))
      Kit.slashMark(g, ['#ff70c8', 5, '#fff0fa', 1.5], [Kit.lerp(x, 160, back), Kit.lerp(y, 62, back), x, y], 1, 1)
  }
  flare(S, '#e0d0ff', 0.5, 1, 1.06)
}

export const nemokUlt = {
  ult: {
    line: 'Всё сущее подчиняется своим законам...',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'scan'],
      [0.8, 'ult'],
      [1.1, 'crit'],
    ],
    act: openTheEye,
  },
} satisfies Partial<Kit.HeroFilms>
