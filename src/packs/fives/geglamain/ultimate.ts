// Geglamain's ultimate: the moon swells, one cut crosses it, and ice flowers where it passed.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, flare, hero, jolted, seg, waning } = Kit
const { sin, cos } = Math

function cutTheMoon(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0, 0.7)

  jolted(S, 1.05, 2, () => {
    Fives.winterSky(g, T)
    Fives.bigMoon(g, 200, 110 - 20 * risen, 60 + 10 * risen)
    Fives.snowfield(g, 180)
    hero(S, P, 100, Fives.FEET, { v: t < 0.95 ? { closed: true } : undefined })
    Fives.snow(g, T, 24)
    Fives.moonCut(g, 170, 146, 110, -2.4, seg(t, 0.95, 1.35))
    for (const [i, angle] of [-2.5, -0.6, 0.5, 1.9].entries()) {
      const r = 20 * eased(t, 1.1 + 0.04 * i, 1.35 + 0.04 * i)
      Fives.iceBloom(g, 200 + 84 * cos(angle), 104 + 74 * sin(angle), r, waning(t, 1.45, 1.6))
    }
  })
  flare(S, '#f0f8ff', 0.5, 0.95, 1.01)
}

export const geglamainUlt = {
  ult: {
    line: 'Всё станет явным... в лунном пламени!',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.5, 'whoosh'],
      [0.95, 'swing'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: cutTheMoon,
  },
} satisfies Partial<Kit.HeroFilms>
