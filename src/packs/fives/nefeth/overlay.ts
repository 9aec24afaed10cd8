// Nefeth's apotheosis, and which of his two ultimates is ready.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'
import { notice, ROSE } from '../stage.ts'
import { APOTHEOSIS } from '../titles.ts'

/**
 * Shows on the battle screen which ultimate Nefeth can afford and how far his apotheosis has
 * grown. `ready` compares energy with the two costs in his kit and answers nothing if either is
 * absent or zero, or if the small one is out of reach. With costs of 90 and 180, 89 energy gives
 * nothing, 90 to 179 'small', and 180 'grand'. `readyTexts` turns the answer into wording, which
 * the command notice, the tag and the state list all share, so they cannot disagree.
 */
function ready({ kit: { ult, grand }, energy }: BattleUnit): 'grand' | 'small' | undefined {
  if (!grand?.cost || !ult.cost || energy < ult.cost) return undefined
  return energy < grand.cost ? 'small' : 'grand'
}

/**
 * The thresholds 90 and 180 are typed into these texts, while `ready` reads the costs from the
 * kit; a change of cost has to be made here too.
 */
const READY = {
  small: { tag: 'Ульта 90', line: 'Малая ульта: 90 энергии', text: 'Остаток энергии сохранится. Со 180 готова большая.' },
  grand: { tag: 'Ульта 180', line: 'Большая ульта готова', text: 'Удар по всем врагам и ещё 6 по случайным.' },
}

function readyTexts(u: BattleUnit) {
  const size = ready(u)
  // An undefined size passes straight through, and the callers below test for it or use `?.`.
  return size && READY[size]
}

onScreen('nefeth', {
  commands(ui, _c, u, x, y) {
    const texts = readyTexts(u)
    if (texts) notice(ui, texts.line, x, y, ROSE)
  },
  // `??` falls back only on a missing value, so a `dApo` of 0 is shown as 0 and does not give way
  // to the flag.
  pips: (u) => ({ lit: u.dApo ?? u.flags.apo ?? 0, most: TUNING.nfApoMax, col: ROSE }),
  firstTags: (u) => [readyTexts(u)?.tag],
  states(u, battle) {
    const texts = readyTexts(u)
    // The limit comes from the unit's own answer to `apoK`, with the tuning's value standing in
    // when there is no answer or it has no `max`.
    const most = battle.ask('apoK', u)?.max ?? TUNING.nfApoMax
    return [
      gauge(APOTHEOSIS, u.flags.apo, most, 'Растёт с каждым задетым врагом.'),
      texts && { name: texts.line, text: texts.text },
    ]
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    /**
     * Optional: while it is unset the pips show `flags.apo`.
     */
    dApo?: number
  }
}
