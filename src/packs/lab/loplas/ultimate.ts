// Loplas's ultimate: the circle is complete, and the corrections come down.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Lab from '../scenes/props.ts'

const { acted, during, eased, eIn, hx, lerp, seg, shine, WHOLE } = Kit

const CIRCLE = { x: 218, y: 84 }
const LANDS = 190

function readOut(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const swell = eased(t, 0, 0.7)
  const fall = seg(t, 0.85, 1.45)
  const spears = Array.from({ length: 8 }, (_, i) => ({
    x: 156 + 17 * ((3 * i) % 8) + 8 * hx(i, 1, 151),
    y: LANDS + 14 * hx(i, 2, 151),
    s: 1.3 + 0.7 * hx(i, 3, 151),
    k: seg(fall, 0.07 * i, 0.07 * i + 0.3),
  }))
  Kit.jolted(S, 1.05, 3, () => {
    Lab.towerNight(g, T, 176)
    shine(g, CIRCLE.x, CIRCLE.y, 50 + 90 * swell, '#9a7aff', 0.75 * swell)
    Kit.lighter(g, () => {
      Kit.poly(g, Kit.rgba('#b89aff', 0.22 * swell), [
        CIRCLE.x - 74,
        CIRCLE.y,
        CIRCLE.x + 74,
        CIRCLE.y,
        CIRCLE.x + 92,
        206,
        CIRCLE.x - 92,
        206,
      ])
      // The circle lies over their heads and turns.
      Kit.placed(g, CIRCLE.x, CIRCLE.y, 0, 1, () => {
        g.scale(1, 0.42)
        Lab.runeRing(g, 0, 0, 30 + 66 * swell, 0.8 * T, Lab.RUNE, swell)
        Lab.runeRing(g, 0, 0, 16 + 40 * swell, -1.2 * T, Lab.STARLIGHT, swell)
        Lab.runeRing(g, 0, 0, 18 * swell, 2 * T, '#ffffff', swell)
      })
    })
    Kit.victims(S, P, CIRCLE.x, LANDS + 8, 0.98, 1.12, 1.26)
    const pose = t < 0.12 ? 'stand' : t < 0.68 ? 'reach' : t < 0.86 ? 'raise' : 'strike'
    const her: Kit.FigureOptions = { s: WHOLE.s, pose, v: pose === 'strike' ? { mouth: 'open' } : { mood: 'serious' } }
    shine(g, 84, 120, 80, '#8a6ae8', 0.4)
    Kit.shadow(g, 84, WHOLE.y - 2, 50)
    const hand = acted(S, P, 84, WHOLE.y, her)
    shine(g, hand.x, hand.y, 16 + 6 * Math.sin(20 * T), Lab.STARLIGHT, 0.9 * seg(t, 0.1, 0.4))
    for (const [i, { x, y, s, k }] of spears.entries()) {
      if (k <= 0) continue
      if (during(k, 0, 1)) Kit.fireTail(g, x, lerp(-40, y - 20, eIn(k)), Math.PI / 2, 90, 7, '#a8d8ff', 0.8)
      Lab.iceSpear(g, x, lerp(-40, y, eIn(k)), s, 1)
      const since = t - (0.85 + 0.6 * (0.07 * i + 0.3))
      if (since > 0) Kit.BURST.ice(g, x, y - 8, 30, since, i)
    }
  })
  if (during(fall, 0, 0.14)) Kit.dazzle(g, '#e8f0ff', 0.55 * (1 - fall / 0.14))
}

export const loplasUlt = {
  ult: {
    line: 'Вопросы есть? Ответ: уже нет.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'tech'],
      [0.35, 'ult'],
      [0.85, 'whoosh'],
      [1.05, 'crit'],
      [1.2, 'crit'],
      [1.35, 'break'],
    ],
    act: readOut,
  },
} satisfies Partial<Kit.HeroFilms>
