/*
 * Plays runs without a screen: starting one, walking through its domains, winning battles,
 * healing, and drawing events. Most tests take a ready run from testRun, change its state
 * directly, and then call the same functions that the field uses. A won battle leaves a choice in
 * game.pending, and game.resume answers it before the next one can show.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { TUNING } from '../../core/tuning.ts'
import { Game } from '../../world/game.ts'
import { newRosterEntry } from '../../world/state.ts'
import { quovStart } from './begin.ts'
import { quovEnter, quovNext, quovPickEvent, quovPortal, quovUseObject } from './domains.ts'
import { quovDowned, quovHealTeam, quovHpOf, quovPartySpecs, quovReviveAll, quovTeam } from './run.ts'
import { quovOp } from './steps.ts'
import { BLESSINGS, TUN, WORLDS } from './tables.ts'
import { hold, testRun, toasts, win } from './test-run.ts'
import type { DomainType } from './types.ts'

test('a run begins with the first four distinct heroes who are there, and only one at a time', () => {
  const game = new Game({ seed: 1 })
  const { flags, roster, broken } = game.state
  for (const key of ['dashas', 'veklaith', 'kaiskyn', 'vaiho']) roster[key] = newRosterEntry(5)
  // 'nobody' is not in the roster and the second 'dashas' is a repeat, so both are dropped. Four
  // names fill the team before veklaith, the fifth, is reached.
  const team = ['dashas', 'nobody', 'dashas', 'grobrax', 'vaiho', 'kaiskyn', 'veklaith']
  const start = (world = 1, path = 'glaiqua', keys = team) => quovStart(game, world, path, keys)
  expect([start(), start(9)]).toEqual([false, false])
  flags.quov_open = true
  // The flag alone is not enough: the chosen Path must be open too, and none is yet.
  expect(start()).toBe(false)
  game.state.quovPaths = ['glaiqua']
  // One crate belongs to a run and the other to an ordinary map. Starting a run may clear only the
  // first.
  Object.assign(broken, { 'quov3:4,4': true, 'vo_base:4,4': true })
  // The last start is refused because the third has already begun a run.
  expect([start(2), start(1, 'glaiqua', ['nobody']), start(), start()]).toEqual([false, false, true, false])
  expect(game.state.quov).toMatchObject({ team: ['dashas', 'grobrax', 'vaiho', 'kaiskyn'], frag: TUN.fragStart, d: 0 })
  expect(Object.keys(broken)).toEqual(['vo_base:4,4'])
  // The party leads, whoever was named first.
  expect(quovTeam(game)[0]).toBe('grobrax')
})

// Each row gives the world, the level of each domain in order, and the level of the boss's own
// group, which lies two above its domain.
test.each([
  [1, [8, 8, 8, 9, 9, 10, 10], 12],
  [4, [33, 33, 33, 34, 34, 35, 35, 35, 36, 36, 37], 39],
])('the domains of world %i rise in level up to the boss', (world, levels, boss) => {
  const { game, run } = testRun({ world })
  const { plan } = WORLDS[world - 1]
  const met = [run.dom.lvl]
  const finals = [run.dom.final]
  while (run.dom.next.length) {
    const { next } = quovEnter(game, run.dom.next[0])
    // A domain offers at most three ways on, and no more than the plan lists for the next step.
    // The last domain offers none, which ends the loop.
    expect(next.length).toBe(Math.min(3, plan[run.d + 1]?.length ?? 0))
    met.push(run.dom.lvl)
    finals.push(run.dom.final)
  }
  // The final flag first shows on the domain before the boss: index 5 in a plan of seven.
  expect([met, run.dom.groups[1].lvl, finals.indexOf(true)]).toEqual([levels, boss, plan.length - 2])
})

test("the last boss's first wave is weaker, and its world decides what it is worth", () => {
  const { game, run } = testRun({ world: 4 })
  // World 4 has eleven domains, so entering from d 9 lands on d 10, the last one.
  run.d = 9
  quovEnter(game, 'boss')
  const boss = game.map.ents.find((ent) => ent.kind === 'enemy')!
  game.encounter(boss as never)
  expect(game.battleCtx?.opts).toMatchObject({
    waves: [
      ['trirasom1:37', 'drazushan:37'],
      ['trirasom2:39', 'drazushan:39', 'drazushan:39'],
    ],
    foeHp: 0.8,
    foeAtk: 1,
    noFlee: true,
    noContact: true,
  })
})

test('a beaten guard opens the portals; a second group only pays', () => {
  const { game, run } = testRun({ paths: ['glaiqua', 'glaiklor'] })
  run.dom.groups[2] = { g: ['reaver'], lvl: 1, optional: true }
  // The second group was added by hand, so the map is loaded again to put its enemy on the field.
  game.loadMap(run.dom.layout, 's')
  const group = (digit: string) => game.map.ents.find((ent) => ent.kind === 'enemy' && ent.ch === digit)
  // The optional group is beaten first to show that the portals stay shut. Only group 1 sets
  // cleared and opens them.
  for (const [digit, open] of [
    ['2', false],
    ['1', true],
  ] as const) {
    game.encounter(group(digit) as never)
    win(game)
    expect([digit, run.dom.cleared, !!quovPortal(game, 0), game.pending]).toMatchObject([digit, open, open, { ui: 'quov_bless' }])
    // An answer without a value takes the first card, so each victory adds one blessing.
    game.resume()
  }
  expect([run.frag, run.wins, run.bless.length]).toEqual([TUN.fragStart + 2 * TUN.fragWin, 2, 2])
  // Loaded again, the domain is as it was left.
  const again = new Game({ seed: 2, state: JSON.parse(JSON.stringify(game.serialize())) })
  expect(again.map.ents.filter((ent) => ent.kind === 'enemy')).toEqual([])
  expect(quovNext(again, 0)).toBe(true)
})

test('an elite pays a rare blessing and a curio, one after the other', () => {
  const { game, run } = testRun()
  quovEnter(game, 'elite')
  game.encounter(game.map.ents.find((ent) => ent.kind === 'enemy') as never)
  win(game)
  const offered = game.pending as { opts: string[] }
  expect(game.pending).toMatchObject({ ui: 'quov_bless', why: 'Элита повержена' })
  expect(offered.opts.map((id) => BLESSINGS.find((row) => row.id === id)!.rar)).toEqual([3, 3, 3])
  // Answering 1 takes the second card. Only then does the queued curio choice come up.
  game.resume(1)
  expect([game.pending, run.bless]).toMatchObject([{ ui: 'quov_curio', why: 'Награда за элиту' }, [{ id: offered.opts[1] }]])
  game.resume()
  expect([game.pending, run.curios.length, run.elites]).toEqual([null, 1, 1])
})

test('the fallen stay down until somebody raises them', () => {
  const { game, run } = testRun()
  const { max } = quovHpOf(game, 'dashas')
  // One hero is down and one barely stands, so the same healing shows both cases.
  run.hp = { ...run.hp, dashas: 0, veklaith: 1 }
  quovHealTeam(game, 0.3)
  // The heal by 0.3 and then the full one both pass over dashas, whose health is 0, while veklaith
  // ends at the maximum.
  quovOp(game, { quov: 'hp', v: 1 })
  expect([run.hp.dashas, quovHpOf(game, 'veklaith').cur, quovDowned(game)]).toEqual([
    0,
    quovHpOf(game, 'veklaith').max,
    ['dashas'],
  ])
  // The battle receives the 0 as it is, so a fallen hero isn't raised by starting a fight.
  expect(quovPartySpecs(game).find(({ key }) => key === 'dashas')?.hp).toBe(0)
  // One hero is raised, to half of the maximum, rounded.
  expect([quovReviveAll(game), run.hp.dashas]).toEqual([1, Math.round(max / 2)])
  // A curio raises them fully after a victory, once.
  run.hp.dashas = 0
  hold(run, 'winRevive')
  game.encounter(game.map.ents.find((ent) => ent.kind === 'enemy') as never)
  win(game)
  expect([run.hp.dashas, run.curios[0].broken]).toEqual([max, true])
})

test('capsules and orbs serve once; interest is paid from the second domain on', () => {
  const { game, run } = testRun()
  run.d = 4
  hold(run, 'interest')
  run.frag = 109
  quovEnter(game, 'respite')
  expect(run.frag).toBe(119)
  expect(toasts(game).at(-1)).toMatch(/: \+10 фрагментов$/)
  // One point below the limit leaves the orb something to give and shows that the total stops at
  // tpMax.
  game.state.tp = TUNING.tpMax - 1
  const things = ['quov_tp', 'quov_heal'].map((kind) => game.map.ents.find((ent) => ent.kind === kind) as never)
  for (const thing of things) {
    // The first use works and marks the tile as used. The second only gives the toast, and the
    // thing is no longer visible.
    for (let i = 0; i < 2; i++) quovUseObject(game, thing)
    expect(toasts(game).at(-1)).toBe('Уже использовано.')
    expect(game.visible(thing)).toBe(false)
  }
  expect(game.state.tp).toBe(TUNING.tpMax)
})

test('events come again only when all were seen, and only in their worlds', () => {
  const { game, run } = testRun()
  const drawn = Array.from({ length: 12 }, () => quovPickEvent(game, 'event'))
  // Six different events come before a repeat is possible, and the other six draws may bring them
  // back.
  expect(new Set(drawn.slice(0, 6)).size).toBe(6)
  expect(drawn).not.toContain('queblik')
  // Each draw is recorded in order, repeats included.
  expect(run.seen).toEqual(drawn)
  // A boss domain has no events to draw from, so the result is null.
  expect(quovPickEvent(game, 'boss' satisfies DomainType)).toBe(null)
})
