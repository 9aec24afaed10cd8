// Gamagyn's ultimate: one grenade, one field, and whatever was in their pockets.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { during, eased, eIn, ell, eOut, flare, foe, hump, hx, lerp, placed, poly, seg, shine, shockRing, thrown, WHOLE } = Kit
const { sin, cos } = Math

const FIELD = { x: 222, y: 118 }
const HER = 64
/** Radians between two who circle the core. */
const ORBIT = 2.1
/** One hand under the case and one at its back: it is heavy. */
const HOLDS = poseOf([-6, 4, [44, 88], [34, 78], [-22, -8], [24, 2]], 'holds')

function finalInvoice(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const flown = seg(t, 0.4, 0.75)
  const grown = seg(t, 0.75, 1.2)
  const burst = seg(t, 1.2, 1.6)
  const kick = hump(seg(t, 0.4, 0.55))

  Kit.jolted(S, 1.2, 4, () => {
    Vrofetha.stage(g, Vrofetha.VIOLET)
    shine(g, FIELD.x, FIELD.y, 110, Vrofetha.VIOLET, 0.2 + 0.5 * eOut(grown) * (1 - burst))
    Vrofetha.dome(g, T, FIELD.x, FIELD.y + 6, 110 * eOut(grown), eOut(grown) * lerp(1, 0.4, burst))
    // The field lifts them off the floor, turns them over and drops them.
    const core = eOut(grown) * Kit.waning(burst, 0, 0.3)
    shine(g, FIELD.x, FIELD.y, 58 * core, '#ff9ae0', core)
    ell(g, '#0a0210', FIELD.x, FIELD.y, 30 * core, 30 * core)
    Kit.arc(g, '#ffd8f4', 2, FIELD.x, FIELD.y, 31 * core, 31 * core)
    const row = P.foes.slice(0, 3)
    for (const [i, one] of row.entries()) {
      const aside = i - (row.length - 1) / 2
      const lifted = eOut(grown) * (1 - eIn(burst))
      const [x, y] = [
        lerp(FIELD.x + 46 * aside, FIELD.x + 54 * Math.cos(ORBIT * i + 3 * grown), lifted),
        lerp(202, FIELD.y + 24 + 38 * Math.sin(ORBIT * i + 3 * grown), lifted),
      ]
      // Nearer to the core they are stretched towards it.
      placed(g, x, y - 24, lifted * (0.5 * sin(5 * T + 2 * i) + 0.5 * aside), 1 - 0.3 * lifted, () =>
        foe(S, one, { x: 0, y: 24, scale: Math.min(1.3, 74 / one.s), hit: t - 1.2, aloft: lifted > 0 }),
      )
    }
    const put = eased(t, 0.9, 1.05)
    const her: Kit.FigureOptions = {
      k: 2,
      s: WHOLE.s,
      pose: t < 0.95 ? HOLDS : t < 1.15 ? 'reach' : 'cheer',
      v: { ...Kit.without(P, 'mechcase'), ...(t > 1.1 && { closed: true, mouth: 'open' }) },
    }
    const at = HER - 3 * kick
    Kit.shadow(g, HER, WHOLE.y - 2, 50)
    Kit.hero(S, P, at, WHOLE.y, her)
    // In her arms, and then at her feet.
    const [front, back] = ([1, -1] as const).map((side) => Kit.handOf(S, P.look, at, WHOLE.y, { ...her, pose: HOLDS }, side))
    const gun = { x: (front.x + back.x) / 2 + 4, y: (front.y + back.y) / 2 - 4 }
    placed(g, lerp(gun.x, 118, put), lerp(gun.y, 192, put), -0.1 * kick, 1.15, () =>
      Vrofetha.caseGun(g, 0, 0, eased(t, 0.1, 0.35) * (1 - put)),
    )
    if (t < 0.9) for (const side of [1, -1] as const) Kit.grip(S, P.look, at, WHOLE.y, her, side)
    const muzzle = { x: gun.x + 50, y: gun.y }
    if (during(t, 0.4, 0.5)) shine(g, muzzle.x, muzzle.y, 30, '#ffb060', 1)
    if (during(flown, 0, 1)) {
      for (let i = 3; i >= 0; i--) {
        const k = flown - 0.05 * i
        if (k > 0) Kit.mote(g, thrown(muzzle, FIELD, k, 60), 7 - i, '#ff7ac8', '#ffd0f0', 1 - 0.25 * i)
      }
    }
    for (let i = 0; during(grown, 0, 1) && i < 6; i++) {
      const way = 110 * (1 - eIn(grown))
      placed(g, FIELD.x + way * cos(i + grown), FIELD.y + 0.7 * way * sin(i + grown), 6 * grown + i, 1.2 - 0.5 * grown, () =>
        poly(g, '#9094a4', [-7, -3, 2, -6, 7, 2, -2, 6]),
      )
    }
    if (burst > 0) {
      shine(g, FIELD.x, FIELD.y, 50 + 90 * eOut(burst), '#e8b0ff', 1 - burst)
      shockRing(g, '#ffffff', 2, FIELD.x, FIELD.y, 130 * eOut(burst), 1 - burst)
      shockRing(g, Vrofetha.VIOLET, 6, FIELD.x, FIELD.y, 100 * eOut(burst), 1 - burst)
      for (let i = 0; i < 10; i++) {
        const { x, y } = thrown(FIELD, { x: 116 + 21 * i, y: 130 + 70 * hx(i, 2, 105) }, burst, 50 + 60 * hx(i, 3, 105))
        Vrofetha.coin(g, x, y, 7, 14 * T + i)
      }
    }
  })
  flare(S, '#ecd8ff', 0.5, 1.2, 1.28)
}

export const gamagynUlt = {
  ult: {
    line: 'Ха~ Пока-пока! Бум!',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.05, 'lever'],
      [0.4, 'tech'],
      [0.75, 'debuff'],
      [1.2, 'break'],
      [1.3, 'chest'],
    ],
    act: finalInvoice,
  },
} satisfies Partial<Kit.HeroFilms>
