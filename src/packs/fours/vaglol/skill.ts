// Vaglol shoots a signal into the sky, and it breaks into five lights over the party.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, dying, eIn, eOut, lerp, lightBeam, lighter, mote } = Kit
const { onlookers, path, rgba, seg, shockRing, standing, vignette, waning, without } = Kit

function shootTheSignal(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const pulled = t < 0.3 ? 8 * seg(t, 0.02, 0.3) : 0
  const tip = lerp(124 + pulled, BAR + 10, eIn(seg(t, 0.3, 0.45)))
  const sunk = seg(t, 0.45, 0.8)

  backdrop(S, P, 0.5, '#081020')
  onlookers(S, P, [180, 226, 272], 0.54)
  if (t > 0.7) {
    const ribbon = Array.from({ length: 20 }, (_, i) => [8 * i - 20, 100 + 5 * Math.sin(0.6 * i - 14 * T)]).flat()
    lighter(g, () => path(g, rgba('#a8d8f4', 0.6 * seg(t, 0.7, 0.8)), 2, ribbon))
  }
  standing(S, P, 90, 0.74, { v: without(P, 'longbow') })
  path(g, '#f0ecd8', 1, [96, 140, 122, 142 + pulled, 148, 140])
  path(g, '#f0a040', 2.5, [93, 137, 98, 140, 106, 131, 116, 128, 122, 130, 128, 128, 138, 131, 146, 140, 151, 137])
  if (t < 0.45) {
    lightBeam(g, '#ffe0a0', 2, { x: 122, y: tip }, { x: 122, y: tip + 16 }, 1)
    mote(g, { x: 122, y: tip }, 2, '#ffe0a0', '#ffffff')
  }
  shockRing(g, '#ffe0a0', 1, 122, BAR + 10, 60 * eOut(sunk), dying(t, 0.45, 0.7))
  for (let i = 0; i < 5 && sunk > 0; i++) {
    mote(
      g,
      { x: 140 + 36 * i, y: 56 + 8 * (i % 2) + 10 * sunk },
      2 + 3 * sunk,
      i % 2 ? '#ffe080' : '#ff8a40',
      '#fff8e0',
      waning(t, 0.75, 0.95),
    )
  }
  vignette(g, 0.35)
}

export const vaglolSkill = {
  skill: {
    line: 'Всем зелёный!',
    d: 0.95,
    sfx: [
      [0.02, 'swing'],
      [0.36, 'whoosh'],
      [0.5, 'buff'],
    ],
    act: shootTheSignal,
  },
} satisfies Partial<Kit.HeroFilms>
