// The big piggy bank: it runs for its life and loses gold with its hit points.
import { DT, TUN } from '../../tables/constants.ts'
import type { HdFoeAi } from '../../types.ts'
import { vanish } from '../tools.ts'
import { shout } from './brain.ts'

declare module '../../types/units.ts' {
  interface HdFoe {
    /** Tenths of its hit points that it has paid for. */
    drops?: number
    /** Seconds until it is gone. */
    life?: number
  }
}

/** The last tenth is paid by its death. */
const MOST_DROPS = 9

export const bigPig: HdFoeAi = {
  init(A, u) {
    u.hpMax = Math.round(u.hpMax * TUN.bigPigHp)
    u.hp = u.hpMax
    u.drops = 0
    u.life = TUN.bigPigLife
    shout(A, u, 'Большая свинка-копилка! Догоните её!')
  },

  think(A, u) {
    const lost = Math.min(MOST_DROPS, Math.floor((10 * (u.hpMax - u.hp)) / u.hpMax))
    const gold = Math.round(TUN.bigPigStep * A.coopK('gold') * A.diff.gold)
    for (; u.drops! < lost; u.drops!++) for (const h of A.heroes) A.giveGold(h, gold, undefined, u)
    u.life! -= DT
    if (u.life! > 0) return
    vanish(u)
    A.emit({ t: 'msg', text: 'Большая свинка-копилка убежала', x: u.x, y: u.y - 30 })
  },
}
