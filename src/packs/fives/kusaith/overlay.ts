// How long Kusaith's offering lasts, and how many heals are left in it.
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { wrap } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { plural } from '../../../core/plural.ts'
import { UI } from '../../../shell/ui.ts'
import { MINT, notice } from '../stage.ts'
import { PROVISION } from '../titles.ts'

wrap(
  UI,
  'fivesCommands',
  (previous) =>
    function (c, battle, u, x, y) {
      const left = u.flags.provN ?? 0
      const text = t(
        `Жертвенность жизни: ${left} ${plural(left, 'лечение', 'лечения', 'лечений')}`,
        `Life's Offering, heals left: ${left}`,
      )
      if (u.flags.prov) notice(this, c, text, y, MINT)
      else previous.call(this, c, battle, u, x, y)
    },
)

onScreen('kusaith', {
  tags: ({ flags: { prov, provN = 0 } }) => [prov && `Жертв. ${prov} · ${provN}`],
  states: ({ flags: { prov, provN } }) => [
    prov && {
      name: PROVISION,
      turns: prov,
      text: `Лечит союзников в начале хода и после абсолютной техники. Осталось лечений: ${provN ?? 0}.`,
    },
  ],
})
