// How a run tells what it gave and took.
import { counted } from '../../core/plural.ts'

export const fragmentsText = (n: number): string => counted(n, 'фрагмент|фрагмента|фрагментов', 'fragment|fragments')

/** What was gained or lost. */
export const cosmicChange = (n: number): string =>
  (n > 0 ? '+' : '') +
  counted(n, 'космический фрагмент|космических фрагмента|космических фрагментов', 'cosmic fragment|cosmic fragments')
