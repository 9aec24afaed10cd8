// How long Kusaith's offering lasts, and how many heals are left in it.
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { wrap } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { MINT, notice } from '../stage.ts'
import { PROVISION } from '../titles.ts'

wrap(
  UI,
  'fivesCommands',
  (previous) =>
    function (c, battle, u, x, y) {
      if (u.flags.prov) notice(this, c, `Жертвенность жизни: ${u.flags.provN ?? 0} лечений`, y, MINT)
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
