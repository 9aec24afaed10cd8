// What the details of a battle tell of the kits: what they count, and what they have left on the foes.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { UnitFlags } from '../../../battle/unit.ts'
import { PHASE_FX } from '../tables/rivals.ts'

/** Counters: what they are called, how far they go, and what they are for. */
const COUNTS: readonly (readonly [flag: keyof UnitFlags, name: string, most: number, text: string])[] = [
  ['yurmKarma', 'Голоса', 0, 'Когда их хватит, цепи исполнят решение.'],
  ['yurmSteady', 'Звёзды', 0, 'Усиливают урон, а больше всего абсолютную технику.'],
  ['yurmWinter', 'Холодный компресс', 4, 'Ближе с каждым ходом врагов и с каждым сражённым.'],
  ['yurmEx', 'Восторг', 0, 'Растёт от ударов по ней, от её атак и побед и кончается ответом.'],
  ['yurmNotes', 'Ноты', 24, 'Каждая усиливает урон до конца боя.'],
  ['yurmRage', 'Злость Тресодрун', 2, 'Следующие ответы сильнее.'],
  ['yurmRaise', 'Чудеса', 0, 'Возвращают отсчёту время, когда кто-то едва не погиб.'],
]

onScreen('yurm', {
  passing: [PHASE_FX.aura.name],
  stats: {
    yurmPow: { what: 'Сила', icon: 'dmgP' },
    yurmLucky: { what: 'Шанс счастливого удара', icon: 'critR' },
  },
  // Outside this mode there is no `yurmInfo` and nothing to tell. An ally gets one entry for each
  // counter above zero: 5 in `yurmNotes` becomes a gauge of 5 out of 24, while 3 in `yurmKarma`,
  // whose `most` is 0, becomes the plain count '3'. Counters at zero leave `false` in the list.
  anyStates({ flags, side }, { yurmInfo }) {
    if (!yurmInfo) return []
    if (side === 'ally') {
      return COUNTS.map(([flag, name, most, text]) => {
        const n = Number(flags[flag] ?? 0)
        return n > 0 && (most ? gauge(name, n, most, text) : { name, count: String(n), text })
      })
    }
    // The burden is noted on the ally who laid it, in `yurmMark`, and not on the foe. Only the
    // foe's flags arrive here, so it is recognised by its flags being the very same object; a copy
    // would never match.
    return [
      yurmInfo.units.some((u) => u.flags.yurmMark?.flags === flags) && {
        name: 'Занесено в протокол',
        text: 'Получает больше урона, а атаки по нему приносят очки навыка.',
      },
      flags.yurmMarkC && { name: 'Он только помахал', text: 'Получает больше урона, пока Тресодрун не помашет ещё раз.' },
      flags.yurmShackle && { name: 'Кандалы', text: 'Весь отряд наносит ему больше урона.' },
    ]
  },
})
