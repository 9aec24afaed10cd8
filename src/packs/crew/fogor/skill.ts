// Fogor: a smaller constellation spares three of its stars for the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eIn, eOut } = Kit
const { lighter, path, reeling, rgba, seg, shine } = Kit
const { slashMark, standing, star5, stars, thrown, vignette } = Kit
const FIVE_STARS = [
  { x: 120, y: 62 },
  { x: 142, y: 52 },
  { x: 164, y: 64 },
  { x: 180, y: 48 },
  { x: 150, y: 80 },
]
const shotAt = (i: number): number => 0.3 + 0.16 * i

function shootThreeStars(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const n = P.foes.length
  const targets = n ? [0, n - 1, Math.floor(n / 2)].map((i) => P.foes[i]) : []
  const lit = eOut(seg(t, 0.05, 0.3))

  backdrop(S, P, 0.55, '#0a0620')
  stars(g, T, 40, 6, 0.6)
  reeling(
    S,
    P,
    0.4,
    targets.some((_, i) => during(t - shotAt(i), 0.06, 0.2)),
  )
  lighter(g, () =>
    path(
      g,
      rgba('#ffd080', 0.5 * lit),
      1,
      FIVE_STARS.flatMap(({ x, y }) => [x, y]),
    ),
  )
  for (const [i, { x, y }] of FIVE_STARS.entries()) {
    const size = targets[i] && t > shotAt(i) ? seg(t, 0.85, 1) : lit
    shine(g, x, y, 10 * size, '#ffd070', 0.6)
    star5(g, x, y, 3.5 * size, 0, '#fff0b0')
  }
  for (const [i, one] of targets.entries()) {
    const k = eIn(seg(t - shotAt(i), 0, 0.08))
    const from = FIVE_STARS[i]
    const { x, y } = thrown(from, chestOf(one), k)
    slashMark(g, ['#ffb040', 3, '#fff0b0', 1], [from.x, from.y, x, y], k && 1, 1 - seg(t - shotAt(i), 0.08, 0.2))
    if (during(k, 0, 1)) star5(g, x, y, 5, 20 * T, '#ffffff')
    burstOn(S, 'fire', one, shotAt(i) + 0.08, 0.8, i)
  }
  standing(S, P, 74, 0.74, { rot: -0.05 * lit })
  vignette(g, 0.35)
}

export const fogorSkill = {
  skill: {
    line: 'Простите, звёзды!',
    d: 1,
    sfx: [
      [0.02, 'sparkle'],
      [0.36, 'hit'],
      [0.52, 'hit'],
      [0.68, 'crit'],
    ],
    act: shootThreeStars,
  },
} satisfies Partial<Kit.HeroFilms>
