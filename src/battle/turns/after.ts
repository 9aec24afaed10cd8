// What follows an action of the party: talents that answer it, and attacks out of turn.
import type { Battle } from '../battle.ts'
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

/** Fires every attack out of turn whose condition has built up. */
export function followUps(battle: Battle): void {
  for (let round = 0; round < MOST_ROUNDS && !battle.over && battle.sum('strike'); round++);
  battle.cleanup()
}

/** Tells everybody that `u` has struck `hits` out of turn, or that somebody has for `u`. */
export function bonusAttack(battle: Battle, u: BattleUnit, hits: readonly BattleUnit[], kind: ActionKind = 'follow'): void {
  battle.tell('follow', u, kind)
  battle.tell('followed', u, hits)
}

/** An attack out of turn: `u` acts for a moment, then whoever acted before goes on. `strike` returns whom it hit. */
export function outOfTurn(
  battle: Battle,
  u: BattleUnit,
  act: { name: string; fid?: string },
  strike: () => readonly BattleUnit[],
): void {
  const { acting, actKind } = battle
  battle.beginAction(u, 'follow')
  battle.push({ t: 'act', u, name: act.name, kind: 'follow', fid: act.fid })
  bonusAttack(battle, u, strike())
  battle.acting = acting
  battle.actKind = actKind
  battle.cleanup()
}
