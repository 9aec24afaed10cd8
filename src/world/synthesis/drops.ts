// The ingredients that foes and golden domains leave.
import { wrap } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { kindOf } from '../battles/kinds.ts'
import { Game } from '../game.ts'
import { givePicks, type Pool } from './crates.ts'

/**
 * Adds ingredients to the loot of battles on certain maps and to golden calyxes. Both wrappers run
 * the earlier method first and append their lines to its result, so the usual loot stays as it
 * was.
 */
const FOES: Readonly<Record<string, Pool | undefined>> = {
  vo_storage: ['rice', 'particle', 'water'],
  vo_storage2: ['rice', 'particle', 'water'],
  u_settle: ['mech'],
  u_settle1: ['mech'],
  j_pregulast: ['phlog'],
}

const GOLDEN = ['cx_exp', 'cx_aether', 'cx_credits']

wrap(
  Game,
  'traceBattleLoot',
  (previous) =>
    function (battle, ctx) {
      const lines = previous.call(this, battle, ctx)
      const pool = FOES[this.map?.id ?? '']
      // The chance is rolled last, so a battle that cannot drop anything here uses up no random
      // number.
      if (!pool || kindOf(ctx).pays !== 'all' || this.rng() >= TUNING.synFoe) return lines
      const picks = [this.rng.pick(pool)]
      // An elite foe adds a second pick, which may repeat the first.
      if (battle.reward.foes.some(({ elite }) => elite)) picks.push(this.rng.pick(pool))
      return [...lines, ...givePicks(this, picks)]
    },
)

wrap(
  Game,
  'traceCalyx',
  (previous) =>
    function (calyx, tier) {
      const lines = previous.call(this, calyx, tier)
      // Tier 3 gives 1 + 3 = 4 gas.
      return GOLDEN.includes(calyx.id) ? [...lines, ...this.give({ items: { gas: 1 + tier } })] : lines
    },
)
