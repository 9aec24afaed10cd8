// What the affixes change in a run: its start, its countdowns, its purse and its inventory.
import { allIn, listOf, oneOf, yesNo } from '../../../world/saves/checks.ts'
import { ITEMS } from '../items/table.ts'
import { rint, rnd } from '../random.ts'
import { joinRun } from '../run/moments.ts'
import { yurmNeed } from '../run/shop.ts'
import { savedFields } from '../run/stored.ts'
import { TUN } from '../tables/tuning.ts'
import type { NodeKind, YurmRun } from '../types.ts'
import { AFFIXES, affixCount, CURBED } from './table.ts'

const CURB = 'curb'
const LEAST_COUNTDOWN = 30
const COUNTDOWN: Readonly<Record<string, Partial<Record<NodeKind, number>>>> = {
  hearty: { boss: 20, fight: -30 },
  inevitable: { boss: -30, enc: 20 },
}
const BAD_START = 20
const PAINS_FROM = 8
const TRASH_CHANCE = 0.5

savedFields('run', { affixes: listOf(oneOf(...Object.keys(AFFIXES))), trashAt: allIn(yesNo) })

const onRun = (run: YurmRun, id: string): boolean => !!run.affixes?.includes(id)

/** Draws what the run's rank asks for: stronger foes first, then anything. */
function yurmRollAffixes(run: YurmRun): string[] {
  const count = affixCount(run.tier)
  const of = (fam?: string): string[] => Object.keys(AFFIXES).filter((id) => AFFIXES[id].fam === fam)
  const [boosts, rest] = [of('boost'), [...of(), CURB]]
  const taken = Array.from({ length: count }, (_, n) => {
    const list = n < (count >= 3 ? 2 : 1) ? boosts : rest
    return list.splice(rint(run, list.length), 1)[0]
  })
  return taken.map((id) => (id === CURB ? `${CURB}_${CURBED[rint(run, CURBED.length)]}` : id))
}

joinRun({
  begun(_game, run) {
    run.affixes = yurmRollAffixes(run)
    if (onRun(run, 'badStart')) run.hp -= BAD_START
  },

  countdown(_game, run, kind, av) {
    const changes = Object.entries(COUNTDOWN).map(([id, by]) => (onRun(run, id) ? (by[kind] ?? 0) : 0))
    return Math.max(LEAST_COUNTDOWN, av + changes.reduce((sum, change) => sum + change, 0))
  },

  /** Who buys with the last coins pays no more. What lifts the run to the level costs more already. */
  expCost(_game, run) {
    const lvl = run.lvl + (run.exp + TUN.expPerBuy >= yurmNeed(run) ? 1 : 0)
    return onRun(run, 'growthPains') && lvl >= PAINS_FROM && run.gold > TUN.expCost ? TUN.expCost + 1 : undefined
  },

  swapped(_game, run, item) {
    const { plane } = run
    if (!onRun(run, 'trashTreasure') || ITEMS[item]?.kind !== 'adv' || run.trashAt?.[plane]) return
    run.trashAt = { ...run.trashAt, [plane]: true }
    return rnd(run) < TRASH_CHANCE ? 'trash' : undefined
  },
})

declare module '../types.ts' {
  interface YurmRun {
    /** The planes on which the first good item has been looked at. */
    trashAt?: Record<number, boolean>
  }
  interface YurmBattleSpec {
    /** What makes its foes harder. */
    affix?: readonly string[]
    /** Items in the inventory, as many as count. */
    invN?: number
    /** The time killer comes. */
    timeKiller?: boolean
  }
  interface YurmFightUnit {
    /** Bonds of its own that are not in force. */
    offBonds?: number
  }
}
