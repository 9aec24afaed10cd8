// Whole battles of a blessing run.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Battle } from '../../../battle/battle.ts'
import { heroSpec } from '../../../battle/test-fights.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { BLESSINGS, CURIOS } from '../tables.ts'

/** Between them they heal, shield, freeze, burn and attack out of turn. */
const PARTIES = [
  ['trikeshal', 'vaiho', 'zyzeth', 'fogor'],
  ['peretrain', 'dashas', 'scar', 'gladryn'],
]

/** A hard fight on auto-battle, as text: the same with the same blessings. */
function told(seed: number, bless: { id: string; lvl: number }[], curios: { id: string }[] = []): string {
  const battle = new Battle({
    party: PARTIES[seed % 2].map((id) => heroSpec(id, 40, { energy: 60 })),
    waves: [
      ['soldier', 'hound', 'gunner'],
      ['direwolf', 'soldier'],
    ],
    lvl: 40,
    seed,
    foeHp: 2,
    foeAtk: 1 + 2 * (seed % 3),
    quov: { path: 'shyhax', bless, curios },
  })
  battle.start()
  let story = ''
  for (let n = 0; n < 250 && !battle.over; n++) {
    autoStep(battle)
    for (const event of battle.drain())
      if (event.t === 'dmg' || event.t === 'heal') story += `${event.u.id} ${event.v} ${event.hp};`
    story += [...battle.allies, ...battle.enemies].map((u) => `${u.energy} ${u.shield}`).join()
  }
  return story
}

const SEEDS = Array.from({ length: 40 }, (_, i) => i + 1)
const plain = SEEDS.map((seed) => told(seed, []))

const inBattle = BLESSINGS.filter(({ fx }) => fx.some(({ on }) => on !== 'spec'))
test.each(inBattle.map(({ id }) => id))('%s acts, and enhanced it acts otherwise', (id) => {
  const acts = SEEDS.some((seed, i) => {
    const stories = [plain[i], ...[1, 2].map((lvl) => told(seed, [{ id, lvl }]))]
    return new Set(stories).size === 3
  })
  expect(acts).toBe(true)
})

test.each(CURIOS.filter(({ fx }) => fx).map(({ id }) => id))('%s acts', (id) => {
  expect(told(1, [], [{ id }])).not.toBe(plain[0])
})
