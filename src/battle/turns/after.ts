// What follows an action of the party: talents that answer it, and attacks out of turn.
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import type { ActionKind } from '../hit-options.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** Attacks that feed each other come round so often at most. */
const MOST_ROUNDS = 6

/** Everything that answers an ally's action. `hitSet` are those it hit. */
export function afterAction(battle: Battle, u: BattleUnit, kind: ActionKind, hitSet: ReadonlySet<BattleUnit>): void {
  if (u.side !== 'ally') return
  battle.tell('actOver', u, kind)
  if (!alive(u)) return
  const hits = [...hitSet].filter(({ side }) => side === 'enemy')
  const attacked = hits.length > 0
  battle.tell('acted', u, kind, attacked)
  battle.tell('after', u, kind, hits)
  battle.tell('encore', u, kind, hits)
  battle.tell('reply', u, kind, hits)
  battle.tell('answered', u, kind, hits)
  const { flags } = u
  if (flags.advanceAfter) flags.pendingAdvance = (flags.pendingAdvance ?? 0) + flags.advanceAfter
  flags.advanceAfter = 0
}

const after = extend(Battle, {
  /** Fires every attack out of turn whose condition has built up. */
  followUps(): void {
    for (let round = 0; round < MOST_ROUNDS && !this.over && this.sum('strike'); round++);
    this.cleanup()
  },

  /** An attack out of turn: `u` acts for a moment, then whoever acted before goes on. `strike` returns whom it hit. */
  outOfTurn(u: BattleUnit, act: { name: string; fid?: string }, strike: () => readonly BattleUnit[]): void {
    const { acting, actKind } = this
    this.beginAction(u, 'follow')
    this.push({ t: 'act', u, name: act.name, kind: 'follow', fid: act.fid })
    const hits = strike()
    this.tell('follow', u, 'follow')
    this.tell('followed', u, hits)
    this.acting = acting
    this.actKind = actKind
    this.cleanup()
  },
})

type After = typeof after
declare module '../battle.ts' {
  interface Battle extends After {}
}
