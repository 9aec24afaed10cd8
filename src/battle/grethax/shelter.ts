// What happens to those who strike the foes of the sky ship: a sheltered foe keeps its toughness, a prickly one strikes back.
import { always } from '../moments.ts'
import { alive } from '../stats.ts'

const COUNTER = 'Контрудар'

always({
  firm: (_battle, { flags }) => !!flags.swordsAround || (flags.coverTurns ?? 0) > 0,
  hitDone(battle, src, tgt, o) {
    const { counterBlow } = tgt.data
    if (!counterBlow || src.side !== 'ally' || o.isDot || tgt.dead || !alive(src) || battle.strikesBack || battle.over) return
    battle.strikesBack = true
    battle.push({ t: 'status', u: tgt, text: COUNTER, col: '#e0b458' })
    const raw = Math.round(counterBlow.m * (tgt.base.atk ?? 0))
    battle.hit(tgt, src, 0, { raw, e: 'wind', label: COUNTER })
    battle.strikesBack = false
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Turns of its own for which plants cover the foe, and whether swords do. */
    coverTurns?: number
    swordsAround?: boolean
  }
}
declare module '../battle.ts' {
  interface Battle {
    /** A foe strikes back just now. */
    strikesBack?: boolean
  }
}
