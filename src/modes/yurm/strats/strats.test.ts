// The strategy cards between the fights.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { yurmEquip, yurmInvAdd } from '../items/inventory.ts'
import { ITEMS } from '../items/table.ts'
import { yurmAccept, yurmGo, yurmTakeOffer } from '../run/choices.ts'
import { yurmCompile } from '../run/compile.ts'
import { yurmFoeMods } from '../run/foes.ts'
import { yurmAdvance } from '../run/lifecycle.ts'
import { yurm, yurmRun } from '../run/record.ts'
import { yurmUnits } from '../run/roster.ts'
import {
  yurmAddExp,
  yurmBuy,
  yurmBuyExp,
  yurmCanBuy,
  yurmInterest,
  yurmRefresh,
  yurmRollShop,
  yurmShopPrice,
} from '../run/shop.ts'
import { yurmStats } from '../run/stats.ts'
import { topStar } from '../run/units.ts'
import { yurmLaiduthTake } from '../special/actions.ts'
import { yurmLaiduthSlots, yurmSpecial } from '../special/state.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import type { YurmRun } from '../types.ts'
import { yurmForecast } from './nodes.ts'
import { yurmStratDeal, yurmStratPool, yurmStratReroll, yurmTakeStrat } from './offers.ts'
import { STRATS } from './table.ts'
import type { StratQ } from './types.ts'

const IDS = Object.keys(STRATS)

/**
 * Each card goes through yurmTakeStrat, so its own take code runs and it is recorded as in play.
 * Cards are taken in the order given, which matters where one changes what the next one finds.
 */
function take(game: Game, run: YurmRun, ...ids: string[]): void {
  for (const id of ids) {
    // The offer is made up by hand with a single card and no rerolls, and it overwrites any offer
    // that was waiting. After the last id, an offer that the card itself has opened stays in
    // run.stratPick for the test to look at.
    run.stratPick = { q: STRATS[id].q, opts: [id], rolls: [0] }
    expect(yurmTakeStrat(game, 0)).toEqual({ id })
  }
}

/** A run that holds these cards. */
function holding(ids: readonly string[], more: Partial<YurmRun> = {}, choices = {}) {
  // testRun takes the two arguments in the other order. The fields in more are set before the
  // cards are taken, so a test that starts with gold 0 still sees the coins a card gives at once.
  const { game, run } = testRun(choices, more)
  take(game, run, ...ids)
  return { game, run }
}

/** Fights the next fight of the plane with one hero. */
function fight(game: Game, run: YurmRun, win = true, facts = {}) {
  // Only the first place of the field is looked at. A test that has already put its own heroes
  // there keeps them, and any other gets a hook.
  if (!run.board.on[0]) stand(run, 'on', 'hook')
  goTo(game, run, 'fight')
  yurmGo(game)
  const out = endFight(game, win, facts)
  // endFight may give no outcome yet. Then yurmAccept has to settle the fight, and its outcome is
  // the one the tests read.
  return out ?? yurmAccept(game)!
}

test('there are enough cards for the data bank, and of each quality for every plane', () => {
  expect(IDS.length).toBeGreaterThanOrEqual(90)
  const { run } = testRun()
  // The plane of the run is itself the loop counter, because yurmStratPool reads it from the run.
  // After the loop it is 3, which is no plane, so the run isn't used again.
  for (run.plane = 0; run.plane < 3; run.plane++) {
    for (const q of ['s', 'g', 'p'] as const)
      expect(yurmStratPool(run, q).filter((id) => !STRATS[id].bond).length).toBeGreaterThan(9)
  }
})

test('every card can be taken, goes on through fights and a new plane, and stays in the save; together they give all tools', () => {
  const given = new Set<string>()
  for (const [at, id] of IDS.entries()) {
    const { pl } = STRATS[id]
    const { game, run } = testRun()
    // Planes are counted from 1 on a card and from 0 in a run, hence the -1. The remainder spreads
    // the cards over their planes: the card at index 4 with planes 1, 2 and 3 takes pl[1], which
    // is 2, and so starts in plane 1 of the run.
    goTo(game, run, 'fight', pl[at % pl.length] - 1)
    stand(run, 'on', 'hook', 'vegyx')
    take(game, run, id)
    // One fight is won and one is lost, so that cards which act on either result run their code
    // before the save is compared.
    for (const win of [true, false]) fight(game, run, win, { breaks: 5, left: 90 })
    while (run.plane < 2) yurmAdvance(game, run)
    for (const [name, value] of Object.entries(run)) {
      // No counter may fall below zero whatever a card takes away. Only the field strat may be -1.
      if (typeof value === 'number') expect(value, `${id} ${name}`).toBeGreaterThanOrEqual(name === 'strat' ? -1 : 0)
    }
    // Both sides pass through JSON, because a save holds no undefined: such fields vanish, and
    // undefined in a list becomes null. Without this the comparison could fail on differences that
    // no save can keep.
    const kept = JSON.parse(JSON.stringify(run))
    const again = yurmRun(new Game({ state: JSON.parse(JSON.stringify(game.serialize())) }))
    expect(JSON.parse(JSON.stringify(again)), id).toEqual(kept)
    for (const item of Object.keys(yurm(game).seen.items ?? {})) given.add(item)
  }
  // The hardest runs begin with a key.
  expect(Object.keys(ITEMS).filter((id) => ITEMS[id].kind === 'use' && !given.has(id))).toEqual(['key'])
})

test('the fight after which a plane offers strategies opens the offer at the next node', () => {
  const { game, run } = testRun()
  const { stratPick } = run
  fight(game, run)
  const { q, opts, rolls } = run.stratPick!
  expect([stratPick, new Set(opts).size, rolls]).toEqual([undefined, 3, [0, 0, 0]])
  expect(opts.map((id) => [STRATS[id!].q, yurm(game).seen.strats[id!]])).toEqual(opts.map(() => [q, 1]))
  // A copy is needed, since opts is the very list of the offer and a reroll may write the new card
  // into it.
  const before = [...opts]
  // A new offer has no rerolls, so the first call is refused for that reason. Index 3 lies past
  // the three cards and is refused as empty.
  expect([yurmStratReroll(game, 0), yurmStratReroll(game, 3)]).toEqual(['rolls', 'empty'])
  run.stratPick!.rolls[1] = 1
  yurmStratReroll(game, 1)
  expect(before).not.toContain(run.stratPick!.opts[1])
  // The card is read after the reroll and before it is taken, because taking sets the offer to
  // null. A second try at the same index then finds nothing.
  const [, taken] = run.stratPick!.opts
  expect([yurmTakeStrat(game, 1), run.stratPick, yurmTakeStrat(game, 1)]).toEqual([{ id: taken }, null, 'empty'])
  // A card is marked 1 in seen.strats once it has been offered and 2 once it has been taken.
  expect([run.strats, yurm(game).seen.strats[taken!]]).toEqual([[{ id: taken, q, plane: 0, at: 1 }], 2])
})

test('a deal holds one emblem set at most, and three suits are one of each quality', () => {
  const { game, run } = testRun()
  const plain = IDS.filter((id) => STRATS[id].q === 'p' && !STRATS[id].bond)
  // The plain prism cards are passed as those to leave out, so only cards with a bond remain.
  // Three are asked for and one comes back.
  expect(yurmStratDeal(game, run, 'p', 3, plain)).toHaveLength(1)
  run.envs = ['tricolor']
  // A gold offer with one reroll is queued, but under tricolor each card gets its own quality and
  // three rerolls. The card taken at index 2 must then be stored as prism, not as the gold of the
  // offer.
  game.yurmStratQueue(run, 'g', 1)
  expect([run.stratPick!.qs, run.stratPick!.rolls]).toEqual([
    ['s', 'g', 'p'],
    [3, 3, 3],
  ])
  yurmTakeStrat(game, 2)
  expect(run.strats![0].q).toBe('p')
})

test.each<[StratQ, number, number]>([
  ['s', 0, 0],
  ['g', 1, 3],
  ['p', 3, 6],
])('a card of quality %s makes the foes harder by %i, and by %i at the highest ranks', (q, low, high) => {
  // One card stands for each quality. Tiers 6 and 7 lie on both sides of the limit in stratDiff:
  // gold adds 1 at tier 6 and 3 at tier 7, where the foes get 1.06 times the health and 1.03 times
  // the attack. Ratios are compared, since the foes may have other modifiers already.
  const id = { s: 'hope', g: 'fusion', p: 'ace' }[q]
  for (const [tier, diff] of [
    [6, low],
    [7, high],
  ]) {
    const { game, run } = testRun({ tier })
    const before = yurmFoeMods(game, run, 'fight')
    take(game, run, id)
    const after = yurmFoeMods(game, run, 'fight')
    expect([run.diffPlus, after.hp / before.hp, after.atk / before.atk]).toEqual([
      diff,
      expect.closeTo(1 + 0.02 * diff),
      expect.closeTo(1 + 0.01 * diff),
    ])
  }
})

test('cards that promise another choice keep their word', () => {
  const { game, run } = holding(['duet'])
  expect([run.stratPick!.q, run.stratPick!.rolls[0]]).toEqual(['g', 1])
  yurmTakeStrat(game, 0)
  expect(run.stratPick!.q).toBe('g')
  const later = holding(['poste'])
  // Three nodes pass without an offer and the fourth opens it, so both sides of the delay are
  // checked.
  for (let n = 0; n < 3; n++) yurmAdvance(later.game, later.run)
  expect(later.run.stratPick).toBe(null)
  yurmAdvance(later.game, later.run)
  expect(later.run.stratPick!.q).toBe('p')
})

test('the night market sells two stars for three prices, to whoever has a free place', () => {
  const { game, run } = holding(['market'], { gold: 5, lvl: 8 })
  // Stars are drawn at random, so many rolls are counted against a low limit. One roll could hold
  // no card of two stars.
  const stars = Array.from({ length: 300 }, () => {
    yurmRollShop(game, run)
    return run.shop.flatMap((id, at) => (run.shopStar![at] === 2 ? id! : []))
  }).flat()
  expect(stars.length).toBeGreaterThan(50)
  // The shop is now fixed by hand. The first card costs 6 and the run has 5, so it is refused; the
  // second costs 3, leaves 2 coins, and takes three copies from the pool, as a unit of two stars
  // is made of three.
  Object.assign(run, { shop: ['baifam', 'hook', null, null, null], shopStar: [2, 2, 1, 1, 1] })
  expect([yurmShopPrice(run, 0), yurmCanBuy(game, 0), yurmShopPrice(run, 1)]).toEqual([6, 'gold', 3])
  const pool = run.pool.hook
  expect(yurmBuy(game, 1)).toMatchObject({ u: { id: 'hook', star: 2 } })
  expect([run.gold, run.pool.hook, run.shop[1], run.shopStar![1]]).toEqual([2, pool - 3, null, 1])
})

test('a closed shop neither sells nor changes', () => {
  const { game, run } = holding(['stocktaking'])
  for (let n = 0; n < 3; n++) {
    // Buying, asking and refreshing are all refused for three nodes. The advance comes last in the
    // loop, so the checks after it see the fourth node, where undefined means that nothing forbids
    // buying.
    expect([yurmCanBuy(game, 0), yurmBuy(game, 0), yurmRefresh(game)]).toEqual(['locked', null, false])
    yurmAdvance(game, run)
  }
  expect([yurmCanBuy(game, 0), yurmRefresh(game)]).toEqual([undefined, true])
})

test('whoever spends nothing gets full interest, in any mode, and nobody whose bank has had enough', () => {
  const { game, run } = holding(['cutCost'], { gold: 3 }, { mode: 'quick' })
  expect(yurmInterest(game, 3, run)).toBe(5)
  run.spent++
  expect(yurmInterest(game, 30, run)).toBe(0)
  take(game, run, 'yolo')
  // The spending is undone first, so that the zero can only come from yolo and not from cutCost.
  run.spent--
  expect(yurmInterest(game, 30, run)).toBe(0)
})

test('experience becomes coins, unless it was bought', () => {
  const { game, run } = holding(['expWealth'], { gold: 10 })
  const { lvl } = run
  expect([yurmAddExp(game, run, 99), run.gold, run.lvl]).toEqual([0, 117, lvl])
  expect(yurmBuyExp(game)!.ups).toBeGreaterThan(0)
})

test('supplies can bring everybody, one more, or coins at the end', () => {
  const supply = (id: string) => {
    const { game, run } = holding([id], { gold: 0 })
    goTo(game, run, 'supply')
    yurmGo(game)
    const offered = run.offer!.length
    yurmTakeOffer(game, 0)
    // Units are counted in copies of one star, 3 to the power of star - 1, so a unit of two stars
    // counts as 3. Otherwise equal heroes that merge on arrival would make the sum too small.
    return [offered, yurmUnits(run).reduce((sum, { u }) => sum + 3 ** (u.star - 1), 0), run.inv.length, run.gold]
  }
  const [all, heroes, items, coins] = supply('wantAll')
  expect([heroes, items, coins]).toEqual([all, all, 0])
  expect(supply('talent').slice(1)).toEqual([2, 2, 0])
  expect(supply('lastPay').slice(1)).toEqual([1, 1, 30])
})

test('what a card lends for a fight is given back after it is compiled', () => {
  const { game, run } = testRun()
  const [cheap, dear] = stand(run, 'on', 'hook', 'vegyx')
  dear.items = ['starBlade', 'skates', 'tooth'].map((id, uid) => ({ uid, id, sp: false }))
  const plain = yurmCompile(game, run, 'fight')
  take(game, run, 'starMove', 'distinction', 'hope', 'bondPower')
  const spec = yurmCompile(game, run, 'fight')
  expect([spec.units[cheap.uid].star, cheap.star]).toEqual([3, 1])
  const special = (uid: number) => spec.units[uid].it.items.map(({ sp }) => sp)
  expect([special(dear.uid), dear.items.some(({ sp }) => sp)]).toEqual([[true, false, false], false])
  expect(spec.strat).toMatchObject({ bondN: Object.keys(spec.tiers).length, hope: cheap.uid, roleTop: null })
  // The lent third star raises health by itself. It is therefore part of the value compared with,
  // and the 1.15 that remains is the bonus of hope alone.
  const own = yurmStats(game, { ...cheap, star: 3 }, 'on').stats.hp
  expect([plain.strat!.hope, spec.party[0].stats.hp / own]).toEqual([null, expect.closeTo(1.15, 2)])
})

test('two equal items on one hero fuse, wherever they come from', () => {
  const { game, run } = testRun()
  const [hero] = stand(run, 'on', 'hook')
  hero.items = ['tooth', 'skates', 'tooth'].map((id, uid) => ({ uid, id, sp: false }))
  take(game, run, 'fusion')
  const worn = () => hero.items!.map(({ id, sp }) => `${id}${sp ? '+' : ''}`)
  expect(worn()).toEqual(['tooth+', 'skates'])
  yurmInvAdd(game, run, 'tooth')
  yurmEquip(game, 0, 'on', 0)
  // Only two plain items fuse. A new tooth beside the one that is already special stays as it is.
  expect(worn()).toEqual(['tooth+', 'skates', 'tooth'])
})

test('the ace saves the run once', () => {
  const { game, run } = holding(['ace'], { hp: 1, gold: 0 })
  const out = fight(game, run, false)
  expect([out.ace, out.end, run.hp, run.gold >= 80]).toEqual([true, undefined, 40, true])
  run.hp = 1
  expect(fight(game, run, false).end?.cleared).toBe(false)
})

test('the dog collects while he stays, and he stays for his master', () => {
  const { game, run } = holding(['laiduthCameo'])
  fight(game, run)
  fight(game, run, true, { near: 1 })
  const { cameo } = yurmSpecial(run)
  expect(cameo!.gear.map(({ id }) => ITEMS[id].kind)).toEqual(['adv'])
  const [guard] = stand(run, 'off', 'peretrain')
  for (let n = 0; n < 4; n++) yurmAdvance(game, run)
  expect(yurmSpecial(run).cameo).toBeDefined()
  // The place is set to null rather than cut out, so the others on the board keep their positions.
  // Once his master is gone, the next node sends the dog off and his gear goes into the inventory.
  run.board.off[run.board.off.indexOf(guard)] = null
  const items = run.inv.length
  yurmAdvance(game, run)
  expect([yurmSpecial(run).cameo, run.inv.length - items]).toEqual([undefined, 1])
})

test('the dog show gives three emblems of different bonds for good', () => {
  const { game, run } = holding(['dogShow'], { gold: 0 })
  const { laiduth } = yurmSpecial(run)
  expect([new Set(laiduth.map(({ id }) => ITEMS[id].bond)).size, yurmLaiduthSlots(run), run.gold]).toEqual([3, 3, 8])
  expect(yurmLaiduthTake(game)).toBe('target')
})

test('a forecast names the rivals of the next three nodes', () => {
  const { game, run } = testRun()
  expect(yurmForecast(run)).toBe(null)
  take(game, run, 'midnight')
  goTo(game, run, 'supply')
  const next = yurmForecast(run)!
  expect(next.map(({ kind, opp }) => [kind, !!opp])).toEqual([
    ['fight', true],
    ['fight', true],
    ['reward', false],
  ])
})

test('cards pay for a fight by what it was like, and say so', () => {
  const paid = (id: string, win: boolean, facts = {}, prepare = (_: YurmRun) => {}) => {
    const { game, run } = holding([id])
    prepare(run)
    const out = fight(game, run, win, facts)
    // The payment is read from the line shown to the player, which has the form "name: +12". No
    // such line means that the card paid nothing, and the result is 0.
    const line = out.bondLines?.find((text) => text.startsWith(`${STRATS[id].name}: +`))
    return Number(line?.split('+')[1] ?? 0)
  }
  const second = (run: YurmRun) => void stand(run, 'on', 'hook', 'vegyx')
  const inStreak = (streak: number) => (run: YurmRun) => void Object.assign(run, { streak })
  // Most pairs sit on both sides of a limit: 60 left pays and 59 doesn't, 6 of 10 damage from off
  // the field pays and 5 doesn't, a streak of 2 before the fight pays and 1 doesn't.
  expect([
    paid('soloist', true),
    paid('soloist', true, {}, second),
    paid('sprint', true, { left: 60 }),
    paid('sprint', true, { left: 59 }),
    paid('backstage', true, { allDmg: 10, offDmg: 6 }),
    paid('backstage', true, { allDmg: 10, offDmg: 5 }),
    paid('crockery', false, { breaks: 5 }),
    paid('wave', true, {}, inStreak(2)),
    paid('wave', true, {}, inStreak(1)),
    paid('tickets', false, { encores: 2 }),
    paid('claim', false),
  ]).toEqual([12, 0, 5, 0, 5, 0, 2, 4, 0, 6, 10])
})

test('a rematch pays once, and only right after a defeat', () => {
  const { game, run } = holding(['comeback'])
  // Of win, defeat, defeat, win, win only the fourth fight pays, being the first win after a
  // defeat.
  const lines = [true, false, false, true, true].map((win) => fight(game, run, win).bondLines!.length)
  expect(lines).toEqual([0, 0, 0, 1, 0])

  const late = testRun()
  fight(late.game, late.run, false)
  take(late.game, late.run, 'comeback')
  // The defeat came before the card was taken, and it still counts.
  expect(fight(late.game, late.run).bondLines).toHaveLength(1)
})

test('a rising star grows for good, and only who has room for it is raised', () => {
  const { game, run } = holding(['nameplate'])
  const [hero] = stand(run, 'on', 'hook')
  for (let n = 0; n < 14; n++) fight(game, run, true, { dmg: { [hero.uid]: 50 } })
  expect(hero.grow?.nameplate.pow).toBeCloseTo(0.48)

  const late = testRun()
  const [full, next] = stand(late.run, 'on', ['vegyx', 3], ['scar', 2])
  expect(topStar(full)).toBe(3)
  take(late.game, late.run, 'starHour')
  expect([full.star, next.star, late.run.pool.scar]).toEqual([3, 3, 9])
})

test('courses replace beginners only, and give back their items and what the dog wore for them', () => {
  const { game, run } = testRun()
  // The third hero is the expert here, since the pattern skips only vegyx. He has one star like
  // hook and yet must stay, so stars alone don't make a beginner.
  const [beginner, , expert] = stand(run, 'bench', 'hook', ['vegyx', 2], 'lablun', 'peretrain')
  beginner.items = [{ uid: 1, id: 'skates', sp: false }]
  yurmSpecial(run).laiduth = [{ uid: 2, id: 'em_dot', sp: false }]
  take(game, run, 'courses')
  const ids = yurmUnits(run).map(({ u }) => u.id)
  expect([ids.length, ids.includes('hook'), ids.includes('vegyx'), ids.includes(expert.id)]).toEqual([4, false, true, true])
  expect(run.inv.map(({ id }) => id)).toEqual(['skates', 'em_dot'])
})
