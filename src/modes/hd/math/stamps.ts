// Which simulation this build has. Whoever changes what the arena computes runs `npm run stamps`, which writes the two results
// of its check down here; the stamp follows from them.
import { FNV_START, hex, mixText } from './fnv.ts'

/** Results of the check's games of one hero, and of those of two to four. */
export const GOLDEN = 'ba64c69f'
export const GOLDEN_CREW = 'd6d7445f'

/** Goes up when a table's orders get another meaning: the check gives none of those by which heroes are chosen. */
const ORDERS = 2

/** Players share a table only when their stamps are equal. */
export const SIM = hex(mixText(FNV_START, GOLDEN + GOLDEN_CREW + ORDERS))
