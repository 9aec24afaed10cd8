// How a run tells what it gave and took.
import { t } from '../../core/language.ts'
import { plural } from '../../core/plural.ts'
import type { Game } from '../../world/game.ts'
import { blessingOf } from './tables.ts'

const word = (n: number): string => (Math.abs(n) === 1 ? 'fragment' : 'fragments')

export const fragmentsText = (n: number): string =>
  t(`${n} ${plural(n, 'фрагмент', 'фрагмента', 'фрагментов')}`, `${n} ${word(n)}`)

/** What was gained or lost. */
export function cosmicChange(n: number): string {
  const change = `${n > 0 ? '+' : ''}${n}`
  return t(
    `${change} ${plural(n, 'космический фрагмент', 'космических фрагмента', 'космических фрагментов')}`,
    `${change} cosmic ${word(n)}`,
  )
}

/** Gains blessings that nobody chose. */
export function findBlessings(game: Game, ids: readonly string[]): void {
  for (const id of ids) {
    game.toast(`Благословение: ${blessingOf(id)!.name}`)
    game.quovAddBless(id)
  }
}

/** Enhances so many blessings, whichever they are. */
export function enhanceAny(game: Game, n: number): void {
  const done = game.quovEnhanceRandom(n)
  if (done) game.toast(`Усилено благословений: ${done}`)
}
