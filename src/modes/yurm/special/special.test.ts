// The special units and the hacks between the fights.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { Game } from '../../../world/game.ts'
import { yurmCancelChoice, yurmChoose, yurmInvAdd, yurmOpenBox } from '../items/inventory.ts'
import { yurmBonds } from '../run/bonds.ts'
import { yurmGo } from '../run/choices.ts'
import { yurmCompile } from '../run/compile.ts'
import { yurmFoeMods } from '../run/foes.ts'
import { yurmAdvance } from '../run/lifecycle.ts'
import { yurmGive, yurmUnits } from '../run/roster.ts'
import { yurmSell } from '../run/shop.ts'
import { playChess } from '../test-player.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import type { YurmRun } from '../types.ts'
import { yurmGmAct, yurmInvest, yurmLaiduthGive, yurmLaiduthTake, yurmSetWild } from './actions.ts'
import { yurmTakeHack } from './hacks.ts'
import { yurmGm, yurmSpecial } from './state.ts'
import { baseOf, HACK_IDS, type HackId, hackOf, SPECIAL } from './table.ts'

/** A run that waits for her choice. */
function chooser(taken: readonly HackId[] = []) {
  const { game, run } = testRun()
  // Two copies stand ready, so the one given below completes the three and sets off the choice.
  // The hacks have to be in place before that, because the pool of options is drawn at that
  // moment.
  stand(run, 'off', 'skofyblak', 'skofyblak')
  yurmSpecial(run).hacks.push(...taken)
  yurmGive(game, run, 'skofyblak')
  return { game, run }
}

test('the first copy with two stars offers a promotion and two different hacks, once a run', () => {
  const { game, run } = chooser()
  const options = run.choice!.options as ({ p1: 'promote' } | { hack: HackId })[]
  const bases = options.flatMap((option) => ('hack' in option ? [baseOf(option.hack)] : []))
  expect([options[0], new Set(bases).size]).toEqual([{ p1: 'promote' }, 2])
  const left = run.pool.skofyblak
  expect(yurmChoose(game, 0)).toEqual({ promoted: true, merged: [] })
  const [{ u }] = yurmUnits(run)
  // Three copies made the 2-star unit and the promoted one counts as a single copy, so the pool
  // gains two.
  expect([u.lv, u.star, run.pool.skofyblak - left]).toEqual([true, 1, 2])
  // Enough copies for another merge, but p1 is no longer empty and no second choice may open.
  for (let n = 0; n < 3; n++) yurmGive(game, run, 'skofyblak')
  expect(run.choice).toBe(null)
})

test('a base that was taken is not offered again, and another choice comes first', () => {
  const bases = [...new Set(HACK_IDS.map(baseOf))]
  // With all bases taken the promotion stands alone; with one base free there is exactly one hack
  // beside it.
  expect(chooser(bases).run.choice?.options).toEqual([{ p1: 'promote' }])
  expect(chooser(bases.slice(1)).run.choice?.options).toHaveLength(2)

  const { game, run } = testRun()
  stand(run, 'off', 'skofyblak', 'skofyblak')
  // The box opens its own choice first, so the merge that follows finds the place occupied and has
  // to wait. Choosing the item then brings up hers.
  yurmInvAdd(game, run, 'boxBasic')
  yurmOpenBox(game, 0)
  yurmGive(game, run, 'skofyblak')
  expect(run.choice?.kind).toBe('item')
  yurmChoose(game, 0)
  expect(run.choice?.kind).toBe('p1')
  // Put off, it comes back with the next unit.
  yurmCancelChoice(game)
  yurmGive(game, run, 'hook')
  expect(run.choice?.kind).toBe('p1')
})

test('every hack can be taken and does for the run what it says at once', () => {
  for (const id of HACK_IDS) {
    const { game, run } = chooser()
    // Replaces the drawn options, so that each hack can be taken at a known place whatever the
    // seed offered.
    run.choice = { from: null, kind: 'p1', options: [{ p1: 'promote' }, { hack: id }] }
    const copies = run.pool.skofyblak
    const result = yurmChoose(game, 1)
    const { star = 0, lv, nodes = 0, ore } = hackOf(id)
    expect(result, id).toMatchObject({ hack: id })
    // A promotion gives two copies back. A copy that came with a copier may have brought one more.
    const given = (star ? 3 ** (star - 1) : 0) - (lv ? 2 : 0)
    // The expected number is what leaves the pool: 1 for a 1-star copy, 3 for a 2-star one, and
    // below zero where a promotion gives copies back.
    if (id !== 'copierP') expect(copies - run.pool.skofyblak, id).toBe(given)
    expect([yurmSpecial(run).chip, typeof result === 'object' && !!result.ores], id).toEqual([nodes, !!ore])
  }
})

// The second value is the place on the bench that is left empty; undefined means that the bench is
// full.
test.each<[HackId, number | undefined]>([
  ['copierP', undefined],
  ['copierM', undefined],
  ['copierP', 4],
  ['copierM', 4],
])('%s brings its copy where the bench has room: place %s', (hack, free) => {
  const { game, run } = chooser()
  run.choice = { from: null, kind: 'p1', options: [{ hack }] }
  // The fillers have 3 stars and numbers from 900 up, apart from her own copies. The free place is
  // read as true or false further down, so a place 0 would pass for a full bench.
  run.board.bench = run.board.bench.map((_, i) => (i === free ? null : { uid: 900 + i, id: 'vegyx', star: 3 }))
  const pool = run.pool.skofyblak
  expect(yurmChoose(game, 0)).toMatchObject({ hack })
  expect([run.choice, yurmSpecial(run).hacks]).toEqual([null, [hack]])
  expect([run.pool.skofyblak < pool, run.board.bench.some((u) => u?.id === 'skofyblak')]).toEqual([!!free, !!free])
})

test('a copier copies each new copy once at most', () => {
  let more = 0
  // One given copy may bring one more, so two is the limit. At a chance of 50% about 20 of the 40
  // seeds should do so, and the bounds of 10 and 30 leave room for luck while still catching a
  // chance of zero or one.
  for (let seed = 1; seed <= 40; seed++) {
    const { game, run } = testRun({ seed })
    yurmSpecial(run).hacks.push('copierM')
    const before = run.pool.skofyblak
    yurmGive(game, run, 'skofyblak')
    const given = before - run.pool.skofyblak
    expect(given).toBeLessThanOrEqual(2)
    if (given === 2) more++
  }
  expect(more).toBeGreaterThan(10)
  expect(more).toBeLessThan(30)
})

test('the chip weakens the foes of so many fights, and the console those of one node', () => {
  const { game, run } = testRun({ tier: 3 })
  stand(run, 'on', 'hook')
  const [she] = stand(run, 'off', ['skofyblak', 3])
  // Promotion and the third star together open the console, which the next steps use.
  she.lv = true
  goTo(game, run, 'fight')
  const plain = yurmFoeMods(game, run, 'fight')
  yurmSpecial(run).chip = 1
  expect(yurmGmAct(game, 'hp', 0.254)).toBeUndefined()
  const weak = yurmFoeMods(game, run, 'fight')
  // Dividing by the plain factors removes what the node itself does to the foes. The entered 0.254
  // counts as 0.25, and with the chip's 0.85 that makes 0.2125.
  expect([weak.hp / plain.hp, weak.spd / plain.spd, weak.chip]).toEqual([expect.closeTo(0.25 * 0.85), expect.closeTo(0.9), true])
  expect(yurmFoeMods(game, run, 'reward').chip).toBeUndefined()
  yurmGo(game)
  endFight(game, true)
  // The chip is used up by the fight that was just paid, and the console's factor is back at 1
  // after the fight.
  expect([yurmSpecial(run).chip, yurmGm(run)!.hp]).toEqual([0, 1])
})

test('the console gives coins up to its cap, health once a node, and pays for heroes without a place', () => {
  const { game, run } = testRun({}, { gold: 0 })
  expect(yurmGmAct(game, 'coins')).toBe('owner')
  const [she] = stand(run, 'off', ['skofyblak', 3])
  she.lv = true
  const { coins, coinsMax, teamHp } = SPECIAL.player1
  // Asks exactly as often as the cap allows, so the next request is the first to be refused.
  for (let n = 0; n < coinsMax / coins; n++) expect(yurmGmAct(game, 'coins')).toBeUndefined()
  expect([yurmGmAct(game, 'coins'), run.gold]).toEqual(['cap', coinsMax])
  expect([yurmGmAct(game, 'team'), yurmGmAct(game, 'team'), run.hp, run.hpMax]).toEqual([
    undefined,
    'used',
    100 + teamHp,
    100 + teamHp,
  ])
  expect(yurmGmAct(game, 'ore', 9)).toBe('target')
  // Fills the bench until a single place is left for the three heroes of the ore.
  stand(run, 'bench', ...['dashas', 'fogor', 'peretrain', 'kaiskyn', 'brokefas', 'queblik', 'quadyk', 'taiplo', 'greglair'])
  const gold = run.gold
  yurmGmAct(game, 'ore', 0)
  // One of three finds a place; the others cost 3 and 4.
  expect(run.gold - gold).toBe(9 * 3 + 9 * 4)
  // Selling her must not take the opened console away.
  yurmSell(game, 'off', 0)
  expect(yurmGm(run)).not.toBe(null)
})

test('whoever sells her at her third star keeps a console that was never opened', () => {
  const { game, run } = testRun()
  const [she] = stand(run, 'off', ['skofyblak', 3])
  she.lv = true
  // No console action comes before the sale, so the right to it has to survive without ever having
  // been used.
  yurmSell(game, 'off', 0)
  expect(yurmGm(run)).not.toBe(null)
})

test('an investment takes what there is up to its cap, and pays by the star at its end', () => {
  const { game, run } = testRun({}, { gold: 4 })
  expect(yurmInvest(game, 1)).toBe('owner')
  const [greplek] = stand(run, 'off', 'greplek')
  // The entries run from left to right: 0 is refused, 99 is cut down to the 4 coins there are, the
  // purse is then empty, and a second investment is busy.
  expect([yurmInvest(game, 0), yurmInvest(game, 99), run.gold, yurmInvest(game, 1)]).toEqual(['gold', undefined, 0, 'busy'])
  // Raised after the coins were handed over, to show that the star at the end sets the gain. Two
  // nodes pay nothing, and the third pays 4 + 3 = 7.
  greplek.star = 2
  for (let n = 0; n < 2; n++) yurmAdvance(game, run)
  expect(run.gold).toBe(0)
  yurmAdvance(game, run)
  expect([run.gold, run.dethainPaid]).toEqual([7, { amt: 4, gain: 3 }])

  yurmInvest(game, 5)
  const before = run.gold
  // The second star was set by hand, so the two further copies it stands for are taken from the
  // pool here, before the sale gives copies back.
  run.pool.greplek -= 2
  const paid = yurmSell(game, 'off', 0)
  // Selling the last one returns the 5 coins without a gain, on top of her price.
  expect(run.gold).toBe(before + paid + 5)
})

test('the wild card joins the newest directions, and pays for every change but the first of a node', () => {
  const { game, run } = testRun({}, { gold: 3 })
  stand(run, 'on', ['pazhaglyn', 3])
  // Of the 3 coins the first change takes none and the second 2. Repeating a direction costs
  // nothing, the 1 coin left is too little for the next, and the mentors' bond is no direction.
  expect(['dot', 'aoe', 'aoe', 'heal', 'mentor'].map((key) => yurmSetWild(game, key))).toEqual([
    undefined,
    undefined,
    'same',
    'gold',
    'target',
  ])
  const joined = () => ['dot', 'aoe', 'heal'].filter((key) => yurmBonds(run)[key].members.includes('pazhaglyn'))
  expect([run.gold, joined()]).toEqual([1, ['dot', 'aoe']])
  // With one star the newest choice counts alone, so the older one drops out.
  run.board.on[0]!.star = 1
  expect(joined()).toEqual(['aoe'])
})

test('the dog wears emblems that count, and gives back what nobody can hold for him', () => {
  const { game, run } = testRun()
  const [guard] = stand(run, 'bench', ['peretrain', 2])
  for (const id of ['em_dot', 'em_dot', 'em_aoe', 'em_heal', 'skates']) yurmInvAdd(game, run, id)
  const give = (at: number) => yurmLaiduthGive(game, at)
  // The places shift as emblems leave the bag. After the first is given, 0 is the second em_dot,
  // refused as a duplicate; 1 is em_aoe, and once that is worn, 1 is em_heal, for which both slots
  // are full.
  expect([give(4), give(0), give(0), give(1), give(1)]).toEqual(['emblem', undefined, 'unique', undefined, 'slots'])
  expect(yurmBonds(run).aoe.members).toEqual(['laiduth'])
  yurmSpecial(run).laiduth[0].perm = true
  expect([yurmLaiduthTake(game, 0), yurmLaiduthTake(game, 5)]).toEqual(['perm', 'target'])
  yurmSell(game, 'bench', run.board.bench.indexOf(guard))
  // The permanent emblem stays with him even when nobody is left to hold it, while the other goes
  // back into the bag.
  expect(yurmSpecial(run).laiduth.map(({ id }) => id)).toEqual(['em_dot'])
  expect(run.inv.map(({ id }) => id).sort()).toEqual(['em_aoe', 'em_dot', 'em_heal', 'skates'])
})

test('a fight knows what the hacks make of her, and who of Shozham strikes unasked', () => {
  const { game, run } = testRun()
  const [burner, player, other] = stand(run, 'off', 'skazhegy', ['skofyblak', 2], 'flyhusi')
  stand(run, 'on', 'hook')
  stand(run, 'off', 'skofyblak')
  // One item is enough to put this unit ahead of the 2-star one, because items are compared before
  // stars.
  other.items = [{ uid: 1, id: 'skates', sp: false }]
  // Compiled before the hacks are added, as the measure for the speed and the strikers below.
  const before = yurmCompile(game, run, 'fight')
  yurmSpecial(run).hacks.push('copierP', 'glasses', 'cartridgeM', 'piggy', 'firewallP')
  const spec = yurmCompile(game, run, 'fight')
  // She gets 0.3 from the copier at two stars, 0.2 because two of her fight, and 0.35 as a member
  // of the bond. The other member gets the last part alone.
  expect([player, burner].map(({ uid }) => spec.units[uid].hackAmp)).toEqual([expect.closeTo(0.3 + 0.2 + 0.35), 0.35])
  const speed = (of: typeof spec) => of.off.find(({ uid }) => uid === player.uid)!.stats.spd
  expect(speed(spec) / speed(before)).toBeCloseTo(1.2, 2)
  // With the cartridge three are four, and two may strike: who wears most, then who has more stars.
  expect([before.starShozham, spec.starShozham, spec.starCut]).toEqual([[other.uid], [other.uid, player.uid], 1])
  // The same hack yields nothing in a boss fight, so piggy must be null there.
  expect([spec.piggy, spec.firewall, yurmCompile(game, run, 'boss').piggy]).toEqual([
    { chance: 0.15, coins: 2 },
    { vuln: 0.15, weak: 0.1 },
    null,
  ])
})

test('whole runs with all hacks of a strength, and with the console, come to an end and add up', () => {
  for (const ver of [0, 1, 2]) {
    const begin = (game: Game, run: YurmRun): void => {
      const [she] = stand(run, 'bench', ['skofyblak', 3], 'greplek', 'pazhaglyn', 'peretrain')
      // Promoted in the first round only, where ver is 0, so that run has the console and the
      // other two go without it.
      she.lv = !ver
      for (const hack of HACK_IDS) if (hackOf(hack).ver === ver) yurmTakeHack(game, run, hack)
    }
    const { won, lost } = playChess({ seed: ver + 1, tier: ver, mode: 'quick', restless: true, begin })
    expect(won + lost).toBeGreaterThan(0)
  }
})

test('mentors add up their power once a strategy has opened their bond', () => {
  const { game, run } = testRun()
  const mentors = stand(run, 'on', 'veklaith', ['ratio', 2], 'hook')
  // Compiles anew at each call, so the second reading sees the strategy added in between.
  const powers = () => mentors.map(({ uid }) => yurmCompile(game, run, 'fight').units[uid].pow)
  expect(powers()).toEqual([125, 240, 100])
  run.strats = [{ id: 'heirs', q: 'p', plane: 0, at: 0 }]
  // 125 + 240 = 365 for both mentors; the third unit is no mentor and keeps its 100.
  expect(powers()).toEqual([365, 365, 100])
})
