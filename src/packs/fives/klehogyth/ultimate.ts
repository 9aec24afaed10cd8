// Klehogyth's ultimate: the giant rises over the city, and the sky makes its move.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { during, eased, flare, FLOOR, hx, jolted, liveBolt, seg, shine } = Kit

const MIST = [
  [0, Kit.rgba('#b8a0f0', 0)],
  [0.6, Kit.rgba('#b8a0f0', 0.62)],
  [1, Kit.rgba('#ecdcff', 0.85)],
] as const

function callTheGiant(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.15, 0.8)
  const storm = seg(t, 0.85, 1.5)

  jolted(S, 0.9, 3, () => {
    Fives.grethaxNight(g, T, 170)
    shine(g, 206, 90, 130, '#7a50ff', 0.4 * risen)
    const y = 302 - 56 * risen
    Fives.giant(S, 206, y, { s: 1.2, a: 2 * risen })
    shine(g, 206 + 75, y - 184, 44, '#ffe8a8', 0.3 * Math.min(1, 4 * storm))
    // The city's mist is lit by him, and whoever stands on the terrace stands out from it.
    Kit.vgrad(g, 112, 170, MIST)
    Fives.terrace(g, 170)
    const pose = t < 0.14 ? 'stand' : t < 0.84 ? 'open' : t < 1.4 ? 'strike' : 'stand'
    const { x: aim } = Kit.victims(S, P, 258, 206, 0.9, 1.05, 1.2)
    Kit.whole(S, P, 84, { pose, v: t < 0.85 ? { closed: true } : { mouth: 'open' } })
    for (let i = 0; i < 4; i++) {
      const x = aim + 26 * (i - 1.5) + 10 * hx(i, 3, 9)
      if (!during(storm, 0.18 * i, 0.18 * i + 0.4)) continue
      liveBolt(S, [x + 24, 20, x, FLOOR], i, Fives.LIGHTNING, 3)
      shine(g, x, FLOOR, 36, Fives.LIGHTNING, 0.8)
    }
  })
  flare(S, '#e0d0ff', 0.6, 0.85, 0.928)
}

export const klehogythUlt = {
  ult: {
    line: 'Блистательный дух, внемли моим словам.',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.6,
    sfx: [
      [0.1, 'tech'],
      [0.35, 'ult'],
      [0.9, 'crit'],
      [1.05, 'crit'],
      [1.2, 'crit'],
      [1.35, 'break'],
    ],
    act: callTheGiant,
  },
} satisfies Partial<Kit.HeroFilms>
