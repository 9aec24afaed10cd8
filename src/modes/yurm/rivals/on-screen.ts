// The golem's phases: it lets more through, and one that was robbed can't be robbed again.
import { wrap } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { UI } from '../../../shell/ui.ts'
import { PHASE_FX } from '../tables/rivals.ts'

wrap(
  UI,
  'protoPhase',
  (previous) =>
    function (golem) {
      const told = previous.call(this, golem)
      if (!(this.game?.battle ?? this.lastBattle)?.yurm) return told
      const { barrier, legs, coreT = 0, yurmBreaks = 0, yurmStolen } = golem.flags
      const { k = 1, breaks = 0 } = PHASE_FX.barrier
      const [, , col] = told
      if (yurmStolen) return [t('Ядро украдено', 'Core stolen'), t(`Перегрев через ${coreT}`, `Overheats in ${coreT}`), col]
      if (!barrier) return legs ? [t('Ноги', 'Legs'), 'Урон проходит целиком, ядра не достать', col] : told
      const share = Math.round(100 * k)
      const left = breaks - yurmBreaks
      return [
        'Барьер',
        t(`Урон ${share}%. Удар Зибек или пробития: ${left}`, `${share}% DMG. A blow from Zibek or breaks: ${left}`),
        col,
      ]
    },
)
