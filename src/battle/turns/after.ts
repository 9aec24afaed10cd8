// What follows an action of the party: talents that answer it, and attacks out of turn.
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { askCone } from '../cones/passives.ts'
import type { ActionKind } from '../hit-options.ts'
import { followersOf } from '../kit.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** Attacks that feed each other come round so often at most. */
const MOST_ROUNDS = 6

const after = extend(Battle, {
  /** Everything that answers an ally's action. `hitSet` are those it hit. */
  afterAction(u: BattleUnit, kind: ActionKind, hitSet: ReadonlySet<BattleUnit>): void {
    if (!alive(u) || u.side !== 'ally') return
    const hits = [...hitSet].filter(({ side }) => side === 'enemy')
    const attacked = hits.length > 0
    this.ask('acted', u, kind)
    this.kitFx(u, 'acted', kind, attacked)
    this.kitFx(u, 'after', kind, attacked)
    askCone(this, u, 'acted', kind, attacked)
    for (const ally of this.allies) if (ally !== u && alive(ally)) this.kitFx(ally, 'allyAfter', u, kind, hits)
    this.kitFx(u, 'talent', kind, hits)
    askCone(this, u, 'talent', kind)
    this.kitFx(u, 'encore', kind, hits)
    this.shozhamAfter(u, kind, hits)
    this.ask('after', u, kind, hits)
    this.stdAfter(u, kind, hits)
    this.ask('answered', u, kind, hits)
    const { flags } = u
    if (flags.advanceAfter) flags.pendingAdvance = (flags.pendingAdvance ?? 0) + flags.advanceAfter
    flags.advanceAfter = 0
  },

  /** Fires every attack out of turn whose condition has built up. */
  followUps(): void {
    const followers = followersOf(this.allies)
    for (let round = 0; round < MOST_ROUNDS && !this.over; round++) {
      let fired = false
      for (const id of followers) {
        const u = this.ally(id)
        if (u && !this.over && this.enemies.some(alive) && this.kitFx(u, 'followUp')) fired = true
      }
      for (const strike of this.answerers('strike')) if (!this.over && strike(this)) fired = true
      if (!fired) break
    }
    this.cleanup()
  },

  /** An attack out of turn: `u` acts for a moment, then whoever acted before goes on. `strike` returns whom it hit. */
  outOfTurn(u: BattleUnit, act: { name: string; fid?: string }, strike: () => readonly BattleUnit[]): void {
    const { acting, actKind } = this
    this.beginAction(u, 'follow')
    this.push({ t: 'act', u, name: act.name, kind: 'follow', fid: act.fid })
    const hits = strike()
    this.ask('follow', u, 'follow')
    this.ask('followed', u, hits)
    this.acting = acting
    this.actKind = actKind
    this.cleanup()
  },
})

type After = typeof after
declare module '../battle.ts' {
  interface Battle extends After {}
}
