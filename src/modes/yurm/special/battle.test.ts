// The special units and the hacks in a fight.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { BONDS } from '../tables/bonds.ts'
import { heard, lost, useFoes, yurmFight } from '../test-fight.ts'
import { yurmStarStrike } from './battle.ts'
import { SPECIAL } from './table.ts'

useFoes()
/**
 * The thresholds come from the table, so the tests hold when its numbers change. Index 0 is the
 * lowest entry used below.
 */
const { start, need } = SPECIAL.keeper.trirasom

test('common foes can be piggy banks, which pay once; every wave meets the firewall', () => {
  const { battle, info, foes } = yurmFight({
    waves: [['y_post', 'y_boss'], ['y_post']],
    spec: { piggy: { chance: 1, coins: 3 }, firewall: { vuln: 0.1, weak: 0.2 } },
  })
  // Even with a chance of 1 the boss doesn't become a piggy bank.
  expect(foes.map(({ flags }) => flags.yurmPiggy)).toEqual([3, undefined])
  battle.hit(battle.allies[0], foes[0], 0, { raw: foes[0].maxHp })
  // The foe is already beaten by the blow above. Telling of it again must not pay another 3 coins.
  battle.tell('beaten', null, foes[0])
  expect(info.kitCoins).toBe(3)
  battle.hit(battle.allies[0], foes[1], 0, { raw: foes[1].maxHp })
  // The second wave comes in here, so its foes can be read only afterwards.
  battle.cleanup()
  const [next] = battle.enemies
  const stats = next.buffs.filter(({ perm }) => perm).map(({ s, v }) => [s, v])
  expect([battle.wave, stats]).toEqual([
    1,
    [
      ['vuln', 0.1],
      ['dmgDealtDown', 0.2],
    ],
  ])
  // Another brittleness that ends leaves it as it is.
  battle.addBuff(next, { s: 'vuln', v: 0.5, turns: 1, name: 'Хрупкость', debuff: true })
  // The passing brittleness stands beside the permanent one and isn't merged with it, so its end
  // can't take the 0.1 away.
  expect(next.buffs.filter(({ s }) => s === 'vuln')).toHaveLength(2)
})

test('Shozham counts actions, not blows, and the best of them strikes when there were enough', () => {
  const { battle, off, foe, u } = yurmFight({
    on: [{ id: 'hook', bonds: ['shozham'] }],
    off: [{ id: 'skazhegy', bonds: ['shozham'] }],
    tiers: { shozham: 0 },
    spec: { starShozham: [2], starCut: 1 },
  })
  const [full, charge] = BONDS.shozham.star.skazhegy
  const [striker] = off
  expect(striker.flags.yurmStar).toBe(charge)
  // Empties the events, so that only strikes from here on are heard.
  battle.drain()
  // One action with three blows and a tick of damage over time, which must count once.
  const act = () => {
    battle.beginAction(u, 'basic')
    for (let n = 0; n < 3; n++) battle.hit(u, foe, 0, { raw: 1 })
    battle.hit(u, foe, 0, { raw: 1, isDot: true })
    battle.endAction()
  }
  // The cut of 1 lowers the need to full - 1, and the loop stops one action short of that. With a
  // full of 10 and a charge of 4 it acts four times and reaches 8, and the next action makes 9.
  for (let n = charge + 1; n < full - 1; n++) act()
  expect(heard(battle, 'act')).toEqual([])
  const before = lost(foe)
  act()
  const strikes = heard(battle, 'act').map(({ name }) => name)
  expect([strikes, striker.flags.yurmStar]).toEqual([['Шожам: Приговор самому себе'], 0])
  expect(lost(foe) - before).toBeGreaterThan(100)
})

test.each(['flyhusi', 'skofyblak'])('%s has a strike, too', (id) => {
  const { battle, off, foes } = yurmFight({ off: [id], foes: ['y_post', 'y_post'], spec: { starShozham: [2] } })
  // Calls the strike directly, without any counting, and asks only that it hurts.
  yurmStarStrike(battle, off[0])
  expect(lost(foes[0])).toBeGreaterThan(0)
})

test('the sister strikes every foe after enough actions of heroes on the field', () => {
  const { battle, foes, u, ally } = yurmFight({ on: ['hook', 'gabesku'], foes: ['y_post', 'y_post'] })
  // The counter sits on the sister alone, not on the hero who acts beside her.
  expect([u.flags.yurmTrirasom, ally.flags.yurmTrirasom]).toEqual([undefined, start[0]])
  // Both heroes take turns, as her own actions count too. The loop ends one short of the need.
  for (let n = start[0] + 1; n < need[0]; n++) battle.tell('acted', n % 2 ? u : ally, 'basic', true)
  battle.drain()
  const before = foes.map(lost)
  battle.tell('acted', u, 'basic', true)
  const events = battle.drain()
  expect(heard(events, 'act').some(({ trirasom }) => trirasom)).toBe(true)
  expect(
    heard(events, 'dmg')
      .filter(({ label }) => label === 'Трирасом')
      .every(({ crit }) => crit),
  ).toBe(true)
  // The check of the crits would also pass on an empty list, so this is what proves that the
  // strike reached each foe.
  for (const [at, foe] of foes.entries()) expect(lost(foe)).toBeGreaterThan(before[at])
  expect(ally.flags.yurmTrirasom).toBe(0)
})

test('a skill of one mentor leaves a growing legacy to the others, up to its limit', () => {
  // Two mentors and one hero without the bond, who must be left out.
  const on = ['ratio', 'veklaith', 'hook'].map((id) => ({
    id,
    star: id === 'ratio' ? 3 : 1,
    bonds: id === 'hook' ? [] : ['mentor'],
  }))
  const { battle, u, ally } = yurmFight({ on, tiers: { mentor: 1 } })
  const { legacyMax, legacyDmg } = BONDS.mentor
  const legacy = (of: typeof u) => of.buffs.filter(({ name }) => name === 'Наследие').map(({ v }) => v)
  battle.tell('acted', u, 'basic', true)
  expect(legacy(ally)).toEqual([])
  battle.tell('acted', u, 'skill', true)
  // One skill gives the other mentor two shares at once, and nothing to the one who used it.
  expect([legacy(u), legacy(ally), legacy(battle.allies[2])]).toEqual([[], [2 * legacyDmg], []])
  // With the two shares from before, this many more actions would go past the limit.
  for (let n = 0; n < legacyMax; n++) battle.tell('acted', u, 'ult', true)
  // A single buff whose value has grown, not a row of them.
  expect(legacy(ally)).toEqual([legacyMax * legacyDmg])
})
