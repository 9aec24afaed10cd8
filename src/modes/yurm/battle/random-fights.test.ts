/*
 * Plays 250 seeded fights through the real battle code and judges them by general rules instead of
 * exact results. Each fight is built from random draws, steered by random commands and then by the
 * automatic player, and searched for faults at every step. The texts in its events go back to the
 * test, which wants none to keep Cyrillic letters once translated.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { eventFault, faultOf, randomCommand } from '../../../../test/random-battle.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { setLang } from '../../../core/english/switch.ts'
import { hasCyrillic, tr } from '../../../core/english/translate.ts'
import { makeRandom } from '../../../core/random.ts'
import { AFFIXES } from '../affixes/table.ts'
import { BOND_KEYS, BONDS } from '../tables/bonds.ts'
import { OPPONENTS, PHASE_FX } from '../tables/rivals.ts'
import { POOL } from '../tables/units.ts'
import { type TestUnit, yurmFight } from '../test-fight.ts'

const FOES = [...Object.keys(ENEMIES), ...Object.values(OPPONENTS).flatMap(({ phases }) => phases.flat())]

/** Decisions after which a fight has to be over: the countdown sees to it. */
const MOST = 1500

/** Any units under any bonds against any foes, commanded at random and then by themselves. Everything that it says. */
function randomFight(seed: number): string[] {
  // One generator makes the setup and later the random commands, so the seed named in an error
  // replays the same fight. An extra draw anywhere shifts all that follow it.
  const rng = makeRandom(seed)
  const some = <T>(least: number, most: number, make: () => T): T[] =>
    Array.from({ length: least + rng.int(most - least + 1) }, make)
  const unit = (): TestUnit => ({
    ...{ id: rng.pick(POOL), star: 1 + rng.int(3), cell: rng.chance(0.3), pow: 100 + rng.int(300) },
    stats: { hp: 2000 + rng.int(9000), spd: 90 + rng.int(90), critR: rng(), critD: 1 },
  })
  const active = BOND_KEYS.filter(() => rng.chance(0.5))
  const waves = some(1, 3, () => some(1, 5, () => `${rng.pick(FOES)}:60`))
  // A reward fight has no countdown but a limit of 600, the others a countdown of 200 and no
  // limit, so one clock always runs. Slot 0 of the first reward wave is the big piggy bank; -1
  // matches no slot.
  const harvest = rng.chance(0.2)
  const { battle, told } = yurmFight({
    on: some(1, 4, unit),
    off: some(0, 9, unit),
    tiers: Object.fromEntries(active.map((key) => [key, rng.int(BONDS[key].steps.length)])),
    waves,
    spec: {
      ...{ kind: harvest ? 'reward' : rng.pick(['fight', 'boss'] as const), countdown: harvest ? null : 200 },
      ...{ limit: harvest ? 600 : null, big: harvest ? 0 : -1, foeHp: 2, spdMul: 1.2, cats: 6, nemok: rng.chance(0.3) },
      stars: waves.map((wave) => wave.map(() => 1 + rng.int(3))),
      phaseFx: waves.map(() => rng.pick([null, ...Object.keys(PHASE_FX)])),
      affix: some(0, 4, () => rng.pick(Object.keys(AFFIXES))),
      ...{ invN: rng.int(11), timeKiller: rng.chance(0.3) },
      echoes: [{ id: 'beetle', elem: 'ice', boss: rng.chance(0.5) }],
      gifts: { dr: 0.1, onPow: 0, offPow: 0, spd: 0, lucky: 0.1 },
    },
    options: { seed, foeHp: 2, foeAtk: rng.pick([1, 10, 30]) },
  })
  const says: string[] = []
  const free = rng.int(40)
  // The first round looks at what the opening told, later ones at what the last step caused.
  // Faults and texts are taken before `over` is asked, so the final events count too.
  for (let n = 0, events = told; ; n++, events = battle.drain()) {
    const fault = eventFault(events) ?? faultOf(battle)
    if (fault) throw new Error(`Fight ${seed}: ${fault}`)
    // The screen words a break itself.
    for (const event of events)
      if (event.t !== 'break') says.push(...Object.values(event).filter((value) => typeof value === 'string'))
    if (battle.over) return says
    if (n > MOST) throw new Error(`Fight ${seed} has no end`)
    if (n < free) randomCommand(battle, rng)
    else autoStep(battle)
  }
}

test('random fights end, keep every number in its bounds and speak English', () => {
  const says = new Set<string>()
  for (let seed = 1; seed <= 250; seed++) for (const text of randomFight(seed)) says.add(text)
  // The language is shared state: it changes only after all texts are gathered, and is set back
  // afterwards.
  setLang('en')
  expect([...says].filter((text) => hasCyrillic(tr(text)))).toEqual([])
  setLang('ru')
})
