// The arena at its fullest: four heroes among the sixty foes of the last wave but one. The screen and the catch-up at a table
// need it at least a hundred times as fast as it is played.
import type { Benches } from '../../../bench.ts'
import { arenaOf, play, seat } from './test-arena.ts'

const CREW = ['quainyk', 'klehogyth', 'fogor', 'dashas']
/** Until most of the foes are out. */
const WARM_UP = 35
const SECONDS = 60

export default {
  'hero defence, a second of the largest wave': () => {
    const learned = { lvl: 20, abil: { q: 5, e: 5, t: 5, r: 3 }, picks: { 10: 0, 20: 0 } }
    const A = arenaOf(
      CREW.map((hero) => seat(hero, learned)),
      { wave: 19, base: { hp: 1e9 } },
    )
    const second = (): void => {
      for (let i = 0; i < 30; i++) {
        play(A)
        A.step()
      }
      A.events = []
    }
    A.startWave()
    for (let i = 0; i < WARM_UP; i++) second()
    return Array.from({ length: SECONDS }, () => second)
  },
} satisfies Benches
