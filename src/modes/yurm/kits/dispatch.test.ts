/*
 * Plays small staged fights and checks what the kit hooks did by the events that the battle gave
 * out and by the state left on units and on the battle info. One sweep runs each unit in each
 * place it may stand, while the other tests set health, energy or flags by hand to reach a single
 * rule. Events queue up until they are drained, so a test that counts them must first empty out
 * what the setup caused.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { eventFault, faultOf } from '../../../../test/random-battle.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { summonTurn } from '../../../battle/turns/turns.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { yurmQueue } from '../battle/fight.ts'
import { OPPONENTS } from '../tables/rivals.ts'
import { TUN } from '../tables/tuning.ts'
import { POOL, UNITS } from '../tables/units.ts'
import { heard, lost, useFoes, yurmFight } from '../test-fight.ts'
import { kitOffSpd } from './spec.ts'
import { KIT_TEXT, KITS } from './table.ts'
import { starOf } from './tools.ts'

useFoes()

const { normal, elite } = OPPONENTS.deepsky

/**
 * A unit whose `pos` is 'both' yields two cases, one for each place.
 */
const places = POOL.flatMap((id) =>
  (['on', 'off'] as const).flatMap((place) =>
    UNITS[id].pos === place || UNITS[id].pos === 'both' ? [[id, place] as const] : [],
  ),
)

test.each(places)('%s fights %s the field at every star', (id, place) => {
  expect(KIT_TEXT[id].join()).not.toMatch(/[#@]|NaN|undefined/)
  for (let star = 1; star <= TUN.maxStar[UNITS[id].cost]; star++) {
    const unit = { id, star }
    const { battle, info, told } = yurmFight({
      on: place === 'on' ? [unit, 'bloklovar'] : ['bloklovar', 'hook'],
      off: place === 'off' ? [unit] : [],
      waves: [normal, elite].map((ids) => ids.slice(0, 3).map((foe) => `${foe}:60`)),
      spec: { countdown: 400 },
      options: { seed: star, foeHp: 8, foeAtk: 12 },
    })
    const u = info.units.find(({ yurmU }) => yurmU?.id === id) as BattleUnit
    const acts = new Set<string>()
    // The first round checks the events of the setup, before any step. The check stands ahead of
    // the `over` test, so the events of the last step are examined too.
    for (let events = told; ; events = battle.drain()) {
      expect(eventFault(events) ?? faultOf(battle)).toBeUndefined()
      for (const { u: by, name } of heard(events, 'act')) if (by === u) acts.add(name)
      if (battle.over) break
      autoStep(battle)
    }
    // `^$` fails a unit that never acted; the other half fails one that fell back to the plain
    // blow of a unit without a kit.
    expect([...acts].join()).not.toMatch(/вне поля|^$/)
  }
})

test('a unit in the wrong place has no kit, and a promoted one reads its lists further on', () => {
  const { battle, off } = yurmFight({
    off: [
      { id: 'queblik', wrong: true, role: 'a' },
      { id: 'skofyblak', star: 1, lv: true },
    ],
  })
  summonTurn(battle, off[0])
  expect(heard(battle, 'act')[0].name).toBe(`${off[0].name}: удар вне поля`)
  expect(off.map(starOf)).toEqual([0, 1])
  const [spd] = [KITS.beplar.off?.spd ?? []]
  // Step 9 lies past the end of the list, so its last entry is expected.
  expect([kitOffSpd('beplar', 'off', 9), kitOffSpd('beplar', 'on', 0)]).toEqual([spd.at(-1), 1])
})

test('one blow crosses three marks of an elite, and one of a common foe', () => {
  for (const [id, times] of [
    ['y_elite', 3],
    ['y_post', 1],
  ] as const) {
    // From 0.8 of its health, a blow of 0.6 leaves 0.2: below 0.75, 0.5 and 0.25 for an elite, but
    // a common foe has only the mark at 0.5.
    const { battle, off, foe } = yurmFight({ off: ['kaiskyn', 'dashas'], foes: [id] })
    foe.hp = foe.maxHp * 0.8
    battle.drain()
    battle.hit(off[1], foe, 0, { raw: foe.maxHp * 0.6 })
    expect(heard(battle, 'act')).toHaveLength(times)
  }
})

test('a full ultimate beside the field waits for a foe', () => {
  const { battle, off, foe } = yurmFight({ off: ['vaglol'] })
  const [h] = off
  const { hp } = foe
  foe.hp = 0
  battle.yurmGain(h, 999)
  expect(h.en).toBe(h.enMax)
  foe.hp = hp
  // Energy is already full, so even a gain of 1 makes the waiting ultimate go off.
  battle.yurmGain(h, 1)
  expect([h.en, heard(battle, 'act').at(-1)?.kind]).toEqual([0, 'ult'])
})

test('an ultimate beside the field adds nothing to the discharge of the bond of energy', () => {
  const { battle, info, off } = yurmFight({ off: ['vaglol'], tiers: { energy: 1 } })
  battle.yurmGain(off[0], 999)
  yurmQueue(battle)
  // The spent energy proves that the ultimate was used; without it, a zero `ultE` would show
  // nothing.
  expect([off[0].en, info.ultE]).toEqual([0, 0])
})

test('eidolons strengthen whoever fights from beside the field', () => {
  const { battle, off, foe } = yurmFight({ off: [{ id: 'brokefas', eid: 6 }] })
  // Six eidolons reach both steps of each list: 1 + 2 × 0.1 for the sum, 1 + 2 × 0.04 for the
  // multiplier. Power counts two at most, 2 × 0.08.
  expect(battle.times('amp', off[0], foe, {})).toBeCloseTo(1.2 * 1.08)
  expect(battle.sum('power', off[0])).toBeCloseTo(0.16)
})

test('a kit can save from death, and the countdown keeps its time', () => {
  const { battle, info, u, off, foe } = yurmFight({ off: ['zhiragan', 'nemok'] })
  const { left } = info
  off[1].flags.yurmRev = 1
  for (const hp of [0.4, 0.6]) {
    battle.hit(foe, u, 0, { raw: 1e6 })
    expect([info.near, info.left]).toEqual([0, left])
    expect(u.hp / u.maxHp).toBeCloseTo(hp, 1)
    expect(lost(u)).toBeGreaterThan(0)
  }
  // Both rescues are used up, so this blow counts in `near` and the unit is back at full health.
  battle.hit(foe, u, 0, { raw: 1e6 })
  expect([info.near, u.hp]).toEqual([1, u.maxHp])
})
