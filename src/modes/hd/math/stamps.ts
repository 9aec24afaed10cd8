// Which simulation this build has. Whoever changes what the arena computes runs `npm run stamps`, which writes the two results
// of its check down here; the stamp follows from them.
import { FNV_START, hex, mixText } from './fnv.ts'

/** Results of the check's games of one hero, and of those of two to four. */
export const GOLDEN = '0a1ef3c3'
export const GOLDEN_CREW = '8ed727e9'

/** Goes up when a table's orders get another meaning: the check gives none of those by which heroes are chosen. */
const ORDERS = 2

/** Players share a table only when their stamps are equal. */
export const SIM = hex(mixText(FNV_START, GOLDEN + GOLDEN_CREW + ORDERS))
