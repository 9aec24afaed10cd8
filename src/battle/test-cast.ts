// What each hero is worth to a party on auto-battle. `npm run balance -- cast` tells it.
import { CHARS } from '../core/content/heroes.ts'
import { makeRandom } from '../core/random.ts'
import { playerWith } from './test-story-fights.ts'
import { autoStep } from './turns/auto.ts'

const LEVEL = 60
const GEAR = 0.6

/** A crowd, a pair of elites and two bosses, made so strong that a party picked at random loses about every second time. */
const TRIALS = [
  { foes: ['soldier', 'gunner', 'quaine', 'votroth', 'hound'], might: 4 },
  { foes: ['guardian', 'direwolf'], might: 4.2 },
  { foes: ['stormbringer', 'kyful'], might: 3.6 },
  { foes: ['trirasom1', 'drazushan'], might: 2.9 },
]

/** The player's hero can't stand in a party twice. */
export const CAST = Object.keys(CHARS).filter((id) => id !== 'grobrax_p')

/** The share of each trial that is won with this hero. Every hero gets the same companions and seeds. */
export function worth(hero: string, times: number, companions = 3): number[] {
  return TRIALS.map(({ foes, might }) => {
    let wins = 0
    for (let seed = 1; seed <= times; seed++) {
      const rng = makeRandom(seed)
      const party = new Set([hero])
      while (party.size <= companions) party.add(rng.pick(CAST))
      const enemies = foes.map((id) => `${id}:${LEVEL}`)
      const battle = playerWith([...party], LEVEL, GEAR, seed).startBattle({
        kind: 'field',
        enemies,
        seed,
        foeHp: might,
        foeAtk: might,
      })
      battle.start()
      for (let n = 0; n < 600 && !battle.over; n++) autoStep(battle)
      if (battle.result?.win) wins++
    }
    return wins / times
  })
}
