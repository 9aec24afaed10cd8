// What the bonds do at the turns of the party, and what they keep until an action is over.
import { battleFields } from '../../../battle/fields.ts'
import { joinFight } from '../battle/join.ts'
import { BONDS } from '../tables/bonds.ts'
import { yurmPlolokTurn } from './acts.ts'
import { yurmAt } from './tiers.ts'

battleFields(() => ({ yurmFollowBusy: false }))

joinFight({
  turn(battle, u) {
    const info = battle.yurmInfo!
    if (info.cats > 0) {
      const { heal, healPer } = BONDS.scholars
      battle.heal(null, u, u.maxHp * (yurmAt(battle, 'scholars', heal) + healPer * info.cats))
    }
    for (const time of ['dayT', 'joyT', 'prizeT'] as const) info[time] = Math.max(0, info[time] - 1)
  },

  /** Plolok comes by himself where a hero of his Path is. */
  summonTurn(battle, h) {
    if (h.charId === 'plolok' && !battle.over) yurmPlolokTurn(battle, h, true)
  },

  // They are answered when the action is over.
  again(battle, u) {
    if (u.yurmU) battle.yurmInfo!.oneMoreQ.push(u)
  },
  beforeAct(battle, u, kind) {
    if (u.yurmU && kind === 'ult') battle.yurmInfo!.ultQ.push(u)
  },
})

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** A bonus attack is being dealt. */
    yurmFollowBusy: boolean
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** One of the bonds' bars has changed. */
    yurmBar: { k: string }
  }
}
