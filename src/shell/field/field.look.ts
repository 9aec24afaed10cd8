import type { Looks } from '../../look.ts'
import { standing } from '../../world/maps/test-standing.ts'

export default {
  /** The hero is seen through the tree. */
  'field-behind': standing('j_mabreska', 22, 11, 'intro'),
} satisfies Looks
