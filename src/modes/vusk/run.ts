// A run through one stage of the memory challenge: its battles draw on the same cycles.
import type { Battle } from '../../battle/battle.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { battleKind } from '../../world/battles/kinds.ts'
import { Game } from '../../world/game.ts'
import { vuskOpen } from './teams.ts'
import { TUN } from './tuning.ts'
import type { VuskOutcome, VuskRun } from './types.ts'

const run = extend(Game, {
  vuskRun(): VuskRun | null {
    return this.vusk().run
  },

  /** Cycles that are left to the run. */
  vuskLeft(): number {
    const now = this.vuskRun()
    return now ? this.vuskStage(now.n)!.budget - now.used : 0
  },

  /** Begins a stage in place of the one that was begun before. */
  vuskBegin(n: number): boolean {
    if (!vuskOpen(this) || !this.vuskReady(n)) return false
    this.vusk().run = { n, node: 0, used: 0, down: 0, done: this.vuskStage(n)!.nodes.map(() => []) }
    return true
  },

  /** Starts a battle of the current node: the one that is asked for, or the first that is still ahead. Null when it can't be had. */
  vuskFight(index?: number | null): Battle | null {
    const now = this.vuskRun()
    if (!now || this.fighting()) return null
    const { n, node, used, done } = now
    const stage = this.vuskStage(n)!
    const battles = stage.nodes[node]
    const bi = index ?? battles.findIndex((_, i) => !done[node].includes(i))
    if (!battles[bi] || done[node].includes(bi)) return null
    const party = this.restedSpecs(this.vuskTeam(n, node))
    if (!party.length) return null
    const { waves, music = 'order' } = battles[bi]
    const { lvl, budget, turb, hp = TUN.hp[n - 1], atk = 1 + (n - 1) * TUN.atkRamp } = stage
    return this.startBattle({
      kind: 'vusk',
      waves: waves.map((wave) => wave.map((id) => `${id}:${lvl}`)),
      lvl,
      party,
      techs: party.map(({ charId }) => ({ charId, fx: CHARS[charId].tech.fx })),
      noFlee: true,
      noContact: true,
      boss: false,
      bg: 'memory',
      music,
      foeHp: hp,
      foeAtk: atk,
      vusk: { budget, used, turb, n, node, bi },
    })
  },

  /** Leaves the stage. Nothing of the run stays. */
  vuskAbort(): boolean {
    this.vusk().run = null
    this.dropBattle()
    return true
  },
})

// A defeat costs nothing but the battle; a victory brings the run on.
battleKind('vusk', {
  wounds: false,
  meals: true,
  pays: null,
  counts: ['seen', 'training'],
  left() {},
  ended(game, { battle, ctx, out }) {
    const { n, node, bi } = ctx.o.vusk!
    const { cyc, down, out: late } = battle.vusk ?? { cyc: 0, down: 0, out: false }
    const told: VuskOutcome = { n, node, bi, cyc, down, out: late }
    out.vusk = told
    const now = game.vuskRun()
    if (!out.win || now?.n !== n) return
    now.used += cyc
    now.down += down
    now.done[node].push(bi)
    const { nodes } = game.vuskStage(n)!
    if (now.done[node].length < nodes[node].length) told.next = 'battle'
    else if (node + 1 < nodes.length) {
      now.node = node + 1
      told.next = 'node'
    } else Object.assign(told, { next: 'clear', clear: game.vuskClear(now) })
  },
  defeat: {
    // With the cycles and the team of before.
    again: (game, { o }) => Boolean(game.startBattle(o)),
    leave: (game) => game.vuskAbort(),
  },
})

type Run = typeof run
declare module '../../world/game.ts' {
  interface Game extends Run {}
}
declare module '../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A fight of the memory challenge. */
    vusk: true
  }
}
