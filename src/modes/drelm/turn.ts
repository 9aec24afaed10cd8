// How a season of the score attack passes on to the next.
import { wrap } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { newSeason, perNode } from './record.ts'
import { drelmClaimAll } from './rewards.ts'
import { drelmFinish, drelmTold } from './run.ts'
import { ALL_STARS, drelm, drelmOver, drelmPeriod, drelmSeason, drelmStars, drelmStarTotal, drelmUnlocked } from './season.ts'
import { TUN } from './tuning.ts'
import type { DrelmStageRecord } from './types.ts'

/** A stage that comes over from the last season. */
const carried = (): DrelmStageRecord => ({
  best: 0,
  nodes: perNode(() => 0),
  stars: [true, true, true],
  clear: true,
  quick: true,
  team: perNode(() => []),
  caco: perNode(() => ''),
})

/** Ends the season of the record, and begins the one of now. */
function nextSeason(game: Game, period: number): void {
  const record = drelm(game)
  const { id, stages } = drelmSeason(game)
  const { plan, tut, tale, was, ...left } = record
  const top = stages.reduce((highest, { n }) => (drelmStars(game, n) === ALL_STARS ? n : highest), 0)
  const best = stages.map(({ n }) => left.st[n]?.best ?? 0)
  const hist = [...left.hist, { period: left.period, season: id, stars: drelmStarTotal(game), best }].slice(-TUN.histMax)
  const top3 = Math.min(top, TUN.quickMax)
  // A wrong date may have shown it before.
  const begun = was?.period === period ? was : newSeason(period)
  Object.assign(record, begun, { hist, top3, was: left })
  for (let n = 1; n <= top3; n++) {
    record.st[n] = { ...carried(), ...record.st[n], stars: [true, true, true], clear: true }
    record.free[n] = true
  }
}

/** Ends a season whose days are over and begins the current one. False when there is nothing to end. */
export function drelmSync(game: Game): boolean {
  const record = drelm(game)
  const now = drelmPeriod(game)
  const over = drelmOver(game)
  delete record.behind
  if (!over) {
    if (now < record.period) record.behind = now
    return false
  }
  if (drelmTold(game)) drelmFinish(game)
  const paid = drelmClaimAll(game)
  const dropped = !!record.run
  const { plan, tut, tale, was, ...left } = record
  // The date was wrong and has come back.
  if (now < left.period && was && was.period <= now) Object.assign(record, was, { was: left })
  if (record.period !== now) nextSeason(game, now)
  game.toast('Гриплут обновлён')
  if (dropped) game.toast('Сезон сменился, незавершённая история закрыта.')
  if (paid.length) game.toast(`Незабранные награды прошлого сезона: ${paid.join(', ')}`)
  return true
}

/** The same, whenever nothing stands in the way. */
export function drelmRefresh(game: Game): boolean {
  return drelmUnlocked(game) && !game.battle && drelmSync(game)
}

wrap(
  Game,
  'repair',
  (previous) =>
    function (stored) {
      previous.call(this, stored)
      drelmRefresh(this)
    },
)
