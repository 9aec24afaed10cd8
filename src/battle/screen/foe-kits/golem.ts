// What the golem lets through just now, under the boss bar.
import { rect } from '../../../art/shapes.ts'
import { inLang, t } from '../../../core/language.ts'
import { W } from '../../../shell/constants.ts'
import type { Battle } from '../../battle.ts'
import type { ShellText } from '../../foe-kits/golem.ts'
import { alive } from '../../stats.ts'
import type { BattleUnit } from '../../unit.ts'
import { onEveryScreen } from '../on-screen.ts'

const PANEL = 'rgba(6,10,28,0.82)'
const WATER = '#8ad0ff'

/**
 * A fallen golem no longer counts, which takes its phase panel away and lets the banners return to
 * their usual place.
 */
export const golemOf = (battle: Battle): BattleUnit | undefined => battle.enemies.find((foe) => foe.data.proto && alive(foe))

/**
 * The order of the checks matters: the barrier hides the legs, and the legs hide the core. Before
 * protoInit is set the golem already counts as behind its barrier, and a missing coreT reads as 0
 * turns.
 */
function phaseOf({ flags }: BattleUnit): ShellText {
  if (!flags.protoInit || flags.barrier) return ['Барьер', 'Урон проходит только от Зибек', WATER]
  if (flags.legs) return [t('Ноги', 'Legs'), 'Урон снижен, нужен Взрыв Гроракс', '#ffb040']
  const turns = flags.coreT ?? 0
  return ['Ядро открыто', t(`Кража Пугригре! Перегрев через ${turns}`, `Pugrigre can steal it! Overheats in ${turns}`), '#ffd040']
}

onEveryScreen({
  panel(ui, c, _bt, battle) {
    const golem = golemOf(battle)
    if (!golem) return
    const usual = phaseOf(golem)
    // The battle may answer with other words for this phase; without an answer the usual ones
    // stand. Both have the same three parts: title, hint and colour.
    const [title, hint, col] = battle.ask('shellTold', golem, usual) ?? usual
    const [x, y] = [W / 2 - 130, ui.wide() ? 88 : 64]
    rect(c, PANEL, x, y, 260, 30)
    rect(c, col, x, y, 3, 30)
    ui.text(inLang('Фаза: ') + inLang(title), x + 10, y + 3, { size: 11, bold: true, col })
    ui.text(hint, x + 10, y + 16, { size: 10 })
  },
})
