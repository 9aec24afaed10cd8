// What the player decides between the fights: to go, what to take from a supply, which way to meet an opponent, and what a defeat means.
import type { Battle } from '../../../battle/battle.ts'
import type { Game } from '../../../world/game.ts'
import { yurmInvAdd } from '../items/inventory.ts'
import { BASICS } from '../items/table.ts'
import { pick, rint } from '../random.ts'
import { BRANCHES } from '../tables/rivals.ts'
import { TUN } from '../tables/tuning.ts'
import type { UnitId, YurmGiveResult, YurmOutcome, YurmRun } from '../types.ts'
import { yurmFight } from './fight.ts'
import { yurmAdvance, yurmFinalEnc, yurmNodeKind } from './lifecycle.ts'
import { tellRun } from './moments.ts'
import { yurmRun } from './record.ts'
import { yurmResolve } from './resolution.ts'
import { yurmGive, yurmRoomFor } from './roster.ts'
import { yurmCostRoll, yurmDraw, yurmPrepOpen } from './shop.ts'

const OFFERED = 5

/** Goes on with the card that was taken from a supply, or without any. */
function leaveOffer(game: Game, run: YurmRun, card?: number): void {
  const { offer, offerItems, nodes, node } = run
  const left = card === undefined ? [] : offer!.flatMap((id, at) => (at === card ? [] : { id, item: offerItems?.[at] }))
  run.offer = null
  run.offerItems = null
  run.last = { kind: 'supply', id: card === undefined ? null : offer![card] }
  yurmAdvance(game, run)
  tellRun(game, 'supplied', run, left, nodes.lastIndexOf('supply') === node)
}

/** Leaves the preparation for whatever the node holds. Gives why it can't. */
export function yurmGo(game: Game): string | undefined {
  const run = yurmRun(game)
  if (!run || !yurmPrepOpen(run, 'move')) return 'phase'
  const again = run.phase === 'replay'
  const kind = yurmNodeKind(run)
  if (kind === 'supply' && !again) {
    run.phase = 'supply'
    run.offer = yurmOffer(game, run)
    run.offerItems = run.offer.map(() => pick(run, BASICS))
    tellRun(game, 'supply', run)
    return
  }
  if (run.board.on.every((u) => !u)) return 'field'
  if (kind === 'enc' && !again) {
    run.phase = 'enc'
    run.branches = yurmBranches(run)
    return
  }
  return yurmFight(game, again ? run.fight?.branch : null) ? undefined : 'battle'
}

/** Units for a supply, by the odds of the next level. */
export function yurmOffer(game: Game, run: YurmRun): UnitId[] {
  const offer = new Set<UnitId>()
  for (let n = 0; n < OFFERED; n++) {
    const cost = yurmCostRoll(game, run, Math.min(TUN.maxLevel, run.lvl + 1))
    if (!cost) continue
    let id = yurmDraw(run, cost)
    if (id && offer.has(id)) id = yurmDraw(run, cost)
    if (id) offer.add(id)
  }
  const units = [...offer]
  tellRun(game, 'offer', run, units)
  return units
}

/** Takes a unit of the supply with its item. */
export function yurmTakeOffer(game: Game, card: number): (YurmGiveResult & { item: string | null }) | { full: true } | null {
  const run = yurmRun(game)
  const id = run?.phase === 'supply' && run.offer?.[card]
  if (!run || !id) return null
  if (!yurmRoomFor(run, id)) return { full: true }
  const given = yurmGive(game, run, id)
  const item = run.offerItems?.[card] ?? null
  if (item) yurmInvAdd(game, run, item)
  leaveOffer(game, run, card)
  return { ...given, item }
}

export function yurmSkipOffer(game: Game): boolean {
  const run = yurmRun(game)
  if (run?.phase !== 'supply') return false
  leaveOffer(game, run)
  return true
}

/** The ways of an encounter: an easy and a hard one, and at the last encounter all. */
export function yurmBranches(run: YurmRun): number[] {
  return yurmFinalEnc(run) ? BRANCHES.map((_, i) => i) : [rint(run, 2), 2 + rint(run, 2)]
}

export function yurmPickBranch(game: Game, at: number): Battle | null {
  const run = yurmRun(game)
  const branch = run?.phase === 'enc' ? run.branches?.[at] : undefined
  return branch === undefined ? null : yurmFight(game, branch)
}

/** Takes a defeat as it is. */
export function yurmAccept(game: Game): YurmOutcome | null {
  const run = yurmRun(game)
  return run?.phase === 'lost' && run.fight ? yurmResolve(game, run) : null
}

/** Goes back before the lost fight. It will be the same one. */
export function yurmReplay(game: Game): boolean {
  const run = yurmRun(game)
  if (run?.phase !== 'lost' || !run.fight) return false
  run.phase = 'replay'
  run.fight.replay = true
  return true
}
