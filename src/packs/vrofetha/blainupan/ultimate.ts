// Blainupan's ultimate: she listens, crosses the stage in one beat, and the thunder comes after her.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { during, eIn, eOut, flare, hero, hx, lerp, placed, rect, rgba, seg, shine } = Kit
const { sin } = Math
const { bolt, VOLT } = Vrofetha

/** The bars of a sound meter, which climb with `volume`. */
function meter(g: Context, T: number, volume: number): void {
  const [left, right] = Kit.stageEdges(g)
  for (let x = left; x < right; x += 10) {
    const height = volume * (20 + 50 * Math.abs(sin(0.05 * x + 9 * T) * sin(0.31 * x - 5 * T)))
    rect(g, rgba(VOLT, 0.2), x, Kit.FLOOR - 12 - height, 7, height)
  }
}

function fullVolume(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const charge = seg(t, 0.1, 0.75)
  const dash = seg(t, 0.75, 1)
  const struck = seg(t, 0.95, 1.5)
  const x = lerp(72, 268, eIn(dash))
  const dashing = during(dash, 0, 1)
  const jitter = Math.floor(20 * T)

  Vrofetha.stage(g, VOLT)
  meter(g, T, charge * (1 - struck))
  shine(g, x, 120, 70, VOLT, 0.25)
  if (struck > 0) {
    shine(g, 212, 196, 40 + 70 * eOut(struck), VOLT, 0.9 - 0.5 * struck)
    bolt(g, [196, -10, 212, 200], jitter, 1 - struck * struck)
  }
  for (let i = 0; dashing && i < 6; i++) rect(g, rgba(VOLT, 0.8), x - 90 - 40 * hx(i, 4, 105), 80 + 20 * i, 90, 2)
  hero(S, P, x, Vrofetha.FEET, { a: dashing ? 0.6 : 1, rot: dashing ? 0.15 : 0, v: dash === 0 ? { closed: true } : undefined })
  if (charge > 0 && dash === 0) {
    shine(g, 92, 146, 12 + 26 * charge, VOLT, charge)
    for (let i = 0; i < 3; i++)
      placed(g, 92, 146, 2.1 * i + jitter, 0.2 + 0.25 * charge, () => bolt(g, [0, 0, 0, 80], jitter + i, 1))
  }
  flare(S, '#f4ffc0', 0.55, 0.95, 1.03)
}

export const blainupanUlt = {
  ult: {
    line: 'Устраняю цель.',
    side: 'l',
    d: 1.5,
    sfx: [
      [0.05, 'tech'],
      [0.35, 'buff'],
      [0.8, 'whoosh'],
      [0.95, 'crit'],
      [1.1, 'break'],
    ],
    act: fullVolume,
  },
} satisfies Partial<Kit.HeroFilms>
