// Fogor: a smaller constellation spares three of its stars for the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eased, eIn, flashing, lightBeam, lighter, path, rgba, seg, standing, star5 } = Kit
const { stars, thrown, vignette } = Kit

const FIVE_STARS = [
  { x: 120, y: 62 },
  { x: 142, y: 52 },
  { x: 164, y: 64 },
  { x: 180, y: 48 },
  { x: 150, y: 80 },
]
/**
 * The same points laid out flat as x, y, x, y, the form in which path is given its points.
 */
const LINES = FIVE_STARS.flatMap(({ x, y }) => [x, y])
/**
 * Shots leave at 0.3, 0.46 and 0.62. The hit sounds below come 0.06 after each, at 0.36, 0.52 and
 * 0.68, so both have to move together.
 */
const shotAt = (i: number): number => 0.3 + 0.16 * i

function shootThreeStars(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const n = P.foes.length
  // First, last and middle foe. A single foe takes all three stars, two foes take them as 0, 1, 1,
  // and with none the list is empty and nothing is shot.
  const targets = n ? [0, n - 1, Math.floor(n / 2)].map((i) => P.foes[i]) : []
  const lit = eased(t, 0.05, 0.3)
  const hit = targets.some((_, i) => during(t - shotAt(i), 0.06, 0.2))

  backdrop(S, P, 0.55, '#0a0620')
  stars(g, T, 40, 6, 0.6)
  flashing(S, P, 0.4, hit)
  lighter(g, () => {
    path(g, rgba('#ffd080', 0.5 * lit), 1, LINES)
    for (const [i, { x, y }] of FIVE_STARS.entries()) {
      const shot = targets[i] && t > shotAt(i)
      // A star that was shot is gone from its place until 0.85 and then grows back by 1; the other
      // two stay lit.
      star5(g, x, y, 3 * (shot ? seg(t, 0.85, 1) : lit), 0, '#fff0b0')
    }
  })
  for (const [i, one] of targets.entries()) {
    const k = eIn(seg(t - shotAt(i), 0, 0.08))
    const { x, y } = thrown(FIVE_STARS[i], chestOf(one), k)
    if (during(k, 0, 1)) {
      // The beam's tail is at 0.6 of the way flown, so it lengthens as the star speeds up.
      lightBeam(g, '#ffb040', 3, thrown(FIVE_STARS[i], chestOf(one), 0.6 * k), { x, y }, 1)
      star5(g, x, y, 5, 20 * T, '#ffffff')
    }
    burstOn(S, 'fire', one, shotAt(i) + 0.08, 0.8, i)
  }
  standing(S, P, 74, 0.74, { rot: -0.05 * lit })
  vignette(g, 0.35)
}

Kit.addFilms('fogor', {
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
})
