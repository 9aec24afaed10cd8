// Taiplo opens her fan, and a little fox of lightning hops to an ally.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, crackle, during, eased, ell, helpedAlly, line, placed, poly, rect, seg, shine, sparks, standing } = Kit
const { thrown, vignette, without } = Kit

/** It looks to the right, and runs or sits. */
const spirit = Kit.prop(
  (g, { runs }: { runs: boolean }, t) => {
    const [fur, shade, pale, dark, spark] = ['#ffa040', '#d0702c', '#fff0d8', '#4a2010', '#c07aff']
    const step = runs ? 26 * t : 0
    const wag = 0.3 * Math.sin(step)
    const [tailX, tailY] = runs ? [-16, -13] : [-10, -7]
    ell(g, shade, tailX, tailY, 10, 4.6, (runs ? 0.3 : -0.5) + wag)
    ell(g, fur, tailX, tailY - 1, 8, 2.6, (runs ? 0.3 : -0.5) + wag)
    ell(g, pale, tailX - 7.4, tailY - 2.4, 4.4, 3.2, 0.3 + wag)
    if (runs) {
      for (let i = 0; i < 4; i++) {
        const foot = 5 * i - 8 + 6 * Math.sin(step + 1.6 * i)
        line(g, i % 2 ? fur : shade, 3, 5 * i - 8, -8, foot, -1)
        rect(g, dark, foot - 1.6, -2.4, 4, 2.6)
      }
      ell(g, fur, -1, -10, 10, 5.5)
      ell(g, pale, 3, -7, 6, 2.2)
    } else {
      ell(g, shade, -4, -5, 6.4, 5.2)
      ell(g, fur, -1, -9, 6, 9, 0.2)
      ell(g, pale, 3, -10, 2.8, 6)
      for (const leg of [0.6, 4.4]) rect(g, dark, leg, -6, 2.6, 6)
    }
    const [x, y] = runs ? [10, -16] : [3, -21]
    for (const ear of [-5, 1]) {
      poly(g, dark, [x + ear, y - 3, x + ear + 1, y - 12, x + ear + 5, y - 4])
      poly(g, '#f4b0a0', [x + ear + 1.4, y - 4, x + ear + 1.8, y - 8, x + ear + 3.6, y - 4])
    }
    ell(g, fur, x, y, 6.6, 5.6)
    poly(g, pale, [x + 2, y, x + 11, y + 2, x + 2, y + 5, x - 4, y + 3])
    rect(g, dark, x + 9, y + 0.6, 2.4, 2.2)
    rect(g, dark, x + 1.6, y - 2.4, 2.2, 2.4)
    poly(g, spark, [x - 2, y - 5, x + 0.6, y - 2.6, x - 0.6, y - 2, x + 0.4, y + 0.4, x - 2.4, y - 2])
  },
  { loop: Math.PI / 13 },
)

/** It stands on the point; without a step it sits. */
const fox = (S: Kit.CineStage, { x, y }: Kit.Point, left: boolean, step?: number): void =>
  spirit(S, x, y, { s: 1.5, flip: left, runs: step !== undefined, t: (step ?? 0) / 26 })

function lendASpirit(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const open = eased(t, 0.02, 0.25)
  const { x } = Kit.mateOf(P)
  // It leaps from the fan, runs once round the friend and sits down.
  const round = seg(t, 0.46, 0.72)
  const angle = Math.PI * (1 + 2 * round)
  const ran = { x: x + 46 * Math.cos(angle), y: 190 + 9 * Math.sin(angle) }
  const behind = round > 0 && round < 0.5
  const runner = (): void => {
    shine(g, ran.x, ran.y - 14, 36, '#ffb050', 0.5)
    Kit.shadow(g, ran.x, ran.y, 38)
    if (round < 1) fox(S, ran, !behind, 26 * t)
    else fox(S, ran, false)
  }

  backdrop(S, P, 0.5, '#140c04')
  shine(g, x, 160, 80 * seg(t, 0.46, 0.7), '#c07aff', 0.4)
  if (behind) runner()
  helpedAlly(S, P)
  const fan = standing(S, P, 84, 0.74, { pose: t < 0.55 ? 'reach' : 'proud', v: without(P, 'fan') })
  for (let i = 0; i < 7; i++) {
    placed(g, fan.x, fan.y, (open * Math.PI * (i - 3)) / 7, 1, () =>
      poly(g, i % 2 ? '#f0d080' : '#e0a040', [0, 1, -4.5, -18, 4.5, -18]),
    )
  }
  if (t < 0.4) sparks(g, T, fan.x, fan.y - 8, 12, 3, '#c07aff', 26)
  if (during(t, 0.2, 0.46)) {
    const hop = seg(t, 0.2, 0.46)
    const at = thrown({ x: fan.x + 26, y: fan.y - 2 }, { x: x - 46, y: 190 }, hop, 34)
    crackle(S, '#c07aff', 1, thrown(fan, { x: x - 46, y: 190 }, Math.max(0, hop - 0.25), 40), at)
    fox(S, at, false, 26 * t)
  }
  if (t >= 0.46 && !behind) runner()
  vignette(g, 0.35)
}

export const taiploSkill = {
  skill: {
    line: 'В долг, компаньон.',
    d: 0.9,
    sfx: [
      [0.02, 'strum'],
      [0.42, 'buff'],
    ],
    act: lendASpirit,
  },
} satisfies Partial<Kit.HeroFilms>
