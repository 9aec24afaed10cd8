// The ingredients that crates, foes and golden domains leave.
import { extend, wrap } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { kindOf } from '../battles/kinds.ts'
import { Game } from '../game.ts'
import type { Ingredient } from './recipes.ts'

type Pool = readonly Ingredient[]

const CRATES = { station: ['metal', 'basic', 'phlog'], queklim: ['seed', 'water', 'gas'] } satisfies Record<string, Pool>
/** The guest town has the crates of the snow planet. */
const QUEKLIM_MAP = /^(j|u|ax)_/

const FOES: Readonly<Record<string, Pool | undefined>> = {
  vo_storage: ['rice', 'particle', 'water'],
  vo_storage2: ['rice', 'particle', 'water'],
  u_settle: ['mech'],
  u_settle1: ['mech'],
  j_pregulast: ['phlog'],
}

const GOLDEN = ['cx_exp', 'cx_aether', 'cx_credits']

function givePicks(game: Game, picks: Pool): string[] {
  const items: Record<string, number> = {}
  for (const id of picks) items[id] = (items[id] ?? 0) + 1
  return game.give({ items })
}

const drops = extend(Game, {
  /** Gives what a broken object holds, if anything, and tells it. */
  synDestr(): string {
    const { rng } = this
    if (rng() >= TUNING.synDestr) return ''
    const pool = CRATES[QUEKLIM_MAP.test(this.map?.id ?? '') ? 'queklim' : 'station']
    const picks = [rng.pick(pool)]
    if (rng() < TUNING.synDestr2) picks.push(rng.pick(pool))
    return givePicks(this, picks).join(', ')
  },
})

wrap(
  Game,
  'traceBattleLoot',
  (previous) =>
    function (battle, ctx) {
      const lines = previous.call(this, battle, ctx)
      const pool = FOES[this.map?.id ?? '']
      if (!pool || kindOf(ctx).pays !== 'all' || this.rng() >= TUNING.synFoe) return lines
      const picks = [this.rng.pick(pool)]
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
      return GOLDEN.includes(calyx.id) ? [...lines, ...this.give({ items: { gas: 1 + tier } })] : lines
    },
)

type Drops = typeof drops
declare module '../game.ts' {
  interface Game extends Drops {}
}
