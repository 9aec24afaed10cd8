// The golem's phases: it lets more through, and one that was robbed can't be robbed again.
import { t } from '../../../core/language.ts'
import { joinFight } from '../battle/join.ts'
import { PHASE_FX } from '../tables/rivals.ts'

// Whatever shellTold gives is the name, the text and the colour to show; undefined shows nothing
// of its own.
joinFight({
  shellTold(_battle, { flags }, [, , col]) {
    const { barrier, legs, coreT = 0, yurmBreaks = 0, coreStolen } = flags
    const { k = 1, breaks = 0 } = PHASE_FX.barrier
    // Tested before the barrier, so a robbed golem shows its countdown whatever else is set.
    if (coreStolen) return [t('Ядро украдено', 'Core stolen'), t(`Перегрев через ${coreT}`, `Overheats in ${coreT}`), col]
    if (!barrier) return legs ? [t('Ноги', 'Legs'), 'Урон проходит целиком, ядра не достать', col] : undefined
    // A k of 0.3 reads as 30%; after one break of three, two are left.
    const share = Math.round(100 * k)
    const left = breaks - yurmBreaks
    return [
      'Барьер',
      t(`Урон ${share}%. Удар Зибек или пробития: ${left}`, `${share}% DMG. A blow from Zibek or breaks: ${left}`),
      col,
    ]
  },
})
