// Furniture that there is something to say about.
import type { MarkOf } from '../map-def.ts'

export const sight = (script: string, hint: string, more: Partial<MarkOf<'prop'>> = {}): MarkOf<'prop'> => ({
  type: 'prop',
  obj: 'none',
  tile: 'X',
  script,
  hint,
  ...more,
})
