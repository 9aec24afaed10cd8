// Taiplo opens her fan, and a little fox of lightning hops to an ally.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, crackle, during, eased, ell, helpedAlly, line, placed, poly, rect, seg, shine, sparks, standing } = Kit
const { thrown, vignette, without } = Kit

/** It stands on the point and looks to the right; without a step it sits. */
function fox(g: Context, { x, y }: Kit.Point, left: boolean, step?: number): void {
  const [fur, shade, pale, dark] = ['#ffa040', '#d0702c', '#fff0d8', '#4a2010']
  placed(g, x, y, 0, 1.5, () => {
    if (left) g.scale(-1, 1)
    const runs = step !== undefined
    const wag = 0.35 * Math.sin(step ?? 0)
    ell(g, shade, runs ? -16 : -10, runs ? -13 : -6, 9, 4, (runs ? 0.3 : -0.5) + wag)
    ell(g, pale, runs ? -23 : -16, runs ? -15 : -9, 4, 3, 0.3 + wag)
    if (runs) {
      for (let i = 0; i < 4; i++) line(g, i % 2 ? dark : shade, 2.5, 5 * i - 8, -7, 5 * i - 8 + 6 * Math.sin(step + 1.6 * i), 0)
      ell(g, fur, -1, -10, 10, 5.5)
      ell(g, pale, 2, -7, 6, 2)
    } else {
      ell(g, shade, -4, -5, 6, 5)
      ell(g, fur, -1, -9, 6, 9, 0.2)
      ell(g, pale, 3, -10, 2.5, 6)
      for (const leg of [1, 4]) rect(g, dark, leg, -6, 2, 6)
    }
    const [headX, headY] = runs ? [10, -16] : [3, -21]
    for (const ear of [-5, 1]) poly(g, dark, [headX + ear, headY - 3, headX + ear + 1, headY - 12, headX + ear + 5, headY - 4])
    ell(g, fur, headX, headY, 6.5, 5.5)
    poly(g, pale, [headX + 2, headY, headX + 11, headY + 2, headX + 2, headY + 5, headX - 4, headY + 3])
    rect(g, dark, headX + 9, headY + 1, 2, 2)
    rect(g, dark, headX + 2, headY - 2, 2, 2)
  })
}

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
    if (round < 1) fox(g, ran, !behind, 26 * t)
    else fox(g, ran, false)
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
    fox(g, at, false, 26 * t)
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
