// A golem that was robbed can't be robbed again, and the battle screen says so.
import { wrap } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { UI } from '../../../shell/ui.ts'

wrap(
  UI,
  'protoPhase',
  (previous) =>
    function (golem) {
      const told = previous.call(this, golem)
      const { yurmStolen, coreT = 0 } = golem.flags
      if (!yurmStolen) return told
      return [t('Ядро украдено', 'Core stolen'), t(`Перегрев через ${coreT}`, `Overheats in ${coreT}`), told[2]]
    },
)
