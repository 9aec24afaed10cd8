// How foes come into an auto-chess fight: a whole wave, or some who join it.

import type { Battle } from '../../../battle/battle.ts'
import { unitFields } from '../../../battle/fields.ts'
import { joinFight } from './join.ts'
import { yurmFoes, yurmReinforce } from './waves.ts'

unitFields({ yurmDone: false, yurmStar: 0, yurmBig: false })

/** What foes bring with them is told after they have come on: before that nobody is there to be seen with it. */
function comeFirst({ ev, yurmInfo }: Battle): void {
  const news = ev.splice(yurmInfo!.coming.pop() ?? ev.length)
  const coming = news.findIndex(({ t }) => t === 'order')
  ev.push(...news.slice(coming), ...news.slice(0, coming))
}

joinFight({
  wave: comeFirst,
  foeJoined: comeFirst,
  foes(battle, foes) {
    battle.yurmInfo!.coming.push(battle.ev.length)
    if (foes === battle.enemies) yurmFoes(battle, foes, battle.wave)
    else yurmReinforce(battle, foes)
  },
})

declare module '../../../battle/fields.ts' {
  interface UnitFields {
    /** A foe has the strength of this fight; its stars; it is the big piggy bank. */
    yurmDone: boolean
    yurmStar: number
    yurmBig: boolean
  }
}
