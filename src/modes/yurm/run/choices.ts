// What the player decides between the fights: to go, what to take from a supply, which way to meet an opponent, and what a defeat means.
import type { Battle } from '../../../battle/battle.ts'
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { BASICS } from '../items/table.ts'
import { pick, rint } from '../random.ts'
import { BRANCHES } from '../tables/rivals.ts'
import { TUN } from '../tables/tuning.ts'
import type { UnitId, YurmGiveResult, YurmOutcome, YurmRun } from '../types.ts'
import { yurmFinalEnc } from './lifecycle.ts'
import { tellRun } from './moments.ts'

const OFFERED = 5

/** Goes on with the card that was taken from a supply, or without any. */
function leaveOffer(game: Game, run: YurmRun, card?: number): void {
  const { offer, offerItems, nodes, node } = run
  const left = card === undefined ? [] : offer!.flatMap((id, at) => (at === card ? [] : { id, item: offerItems?.[at] }))
  run.offer = null
  run.offerItems = null
  run.last = { kind: 'supply', id: card === undefined ? null : offer![card] }
  game.yurmAdvance(run)
  tellRun(game, 'supplied', run, left, nodes.lastIndexOf('supply') === node)
}

const choices = extend(Game, {
  /** Leaves the preparation for whatever the node holds. Gives why it can't. */
  yurmGo(): string | undefined {
    const run = this.yurmRun()
    if (!run || !this.yurmPrepOpen(run, 'move')) return 'phase'
    const again = run.phase === 'replay'
    const kind = this.yurmNodeKind(run)
    if (kind === 'supply' && !again) {
      run.phase = 'supply'
      run.offer = this.yurmOffer(run)
      run.offerItems = run.offer.map(() => pick(run, BASICS))
      tellRun(this, 'supply', run)
      return
    }
    if (run.board.on.every((u) => !u)) return 'field'
    if (kind === 'enc' && !again) {
      run.phase = 'enc'
      run.branches = this.yurmBranches(run)
      return
    }
    return this.yurmFight(again ? run.fight?.branch : null) ? undefined : 'battle'
  },

  /** Units for a supply, by the odds of the next level. */
  yurmOffer(run: YurmRun): UnitId[] {
    const offer = new Set<UnitId>()
    for (let n = 0; n < OFFERED; n++) {
      const cost = this.yurmCostRoll(run, Math.min(TUN.maxLevel, run.lvl + 1))
      if (!cost) continue
      let id = this.yurmDraw(run, cost)
      if (id && offer.has(id)) id = this.yurmDraw(run, cost)
      if (id) offer.add(id)
    }
    const units = [...offer]
    tellRun(this, 'offer', run, units)
    return units
  },

  /** Takes a unit of the supply with its item. */
  yurmTakeOffer(card: number): (YurmGiveResult & { item: string | null }) | { full: true } | null {
    const run = this.yurmRun()
    const id = run?.phase === 'supply' && run.offer?.[card]
    if (!run || !id) return null
    if (!this.yurmRoomFor(run, id)) return { full: true }
    const given = this.yurmGive(run, id)
    const item = run.offerItems?.[card] ?? null
    if (item) this.yurmInvAdd(run, item)
    leaveOffer(this, run, card)
    return { ...given, item }
  },

  yurmSkipOffer(): boolean {
    const run = this.yurmRun()
    if (run?.phase !== 'supply') return false
    leaveOffer(this, run)
    return true
  },

  /** The ways of an encounter: an easy and a hard one, and at the last encounter all. */
  yurmBranches(run: YurmRun): number[] {
    return yurmFinalEnc(run) ? BRANCHES.map((_, i) => i) : [rint(run, 2), 2 + rint(run, 2)]
  },

  yurmPickBranch(at: number): Battle | null {
    const run = this.yurmRun()
    const branch = run?.phase === 'enc' ? run.branches?.[at] : undefined
    return branch === undefined ? null : this.yurmFight(branch)
  },

  /** Takes a defeat as it is. */
  yurmAccept(): YurmOutcome | null {
    const run = this.yurmRun()
    return run?.phase === 'lost' && run.fight ? this.yurmResolve(run) : null
  },

  /** Goes back before the lost fight. It will be the same one. */
  yurmReplay(): boolean {
    const run = this.yurmRun()
    if (run?.phase !== 'lost' || !run.fight) return false
    run.phase = 'replay'
    run.fight.replay = true
    return true
  },
})

type Choices = typeof choices
declare module '../../../world/game.ts' {
  interface Game extends Choices {}
}
