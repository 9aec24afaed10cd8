// What sets of relics do in battle beside their stats.
import { relicSets } from './moments.ts'
import { spdOf, sv } from './stats.ts'

relicSets({
  zequex: {
    placed(battle, u) {
      if (spdOf(u) < 120) return
      battle.advance(u, 0.4)
      battle.push({ t: 'status', u, text: 'Живой Зеквекс: ход раньше' })
    },
  },

  boklil: {
    dmg: (_battle, u, _p, _tgt, { kind }) => ((kind === 'ult' || kind === 'follow') && sv(u, 'critR') >= 0.5 - 1e-9 ? 0.15 : 0),
  },
})
