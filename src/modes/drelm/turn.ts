// How a season of the score attack passes on to the next.
import { wrap } from '../../core/extend.ts'
import { turned } from '../../world/days.ts'
import { Game } from '../../world/game.ts'
import { newSeason, perNode } from './record.ts'
import { drelmClaimAll } from './rewards.ts'
import { drelmFinish, drelmTold } from './run.ts'
import { ALL_STARS, drelm, drelmPeriod, drelmSeason, drelmStars, drelmStarTotal, drelmUnlocked } from './season.ts'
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

/** Ends a season whose days are over and begins the current one, or goes on with it. False when there is nothing to end. */
export function drelmSync(game: Game): boolean {
  const record = drelm(game)
  const now = drelmPeriod(game)
  if (now === record.period) return false
  if (drelmTold(game)) drelmFinish(game)
  const paid = drelmClaimAll(game)
  const { id, stages } = drelmSeason(game)
  const dropped = !!record.run
  const top = stages.reduce((highest, { n }) => (drelmStars(game, n) === ALL_STARS ? n : highest), 0)
  const best = stages.map(({ n }) => record.st[n]?.best ?? 0)
  const hist = [...record.hist, { period: record.period, season: id, stars: drelmStarTotal(game), best }].slice(-TUN.histMax)
  const top3 = Math.min(top, TUN.quickMax)
  const { plan, tut, tale, ...left } = record
  Object.assign(record, turned(left, 'period', { ...newSeason(now), hist, top3 }))
  for (let n = 1; n <= top3; n++) {
    if (drelmStars(game, n) === ALL_STARS) continue
    record.st[n] = { ...carried(), ...record.st[n], stars: [true, true, true], clear: true }
    record.free[n] = true
  }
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
