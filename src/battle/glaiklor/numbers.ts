// The constants of the Glaiklor Path.
import { tuning } from '../../core/tuning.ts'

const numbers = tuning({
  /** Humour points per living hero of the Path at the start of a battle and after each of Plolok's turns. */
  punchPerHero: 1,
  /** The humour multiplier tends to 1 + punchK; at punchHalf points it has reached half of the way. */
  punchK: 5,
  punchHalf: 240,
  /** Plolok's speed: the base and a part of the speeds of the four fastest heroes of the Path, each divided by its number. */
  plolokSpdBase: 80,
  plolokSpdDiv: [5, 10, 20, 40],
  /** The hit that every hero of the Path holds at the start of a battle, and the own turns that any hit lasts. */
  bangerStart: 20,
  bangerTurns: 2,
  /** The damage of the Path grows with the break base of the level times this. */
  glaiklorK: 2.4,
  /** Auto-battle holds an ultimate that hurries Plolok below so much humour, for so many turns at most. */
  ultHoldPunch: 10,
  ultHoldTurns: 2,
  /** Humour for a failure, and the most of it between two of Plolok's turns. */
  mishapHumour: 2,
  mishapHumourMax: 6,
  /** Laughter: number of random hits, the multiplier of one on a foe, the energy that an ally gains from one. */
  laughHits: 10,
  laughM: 0.5,
  laughEnergy: 2,
})

type Numbers = typeof numbers
declare module '../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
