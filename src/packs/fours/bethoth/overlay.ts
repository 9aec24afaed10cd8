// Bethoth's Edict on an ally, and the record that her Burden keeps of a foe.
import { pct } from '../../../battle/formats.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'
import { holds } from '../../tools.ts'
import { BURDEN, EDICT } from './row.ts'
import { burdened, sanction } from './rules.ts'

onScreen('bethoth', {
  allyTags: (u) => [holds(u, EDICT) && EDICT],
  anyStates(u, battle) {
    if (!burdened(u)) return []
    // Only `burdenTrig` needs a default for the types' sake: `burden` in rules.ts sets all three
    // flags along with the buff.
    const { burdenBy, burdenN, burdenTrig = 0 } = u.flags
    // The percentage is asked of whoever placed the Burden, so her levels and sixth eidolon show.
    // With one point paid, the last line reads 2 - 1 = 1.
    const texts = [
      `Атакующий получает Санкцию: урон +${pct(sanction(battle, burdenBy))}.`,
      `Каждые ${TUNING.burdenHits} атаки дают очко навыка.`,
      `Осталось очков: ${TUNING.burdenTrig - burdenTrig}.`,
    ]
    return [gauge(BURDEN, burdenN, TUNING.burdenHits, texts.join(' '))]
  },
})
