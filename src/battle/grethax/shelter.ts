// What happens to those who strike the foes of the sky ship: a sheltered foe keeps its toughness, a prickly one strikes back.
import { wrap } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { always } from '../moments.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const COUNTER = 'Контрудар'

/** Whether plants or swords keep a foe's toughness whole. */
const sheltered = ({ flags }: BattleUnit): boolean => !!flags.swordsAround || (flags.coverTurns ?? 0) > 0

wrap(
  Battle,
  'wearDown',
  (previous) =>
    function (src, tgt, e, o, crit) {
      if (!sheltered(tgt)) previous.call(this, src, tgt, e, o, crit)
    },
)

// A preview promises no more than that.
wrap(
  Battle,
  'previewHit',
  (previous) =>
    function (row, src, tgt, m, o) {
      previous.call(this, row, src, tgt, m, sheltered(tgt) ? { ...o, tough: 0 } : o)
    },
)

always({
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
