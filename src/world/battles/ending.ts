// The way back from a battle: wounds, rewards, and what follows a defeat.
import type { Battle } from '../../battle/battle.ts'
import { FUSIONS } from '../../core/content/fusions.ts'
import type { GiveRecord } from '../../core/content/rewards.ts'
import { extend } from '../../core/extend.ts'
import { charExp } from '../../core/growth.ts'
import type { BattleContext, BattleOutcome, BattleResult } from '../battle-options.ts'
import type { EnemyEnt } from '../field.ts'
import { Game } from '../game.ts'
import { PARTY } from '../levels.ts'
import { DIRS } from '../map-def.ts'

/** How long a field enemy stands still after the party fled, in seconds. */
const DAZED = 2.5

/** One thing that enemies leave behind, as a pack. */
function dropToGive(drop: string, lvl = 1): GiveRecord {
  if (drop === 'relic') return { relic: 1, lvl }
  return drop === 'jadeSmall' ? { jade: 10 } : { items: { [drop]: 1 } }
}

const ending = extend(Game, {
  /** Settles a finished battle and tells what came of it. Null while none is finished. */
  endBattle(): BattleOutcome | null {
    const { battle, battleCtx: ctx } = this
    const result = battle?.over && battle.result
    if (!battle || !result || !ctx) return null
    const { win, fled } = result
    const out: BattleOutcome = { win, fled, lines: [], levelUps: [] }
    if (ctx.o.quov && this.state.quov) return this.quovEndBattle(battle, ctx, out)
    if (ctx.o.vusk) return this.vuskEndBattle(battle, ctx, out)

    for (const { key, hp, energy, trial } of result.allies) {
      const entry = this.state.roster[key]
      if (entry && !trial) Object.assign(entry, { hp, energy })
    }
    this.battle = null
    if (fled) {
      if (ctx.ent) this.bumpBack(ctx.ent)
      this.battleCtx = null
      out.lines.push('Вы отступили.')
    } else if (win) {
      this.battleWon(battle, result, ctx, out)
      this.battleCtx = null
    } else {
      ctx.lost = true
      out.lost = true
      out.fromScript = ctx.fromScript
    }
    return out
  },

  /** Everything that a victory pays. */
  battleWon(battle: Battle, { reward, fusions }: BattleResult, ctx: BattleContext, out: BattleOutcome): void {
    const { state } = this
    const { bank, roster } = state
    for (const id of fusions) {
      if (bank.fusions.includes(id)) continue
      bank.fusions.push(id)
      out.lines.push(`Новое слияние в Архиве: ${FUSIONS[id].name}`)
    }
    for (const { id, mood } of reward.contacts) {
      const contacts = bank.enemies[id]?.contacts
      if (contacts) contacts[mood] = (contacts[mood] ?? 0) + 1
    }
    for (const { id, dead } of battle.enemies) if (dead) this.foeCount(id).kills++

    const jade = ctx.calyx || !this.firstBossWin(ctx) ? 0 : reward.jade
    state.jade += jade
    state.credits += reward.credits
    out.exp = charExp(reward.exp, this.avgLevel())
    out.tlExp = reward.exp
    out.credits = reward.credits
    out.jade = jade

    const fighters = state.party.slice(0, PARTY)
    for (const [key, entry] of Object.entries(roster)) {
      const share = fighters.includes(key) ? reward.exp : 0.3 * reward.exp
      if (this.addExp(key, charExp(share, entry.lvl)) && fighters.includes(key)) out.levelUps.push({ key, lvl: entry.lvl })
    }
    out.levelUps.sort((a, b) => fighters.indexOf(a.key) - fighters.indexOf(b.key))
    this.addGrobraxExp(reward.exp)

    out.items = [
      ...[...reward.drops, ...reward.gifts].flatMap((drop) => this.give(dropToGive(drop, battle.opts.lvl))),
      ...(ctx.calyx ? this.calyxReward(ctx.calyx) : []),
      ...this.traceBattleLoot(battle, ctx),
      ...this.give(ctx.ent?.def.loot),
    ]
    if (ctx.ent) {
      ctx.ent.dead = true
      if (ctx.ent.def.unique) state.flags[`k_${ctx.ent.def.unique}`] = true
    }
  },

  /** False for a boss of the story who was beaten before. */
  firstBossWin({ enc, encId }: BattleContext): boolean {
    if (!enc?.boss || !encId) return true
    const { flags } = this.state
    const flag = `first_${encId}`
    if (flags[flag]) return false
    flags[flag] = true
    this.profileNote('boss', encId)
    return true
  },

  /** After a flight the enemy steps away from the hero and stands still for a while. */
  bumpBack(foe: EnemyEnt): void {
    const { x, y, dir } = this.player
    const apart = [foe.x - x, foe.y - y] as const
    const [dx, dy] = apart[0] || apart[1] ? apart.map(Math.sign) : DIRS[dir]
    let to = { x: foe.x, y: foe.y }
    for (let step = 1; step <= 2; step++) {
      const next = { x: foe.x + dx * step, y: foe.y + dy * step }
      if (this.blocked(next.x, next.y, true) || this.entAt(next.x, next.y)) break
      to = next
    }
    Object.assign(foe, { ...to, fx: to.x, fy: to.y, ox: to.x, oy: to.y, prog: 1, t: DAZED, chase: false })
  },

  /** Fights a lost battle again, with everybody healed. False when there is none to repeat. */
  retryBattle(): boolean {
    const { battleCtx: ctx, state } = this
    if (!ctx?.lost) return false
    const { o } = ctx
    if (o.quov) {
      if (!state.quov?.tut) return false
      Object.assign(state.quov, structuredClone({ hp: o.quovHp, en: o.quovEn }))
    } else if (o.vusk) return this.vuskRetry()
    else this.rest()
    this.battleCtx = null
    this.startBattle(o)
    return true
  },

  /** Leaves a lost battle behind: the party rests where it last did. */
  giveUpBattle(): boolean {
    const { battleCtx: ctx, state } = this
    if (ctx?.o.quov) return this.quovFail()
    if (ctx?.o.vusk) return this.vuskAbort()
    this.battleCtx = null
    this.rest()
    if (ctx?.fromScript) return this.retryBattleFrom(ctx)
    const { lastAnchor, map } = state
    const outOfReach = lastAnchor && this.currentWorld(lastAnchor.map) !== this.currentWorld()
    if (outOfReach) this.loadMap(map)
    else if (lastAnchor) this.loadMap(lastAnchor.map, null, lastAnchor)
    else this.loadMap(map, null, { x: state.x, y: state.y, silent: true })
    this.toast(
      outOfReach ? 'Якорь остался в другом мире. Команда отдохнула неподалёку.' : 'Команда отдохнула у якоря пространства.',
    )
    return true
  },

  /** A scene can't go on without its victory. */
  retryBattleFrom({ o }: BattleContext): boolean {
    this.startBattle(o)
    return true
  },

  /** The result of a battle that was not lost is closed. Features add what follows. */
  afterBattle(): void {},
})

type Ending = typeof ending
declare module '../game.ts' {
  interface Game extends Ending {}
}
