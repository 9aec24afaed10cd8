// The sounds of the score attack.
import { EFFECTS, noise, tone } from '../../../audio/effect-table.ts'
import { hertz } from '../../../audio/pitch.ts'

Object.assign(EFFECTS, {
  /** A page is turned, a foe has paid, a wave comes. */
  drelmpage: () => [noise(0, 0.09, 0.1, 3200, 1400)],
  drelmstar: () => [76, 83, 88].map((key, i) => tone(0.06 * i, 0.22, hertz(key), 'triangle', 0.13)),
  /** A chain breaks, and its links fall. */
  drelmchain: () => [
    noise(0, 0.06, 0.16, 5200, 2600),
    ...[1900, 1660, 1420, 1180].map((frequency, i) => tone([0, 0.07, 0.15, 0.26][i], 0.09, frequency, 'square', 0.05)),
  ],
  /** The piggy bank runs away. */
  drelmrun: () => [tone(0, 0.25, 880, 'square', 0.06, 900), noise(0.1, 0.15, 0.12, 2400)],
  /** The last cycle begins. */
  drelmlast: () => [tone(0, 0.12, hertz(62), 'square', 0.1), tone(0.14, 0.2, hertz(62), 'square', 0.1)],
} satisfies typeof EFFECTS)
