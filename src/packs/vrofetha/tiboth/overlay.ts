// Tiboth's stance and stars.
import { star } from '../../../art/people/shapes.ts'
import { pct } from '../../../battle/formats.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'

const STEEL = '#e8ecf4'
const GOLD = '#ffd850'
const UNLIT = '#20263e'
const STAR = star(0, 0, 4)

onScreen('tiboth', {
  passing: ['Это не костюм'],
  pips: (u) => ({ lit: u.dSteady ?? u.flags.steady ?? 0, most: TUNING.steadyMax, col: STEEL }),

  card(_ui, c, u, x, y) {
    const { steadyMax, starMax } = TUNING
    for (let k = 0; k < starMax; k++) {
      c.beginPath()
      for (let i = 0; i < STAR.length; i += 2) c.lineTo(x + 9 + 8 * (steadyMax + k) + STAR[i], y + 93 + STAR[i + 1])
      c.fillStyle = k < (u.dStar ?? u.flags.star ?? 0) ? GOLD : UNLIT
      c.fill()
    }
    return x + 14 + 8 * (steadyMax + starMax)
  },

  events: {
    steady(ui, { u, v, text }) {
      u.dSteady = v
      floatAt(ui, u, text, STEEL, 10)
      if (v) ui.sfx('buff')
    },

    star(ui, { u, v, text }) {
      u.dStar = v
      if (!text) return
      floatAt(ui, u, text, GOLD, 11)
      ui.sfx('glint')
    },
  },

  states: (u, battle) => [
    gauge(
      'С колена',
      u.flags.steady,
      TUNING.steadyMax,
      `Каждый уровень: урон +${pct(TUNING.steadyStep * battle.traceTalent(u))}. Растёт от обычных атак, навык сбрасывает.`,
    ),
    gauge(
      'Звёздный рыцарь',
      u.flags.star,
      TUNING.starMax,
      `Каждая звезда усиливает абсолютную технику на ${pct(TUNING.starTeam)}.`,
    ),
  ],
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dSteady?: number
    dStar?: number
  }
}
