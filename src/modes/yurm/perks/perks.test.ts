/*
 * Checks what the perks do to a run and what the bank and the bond tasks pay, by playing short
 * stretches of real runs. Many cases set a run with perks beside one without and compare
 * differences or ratios, so a change in base numbers alone need not break them. Perk ids mostly go
 * straight into the record; only the first case buys them. Calls inside one expected array run
 * from left to right and change the state that the next ones see, so their order matters.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { Game } from '../../../world/game.ts'
import { ITEMS } from '../items/table.ts'
import { yurmAccept, yurmGo } from '../run/choices.ts'
import { yurmCompile } from '../run/compile.ts'
import { yurmFoeMods } from '../run/foes.ts'
import { yurmAdvance, yurmClose, yurmNew, yurmQuit } from '../run/lifecycle.ts'
import { yurm } from '../run/record.ts'
import { yurmStreakGold } from '../run/shop.ts'
import { BONDS } from '../tables/bonds.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import type { YurmRun } from '../types.ts'
import { yurmRerollBranches, yurmRerollEnv, yurmRerollSupply, yurmSupplyGear } from './runs.ts'
import { yurmBankClaim, yurmBankState, yurmClaimMore, yurmLinkClaim, yurmPerkBuy, yurmPerkReset, yurmPerks } from './shop.ts'
import { LINK_BONDS, linkTasks, PERKS } from './table.ts'

/**
 * Goes past yurmPerkBuy, so neither the price nor the lock on season perks applies. yurmPerks
 * creates the list if the record has none yet.
 */
const own = (game: Game, ...ids: string[]): void => {
  yurmPerks(game).perks.on.push(...ids)
}

/**
 * The perks come in after the run is made, so what they do at its beginning is missed: longFight
 * gives no starting item here. Cases about the beginning call yurmNew themselves.
 */
function under(perks: readonly string[], more: Partial<YurmRun> = {}) {
  const made = testRun({}, more)
  own(made.game, ...perks)
  return made
}

/** The goods of a run that begins with these perks, beside those of one without. */
const kinds = ({ inv }: YurmRun): string[] => inv.map(({ id }) => ITEMS[id].kind)

test('perks are bought in order, for their price, and all given back together', () => {
  const { game } = testRun()
  const record = yurmPerks(game)
  const permanent = PERKS.filter(({ tab }) => tab === 'p')
  // The refusals follow the order of checks: an unknown id, a season perk while permanent ones are
  // missing, and then a price that no notes can cover.
  expect([yurmPerkBuy(game, 'nothing'), yurmPerkBuy(game, 'weaken'), yurmPerkBuy(game, 'prep')]).toEqual([
    'target',
    'locked',
    'notes',
  ])
  // The permanent perks cost 360 by name and 7 × 20 as powers, 500 in all. That leaves 59, one
  // short of the 60 for weaken, which is now unlocked and fails on price alone.
  record.notes = 559
  for (const { id } of permanent) expect(yurmPerkBuy(game, id)).toBeUndefined()
  expect([record.notes, yurmPerkBuy(game, 'weaken'), yurmPerkBuy(game, 'prep')]).toEqual([59, 'notes', 'have'])
  yurmPerkReset(game)
  expect([record.notes, record.perks.on]).toEqual([559, []])
})

test('powers make every unit stronger, beside the field too', () => {
  const stats = (...perks: string[]) => {
    const { game, run } = under(perks)
    stand(run, 'on', 'hook')
    stand(run, 'off', 'fogor')
    const { party, off, perk } = yurmCompile(game, run, 'fight')
    return { ally: party[0], beside: off[0].stats, perk }
  }
  // Shares of one stat add up before they apply: 0.12 from powP0 and 0.18 from powS0 make 1.3
  // times the attack, not 1.12 × 1.18.
  const [plain, strong] = [stats(), stats('powP0', 'powS0', 'powP1', 'powP2', 'powS1')]
  expect(strong.ally.stats.atk / plain.ally.stats.atk).toBeCloseTo(1.3, 2)
  expect(strong.beside.atk / plain.beside.atk).toBeCloseTo(1.3, 2)
  // Current health has to rise with the maximum, or a unit would enter the fight already hurt.
  expect([strong.ally.hp, strong.ally.stats.hp / plain.ally.stats.hp]).toEqual([strong.ally.stats.hp, expect.closeTo(1.06, 2)])
  expect(strong.ally.stats.critR! - plain.ally.stats.critR!).toBeCloseTo(0.06)
  expect(strong.perk?.dr).toBe(0.13)
})

test('a run and its planes begin with what was bought for them', () => {
  // The perks and lastPlane1 must be set before yurmNew, because the run reads both as it begins.
  const start = (...perks: string[]) => {
    const game = new Game({ seed: 1 })
    own(game, ...perks)
    yurm(game).lastPlane1 = true
    return { game, run: yurmNew(game, { seed: 5 }) }
  }
  const plain = start().run
  const { game, run } = start('goldBless', 'longFight', 'expInvest', 'smith')
  expect([run.gold - plain.gold, kinds(run)]).toEqual([2, [...kinds(plain), 'basic']])
  // From the last node, advancing leads into the second plane, where the coins, the experience and
  // the two smith items arrive together.
  run.node = run.nodes.length - 1
  const { gold } = run
  yurmAdvance(game, run)
  expect([run.gold - gold, run.exp, run.inv.slice(-2).map(({ id }) => id)]).toEqual([2, 2, ['furnace', 'key']])
  // This run quits on its second plane, so the next one still gets the coins. That one quits on
  // its first plane, and the third therefore begins without them.
  yurmQuit(game)
  yurmNew(game, { seed: 5 })
  yurmQuit(game)
  expect(yurmNew(game, { seed: 5 }).perkGold).toBe(false)
})

test('a supply holds one more, its items shine, and it can be dealt again once', () => {
  const supply = (...perks: string[]) => {
    const { game, run } = under(perks)
    goTo(game, run, 'supply')
    yurmGo(game)
    return { game, run }
  }
  // Both runs are set to the same generator state before the deal, so the size differs by the perk
  // alone. Twelve states show that the extra draw doesn't depend on a lucky one.
  const sizes = Array.from({ length: 12 }, (_, rng) => {
    const [few, more] = [supply(), supply('extraSupply')].map(({ game, run }) => {
      Object.assign(run, { phase: 'prep', rng: rng * 1e7 })
      yurmGo(game)
      return run.offer!.length
    })
    return more - few
  })
  expect(new Set(sizes)).toEqual(new Set([1]))
  const { game, run } = supply('extraSupply', 'shiny', 'supplyRoll')
  expect(run.offerItems).toHaveLength(run.offer!.length)
  // The offer is still open, and the run refuses to go on until it is settled.
  expect(yurmGo(game)).toBe('phase')
  // With a chance of a quarter for a diamond, 99 draws are ample to see both kinds.
  const gear = new Set(Array.from({ length: 99 }, () => ITEMS[yurmSupplyGear(game, run)].kind))
  expect(gear).toEqual(new Set(['basic', 'diamond']))
  // The second deal has 5 entries although extraSupply is owned: the extra unit isn't dealt again.
  expect([yurmRerollSupply(game), yurmRerollSupply(game), run.offer!.length]).toEqual([undefined, 'used', 5])
})

test('branches and environments are dealt again once, and only where they are on offer', () => {
  const { game, run } = under(['branchRoll', 'envRoll'])
  // The run isn't at an encounter yet, and that refusal is also spelled 'used'.
  expect(yurmRerollBranches(game)).toBe('used')
  // The single branch 9 is a marker: finding two branches afterwards proves that the list was
  // replaced.
  Object.assign(run, { phase: 'enc', branches: [9] })
  expect([yurmRerollBranches(game), run.branches?.length, yurmRerollBranches(game)]).toEqual([undefined, 2, 'used'])
  // Kept before the reroll, which puts a new object into envPick, so the old options stay
  // comparable.
  const first = run.envPick!.opts
  expect([yurmRerollEnv(game), run.envPick!.opts.some((id) => first.includes(id)), yurmRerollEnv(game)]).toEqual([
    undefined,
    false,
    'used',
  ])
})

test('a lost fight is made up for, but the perks that save a run are not used up by it', () => {
  const lose = (perks: readonly string[], hp: number) => {
    const { game, run } = under(perks, { hp })
    stand(run, 'on', 'hook')
    goTo(game, run, 'boss')
    yurmGo(game)
    endFight(game, false)
    return { out: yurmAccept(game)!, run }
  }
  const plain = lose([], 90)
  const { out, run } = lose(['longFight', 'compensate', 'baseArms'], 90)
  // The loss costs 20 health. longFight gives 2 back, and compensate pays one coin for every full
  // 10 lost, which is 2.
  expect([run.hp - plain.run.hp, out.total - plain.out.total, out.hpLoss]).toEqual([2, 2, 20])
  // The one basic item comes from baseArms, which pays after a lost boss fight as well.
  expect([out.bondLines, kinds(run)]).toEqual([['Базовое вооружение', 'Служба компенсаций: +2'], ['basic']])
  // With 5 health the loss empties the team, and longFight doesn't lift it from there, so the run
  // ends.
  expect(lose(['longFight'], 5).out.end).toBeDefined()
  const saved = lose(['longFight', 'safety'], 5)
  // Exactly 1 and not 3: longFight has had its turn before safety sets the health.
  expect([saved.run.hp, saved.out.safety, saved.out.end]).toEqual([1, true, undefined])
  expect(lose(['safety'], 1).run.safetyUsed).toBe(true)
})

test('the battle begins with techniques, a point and a thicker skin', () => {
  const { game, run } = under(['prep', 'thanks', 'fauna', 'powS1', 'recovery', 'adaptive', 'safety'])
  stand(run, 'on', 'hook', 'dashas')
  goTo(game, run, 'fight')
  const { units, near, piggy, techs } = yurmCompile(game, run, 'fight')
  // Heroes whose technique has no effect to apply are left out of the list.
  expect(techs).toEqual(['hook', 'dashas'].map((charId) => ({ charId, fx: CHARS[charId].tech.fx })).filter(({ fx }) => fx))
  expect([near, piggy, Object.values(units)[0].healPow]).toEqual([5, { chance: 0.15, coins: 2 }, 70])
  yurmGo(game)
  const battle = game.battle!
  const before = battle.sp
  // The extra skill point from thanks comes with the start event, so the count is taken just
  // before it.
  battle.tell('start')
  expect(battle.sp).toBe(before + 1)
  // Damage reduction adds up in one buff: 0.13 from powS1 and 0.1 from fauna.
  expect(battle.allies[0].buffs.find(({ name }) => name === 'Преимущества')?.v).toBeCloseTo(0.23)
  // adaptive secures 1 coin for a single win, and safety lifts a streak of 6 to 4.
  expect([1, 6].map((streak) => yurmStreakGold(game, streak))).toEqual([1, 4])
})

test('foes are weaker at rewards and as strong as ever at encounters', () => {
  const { game, run } = under(['weaken', 'adaptive'])
  const plain = testRun()
  const hp = (of: typeof plain, kind: 'reward' | 'enc' | 'fight', branch: number | null): number =>
    yurmFoeMods(of.game, of.run, kind, branch).hp
  expect(hp({ game, run }, 'reward', null) / hp(plain, 'reward', null)).toBeCloseTo(0.01)
  // adaptive overrides the chosen branch, so branch 0 is as hard as branch 3 without the perk.
  expect(hp({ game, run }, 'enc', 0)).toBe(hp(plain, 'enc', 3))
  expect(hp({ game, run }, 'fight', null)).toBe(hp(plain, 'fight', null))
})

test('bonds have three tasks, the hard one for standard runs from A5 on, each paid once', () => {
  expect([LINK_BONDS.includes('mentor'), linkTasks('tromito').map(({ tier }) => tier), linkTasks('energy')]).toMatchObject([
    false,
    [0, 1, 1],
    [{ tier: 1, n: 3 }, { tier: 2, n: 4 }, { hard: true }],
  ])
  const { game } = testRun()
  // The runs share one game, so tasks done by an earlier call are no longer new to a later one.
  // The board is emptied first, to let only these three units form bonds.
  const done = (tier: number, mode: 'standard' | 'quick', cleared = true): string[] => {
    const run = yurmNew(game, { tier, mode })
    run.board.on.fill(null)
    run.board.off.fill(null)
    stand(run, 'on', 'blipefor', 'shozhim')
    stand(run, 'off', 'klidryfax')
    return yurmClose(game, run, cleared).links!
  }
  // An uncleared run does nothing, quick mode does the two easy tasks, and tier 4 is too low for
  // the hard one.
  expect([done(5, 'standard', false), done(5, 'quick'), done(4, 'standard')]).toEqual([[], ['tromito:0', 'tromito:1'], []])
  expect([done(5, 'standard'), done(5, 'standard')]).toEqual([['tromito:2'], []])
  const { jade } = game.state
  // The first claim pays, the second finds the key already taken, and the third names a task that
  // was never done.
  expect([yurmLinkClaim(game, 'tromito:0'), yurmLinkClaim(game, 'tromito:0'), yurmLinkClaim(game, 'sp:0')]).toEqual([
    ['200 очков продвижения', '20 нефрита'],
    undefined,
    undefined,
  ])
  expect([game.state.jade - jade, yurmClaimMore(game).links]).toEqual([20, 2])
})

test('the bank counts what was met, and pays once for every step', () => {
  const { game, run } = testRun()
  const { seen } = yurm(game)
  const { parts } = yurmBankState(game)
  expect(parts.opps[0]).toBe(3)
  expect(parts.kits[0]).toBeGreaterThan(2)
  stand(run, 'on', 'blipefor', 'shozhim')
  // Compiling a fight is what notes the bonds on the board as met.
  yurmCompile(game, run, 'fight')
  expect(Object.keys(seen.bonds)).toContain('tromito')
  // Eleven environments pass the steps 5 and 10 but not 15, so positions 0 and 1 pay once and
  // position 2 doesn't.
  seen.envs = Object.fromEntries(Array.from({ length: 11 }, (_, i) => [`e${i}`, 1]))
  expect([0, 0, 1, 2].map((at) => !!yurmBankClaim(game, 'envs', at))).toEqual([true, false, true, false])
  for (const kind of ['strats', 'envs', 'items', 'kits', 'bonds', 'opps']) {
    seen[kind] = Object.fromEntries(Array.from({ length: 300 }, (_, i) => [`x${i}`, 1]))
  }
  // Made-up ids push the counts past the table sizes: the part shows the raw 300, while the
  // percentage is capped at 100.
  expect(yurmBankState(game)).toMatchObject({ pct: 100, parts: { bonds: [300, Object.keys(BONDS).length] } })
})
