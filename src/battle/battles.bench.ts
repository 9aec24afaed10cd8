// Whole battles that the party fights by itself: every hero takes part, in fours.
import type { Benches } from '../bench.ts'
import { CHARS } from '../core/content/heroes.ts'
import { trialSpec } from '../world/battles/party.ts'
import { Battle } from './battle.ts'
import { autoStep } from './turns/auto.ts'

// Enough of them for their lasting speed.
const BATTLES = 2000
const FOES = ['beetle:40', 'hound:40', 'spider:40', 'direwolf:40']
const MOST_STEPS = 2000

export default {
  'battle, from start to end': () => {
    const heroes = Object.keys(CHARS).map((id) => trialSpec(id, 40))
    return Array.from({ length: BATTLES }, (_, i) => () => {
      const party = [0, 1, 2, 3].map((place) => heroes[(i * 4 + place) % heroes.length])
      const battle = new Battle({ party, waves: [FOES, FOES], seed: i + 1 })
      battle.start()
      for (let step = 0; !battle.over; step++) {
        if (step === MOST_STEPS) throw new Error(`battle ${i} does not end`)
        autoStep(battle)
        battle.drain()
      }
    })
  },
} satisfies Benches
