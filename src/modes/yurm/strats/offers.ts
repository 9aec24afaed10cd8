// How cards are offered, exchanged and taken.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { yurmEnvOn } from '../envs/table.ts'
import { yurmPerkOn } from '../perks/shop.ts'
import { rint, rnd } from '../random.ts'
import { yurm, yurmRun } from '../run/record.ts'
import type { YurmRun } from '../types.ts'
import { STRATS, stratDiff } from './table.ts'
import type { StratMoment, StratQ, StratState, YurmStratDef } from './types.ts'

/** How likely each quality is, by plane. */
const ODDS: readonly Readonly<Record<StratQ, number>>[] = [
  { s: 0.5, g: 0.4, p: 0.1 },
  { s: 0.35, g: 0.45, p: 0.2 },
  { s: 0.25, g: 0.45, p: 0.3 },
]
const DEALT = 3
const MIXED: readonly StratQ[] = ['s', 'g', 'p']

/**
 * Ids that differ only after the underscore are one family: x_1 and x_2 both give x.
 */
const family = (id: string): string => id.split('_')[0]

/**
 * The stored object itself is returned, not a copy, so what a card writes into it is still there
 * at the next moment.
 */
function stateOf(run: YurmRun, id: string): StratState {
  run.stratSt ??= {}
  run.stratSt[id] ??= {}
  return run.stratSt[id]
}

/** Writes down in the data bank what was met (1) or taken (2). */
function note(game: Game, id: string, mark: 1 | 2): void {
  const { seen } = yurm(game)
  // The higher mark wins, so a card once taken doesn't fall back to merely met when it is dealt
  // again.
  seen.strats = { ...seen.strats, [id]: Math.max(mark, seen.strats?.[id] ?? 0) }
}

export const yurmStratOn = ({ strats = [] }: YurmRun, id: string): boolean => strats.some((taken) => taken.id === id)

/** Tells every card that listens what happens. */
export function yurmStratTell(
  run: YurmRun,
  moment: StratMoment,
  tell: (card: Required<YurmStratDef>, state: StratState) => void,
): void {
  // The walk goes over a copy, so a change to the list while a card is being told can't upset it.
  for (const { id } of [...(run.strats ?? [])]) {
    const card = STRATS[id]
    if (card[moment]) tell(card as Required<YurmStratDef>, stateOf(run, id))
  }
}

export function yurmStratRollQ(run: YurmRun): StratQ {
  // Planes past the third use the last row. In the first plane a roll of 0.3 gives s, 0.72 gives g
  // as it is below 0.5 + 0.4, and 0.95 gives p.
  const { s, g } = ODDS[Math.min(ODDS.length - 1, run.plane)]
  const r = rnd(run)
  return r < s ? 's' : r < s + g ? 'g' : 'p'
}

/** Opens the first offer that is due. */
export function yurmStratOpen(game: Game, run: YurmRun): void {
  // Only one offer is open at a time, and only in preparation. Until then the due ones wait in the
  // queue.
  if (run.stratPick || run.phase !== 'prep') return
  const queue = run.stratQ ?? []
  const job = queue.find(({ due }) => due <= run.step)
  if (!job) return
  run.stratQ = queue.filter((other) => other !== job)
  const { q, rolls } = job
  if (yurmEnvOn(run, 'tricolor')) {
    const opts: (string | null)[] = []
    // The list being filled is also the list to skip. A null keeps the place of a quality with no
    // card left, so that the indexes still match those of qs.
    for (const own of MIXED) opts.push(yurmStratDeal(game, run, own, 1, opts)[0] ?? null)
    run.stratPick = { q, opts, rolls: opts.map(() => rolls + 2), qs: [...MIXED] }
    return
  }
  const opts = yurmStratDeal(game, run, q, DEALT)
  // The perk guarantees one exchange but adds none: 0 becomes 1, while 2 stays 2.
  const each = Math.max(rolls, yurmPerkOn(game, 'stratRoll') ? 1 : 0)
  if (opts.length) run.stratPick = { q, opts, rolls: opts.map(() => each) }
}

/** The cards that can be dealt now. */
export function yurmStratPool(run: YurmRun, q: StratQ, skip: readonly (string | null)[] = []): string[] {
  return Object.keys(STRATS).filter((id) => {
    const { q: own, pl } = STRATS[id]
    // run.plane counts from 0, pl from 1.
    return own === q && pl.includes(run.plane + 1) && !yurmStratOn(run, id) && !skip.includes(id)
  })
}

export function yurmStratDeal(
  game: Game,
  run: YurmRun,
  q: StratQ,
  count: number,
  skip: readonly (string | null)[] = [],
): string[] {
  const pool = yurmStratPool(run, q, skip)
  const dealt: string[] = []
  while (dealt.length < count && pool.length) {
    // Each drawn card leaves the pool, so none comes twice and the loop must end. A second bond
    // card of the same family is dropped without a place, so fewer than count may come back.
    const [id] = pool.splice(rint(run, pool.length), 1)
    if (STRATS[id].bond && dealt.some((other) => STRATS[other].bond && family(other) === family(id))) continue
    dealt.push(id)
    note(game, id, 1)
  }
  return dealt
}

/** Another card of the same quality in place of one on offer. */
export function yurmStratReroll(game: Game, at: number): 'empty' | 'rolls' | undefined {
  const run = yurmRun(game)
  const offer = run?.stratPick
  if (!run || !offer?.opts[at]) return 'empty'
  if (!offer.rolls[at]) return 'rolls'
  // All the cards on offer are skipped, so neither the replaced one nor its neighbours can appear.
  // The roll is spent only once a new card is found.
  const [id] = yurmStratDeal(game, run, offer.qs?.[at] ?? offer.q, 1, offer.opts)
  if (!id) return 'empty'
  offer.opts[at] = id
  offer.rolls[at]--
}

export function yurmTakeStrat(game: Game, at: number): { id: string } | 'empty' {
  const run = yurmRun(game)
  const offer = run?.stratPick
  const id = offer?.opts[at]
  if (!run || !offer || !id) return 'empty'
  const { plane, step } = run
  const q = offer.qs?.[at] ?? offer.q
  const { take, buy, level } = STRATS[id]
  // The offer must be cleared before yurmStratOpen runs below, which does nothing while one is
  // open. The card joins the list before its take hook, so yurmStratOn already holds for it there.
  run.stratPick = null
  run.strats = [...(run.strats ?? []), { id, q, plane, at: step }]
  run.diffPlus = (run.diffPlus ?? 0) + stratDiff(run, q)
  note(game, id, 2)
  take?.(game, run, plane, stateOf(run, id))
  if (buy || level) stateOf(run, id).on = true
  yurmStratOpen(game, run)
  return { id }
}

const offers = extend(Game, {
  /** An offer for later, or for now. */
  yurmStratQueue(run: YurmRun, q: StratQ, rolls = 0, due = run.step): void {
    // With no due given, the offer can open at once; otherwise it waits until the run reaches that
    // step.
    run.stratQ = [...(run.stratQ ?? []), { q, rolls, due }]
    yurmStratOpen(this, run)
  },
})

type Offers = typeof offers
declare module '../../../world/game.ts' {
  interface Game extends Offers {}
}
