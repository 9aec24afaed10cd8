// How a run tells what it gave and took.
import { t } from '../../core/language.ts'
import { plural } from '../../core/plural.ts'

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
