// Bigroth: her robot's hand sweeps along the row of foes.
import type { Context } from '../../../art/canvas.ts'
import { TRESODRUN } from '../../../art/tresodrun.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, during, eOut, foe, lerp, rect, seg, standing } = Kit
const { tresodrun, tresodrunHand, vignette } = Kit

/** The robot's arm along these points: plates on a dark core, and a joint at each bend. */
function plates(g: Context, points: readonly number[]): void {
  const { P: body, Ph: bright, Pd: shade, Pk: dark } = TRESODRUN
  Kit.path(g, dark, 14, points)
  for (let i = 0; i + 3 < points.length; i += 2) {
    const [x0, y0, x1, y1] = points.slice(i, i + 4)
    const length = Math.hypot(x1 - x0, y1 - y0)
    Kit.placed(g, x0, y0, Math.atan2(y1 - y0, x1 - x0), 1, () => {
      for (let at = 9; at < length - 9; at += 13) {
        const w = Math.min(11, length - 9 - at)
        rect(g, dark, at - 1, -10, w + 2, 20)
        rect(g, body, at, -9, w, 18)
        rect(g, bright, at, -9, w, 4)
        rect(g, shade, at, 4, w, 5)
      }
    })
    Kit.ell(g, dark, x0, y0, 11, 11)
    Kit.ell(g, body, x0, y0, 9, 9)
    Kit.ell(g, bright, x0 - 2, y0 - 2, 4, 4)
  }
}

function sweepTheRow(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const places = P.foes.map(({ x }) => x)
  const [from, to] = places.length ? [Math.min(...places) - 40, Math.max(...places) + 40] : [160, 280]
  const shareOf = (x: number): number => (x - from) / (to - from)
  const sweep = eOut(seg(t, 0.3, 0.55))

  backdrop(S, P, 0.6, '#140408')
  tresodrun(g, 66, 218, 0.62, T, eOut(seg(t, 0.02, 0.25)))
  for (const one of P.foes) {
    const since = t - 0.34 - 0.2 * shareOf(one.x)
    foe(S, one, { hit: since, felled: [P.elem, since] })
  }
  for (const [i, one] of P.foes.entries()) burstOn(S, 'phys', one, 0.36 + 0.2 * shareOf(one.x), 0.8, i)
  // The arm reaches over them, and the fist sweeps before them and comes back.
  if (during(t, 0.24, 0.86)) {
    const x = lerp(130, Math.min(to, 290), sweep * (1 - eOut(seg(t, 0.64, 0.86))))
    plates(g, [94, 112, lerp(94, x, 0.5), 74, x, 128])
    Kit.placed(g, x + 10, 139, Math.atan2(54, (x - 94) / 2) - 0.82, 1, () => {
      g.scale(-1, 1)
      tresodrunHand(g, 0, 0, 0.52)
    })
  }
  standing(S, P, 106, 0.7, { ...Kit.reaching(t, 0.1, 0.75), v: during(t, 0.1, 0.5) ? { mouth: 'open' } : undefined })
  vignette(g, 0.4)
}

export const bigrothSkill = {
  skill: {
    line: 'Он сам решил!',
    d: 1,
    sfx: [
      [0.02, 'tech'],
      [0.36, 'swing'],
      [0.5, 'crit'],
    ],
    act: sweepTheRow,
  },
} satisfies Partial<Kit.HeroFilms>
