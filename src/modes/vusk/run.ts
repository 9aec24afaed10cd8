// A run through one stage of the memory challenge: its battles draw on the same cycles.
import type { Battle } from '../../battle/battle.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { dropBattle } from '../../world/battles/ending.ts'
import { battleKind } from '../../world/battles/kinds.ts'
import { restedSpecs } from '../../world/battles/party.ts'
import type { Game } from '../../world/game.ts'
import { vuskClear } from './stars.ts'
import { vusk, vuskOpen, vuskReady, vuskStage, vuskTeam } from './teams.ts'
import { TUN } from './tuning.ts'
import type { VuskOutcome, VuskRun } from './types.ts'

export function vuskRun(game: Game): VuskRun | null {
  return vusk(game).run
}

/** Cycles that are left to the run. */
export function vuskLeft(game: Game): number {
  const now = vuskRun(game)
  return now ? vuskStage(now.n)!.budget - now.used : 0
}

/** Begins a stage in place of the one that was begun before. */
export function vuskBegin(game: Game, n: number): boolean {
  if (!vuskOpen(game) || !vuskReady(game, n)) return false
  vusk(game).run = { n, node: 0, used: 0, down: 0, done: vuskStage(n)!.nodes.map(() => []) }
  return true
}

/** Starts a battle of the current node: the one that is asked for, or the first that is still ahead. Null when it can't be had. */
export function vuskFight(game: Game, index?: number | null): Battle | null {
  const now = vuskRun(game)
  if (!now || game.fighting()) return null
  const { n, node, used, done } = now
  const stage = vuskStage(n)!
  const battles = stage.nodes[node]
  const bi = index ?? battles.findIndex((_, i) => !done[node].includes(i))
  if (!battles[bi] || done[node].includes(bi)) return null
  const party = restedSpecs(game, vuskTeam(game, n, node))
  if (!party.length) return null
  const { waves, music = 'order' } = battles[bi]
  const { lvl, budget, turb, hp = TUN.hp[n - 1], atk = 1 + (n - 1) * TUN.atkRamp } = stage
  return game.startBattle({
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
}

/** Leaves the stage. Nothing of the run stays. */
export function vuskAbort(game: Game): boolean {
  vusk(game).run = null
  dropBattle(game)
  return true
}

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
    const now = vuskRun(game)
    if (!out.win || now?.n !== n) return
    now.used += cyc
    now.down += down
    now.done[node].push(bi)
    const { nodes } = vuskStage(n)!
    if (now.done[node].length < nodes[node].length) told.next = 'battle'
    else if (node + 1 < nodes.length) {
      now.node = node + 1
      told.next = 'node'
    } else Object.assign(told, { next: 'clear', clear: vuskClear(game, now) })
  },
  defeat: {
    // With the cycles and the team of before.
    again: (game, { o }) => Boolean(game.startBattle(o)),
    leave: (game) => vuskAbort(game),
  },
})

declare module '../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A fight of the memory challenge. */
    vusk: true
  }
}
