// Plugris's numbers, which her row and her rules both read.
import { tuning } from '../../../core/tuning.ts'

const numbers = tuning({ plugrisCrit: 0.12, plugrisCritTough: 0.5, plugrisExecute: 0.3 })

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
