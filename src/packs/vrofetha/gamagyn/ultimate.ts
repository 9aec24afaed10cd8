// Gamagyn's ultimate: one grenade, one field, and whatever was in their pockets.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { during, eased, eIn, ell, eOut, flare, hero, hx, placed, poly, seg, addGlow, thrown } = Kit

const { sin, cos } = Math
const FIELD = { x: 228, y: 140 }

function finalInvoice(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const flown = seg(t, 0.4, 0.75)
  const grown = seg(t, 0.75, 1.2)
  const burst = seg(t, 1.2, 1.6)

  Vrofetha.stage(g, Vrofetha.VIOLET)
  hero(S, P, 72, Vrofetha.FEET, { v: Kit.without(P, 'mechcase') })
  Vrofetha.caseGun(g, 96, 164, eased(t, 0.1, 0.35))
  if (during(flown, 0, 1)) {
    const { x, y } = thrown({ x: 134, y: 164 }, FIELD, flown, 70)
    ell(g, '#ff9ad0', x, y, 4, 4)
  }
  Vrofetha.dome(g, T, FIELD.x, FIELD.y, 80 * eOut(grown), grown && 1 - 0.6 * burst)
  for (let i = 0; during(grown, 0, 1) && i < 6; i++) {
    const way = 100 * (1 - eIn(grown))
    placed(g, FIELD.x + way * cos(i + grown), FIELD.y + 0.7 * way * sin(i + grown), 6 * grown + i, 1, () =>
      poly(g, '#9094a4', [-7, -3, 2, -6, 7, 2, -2, 6]),
    )
  }
  if (burst > 0) {
    addGlow(g, FIELD.x, FIELD.y, 100 * eOut(burst), Vrofetha.VIOLET, 1 - burst)
    for (let i = 0; i < 10; i++) {
      const { x, y } = thrown(FIELD, { x: 116 + 21 * i, y: 110 + 70 * hx(i, 2, 105) }, burst, 60)
      Vrofetha.plainCoin(g, x, y, 6, 14 * T + i)
    }
  }
  flare(S, '#ecd8ff', 0.5, 1.2, 1.28)
}

Kit.addFilms('gamagyn', {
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
})
