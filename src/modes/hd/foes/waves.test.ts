/*
 * Checks the foe side of the arena against its tables: what a wave schedules, who announces it,
 * whether foes reach their goal, and whether the skill numbers in the habits exist. Each test
 * builds its own arena with arenaOf, so nothing carries over from one to the next. The schedule
 * tests call startWave and read A.sched, while the walking tests skip it, empty the field and step
 * the arena by hand until a foe arrives or 20 seconds have passed.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { Arena } from '../arena/arena.ts'
import { arenaOf } from '../arena/test-arena.ts'
import { DIFFS, TUN } from '../tables/constants.ts'
import { FOES } from '../tables/foes.ts'
import { THREATS } from '../tables/threats.ts'
import { WAVES } from '../tables/waves.ts'
import type { HdRift } from '../types.ts'

const RIFTS: readonly HdRift[] = ['n', 'w', 'e']
const ids = Object.keys(THREATS)
/**
 * Ordered pairs, so both [a, b] and [b, a] occur. The order counts, because the first threat fills
 * the a and ea numbers of a wave and the second fills b and eb.
 */
const pairs = ids.flatMap((a) => ids.filter((b) => b !== a).map((b) => [a, b]))

/** A wave in which only the foes of the test come. */
function field(A: Arena): Arena {
  A.phase = 'wave'
  // The only group is due at Infinity and holds no ids, so the schedule isn't empty and yet sends
  // nobody.
  A.sched = [{ t: Infinity, rift: 'n', ids: [] }]
  return A
}

test('every wave of every pair of threats is made up of their own foes, and all of it comes out', () => {
  for (const threats of pairs) {
    for (const diff of Object.keys(DIFFS)) {
      for (let wave = 1; wave <= WAVES.length; wave++) {
        const A = arenaOf(['grobrax', 'vaiho', 'fogor'], { threats, diff, wave, seed: 31 * wave })
        A.startWave()
        // A count that the table leaves out is zero.
        const { a = 0, b = 0, ea = 0, eb = 0, rifts, dur, pig, bigPig, boss } = WAVES[wave - 1]
        // The piggy bank and the boss stand at the end of the schedule with a group each, and
        // belong to neither threat's pools. A schedule of 12 groups with both leaves 10 to count.
        const plain = A.sched.slice(0, A.sched.length - (pig || bigPig ? 1 : 0) - (boss ? 1 : 0))
        const of = (threat: string, pool: 'normals' | 'elites'): number =>
          plain.flatMap((group) => group.ids).filter((id) => THREATS[threat][pool].includes(id)).length
        const [first, second] = threats
        // Normal foes come at one and a half times the table's number, rounded, so a = 5 gives 8.
        // Elites come exactly as listed.
        expect([of(first, 'normals'), of(second, 'normals'), of(first, 'elites'), of(second, 'elites')]).toEqual([
          Math.round(1.5 * a),
          Math.round(1.5 * b),
          ea,
          eb,
        ])
        // The window is half open: a group may come at the very moment the glow of the rift ends,
        // but not at the end of the duration.
        expect(plain.every(({ rift, t }) => rifts.includes(rift) && t >= TUN.riftGlow && t < TUN.riftGlow + dur)).toBe(true)
        // The whole schedule is spawned at once, piggy bank and boss included, to see that no
        // starting place lies in something solid.
        for (const { ids: group, rift, o } of A.sched) for (const id of group) A.spawnFoe(id, rift, o)
        expect(A.foes().every(({ x, y, hp }) => !A.solidAt(x, y) && hp > 0)).toBe(true)
      }
    }
  }
})

test('a wave is the same for everybody, and other seeds make others', () => {
  // Each call builds a new arena, so equal schedules can come only from the equal seed.
  const wave = (seed: number) => {
    const A = arenaOf(['grobrax'], { seed, wave: 13 })
    A.startWave()
    return A.sched
  }
  expect(wave(5)).toEqual(wave(5))
  expect(wave(5)).not.toEqual(wave(6))
  // In wave 13 the piggy bank's group is the last one. It is bound for another rift than the one
  // it leaves.
  const [pig] = wave(5).slice(-1)
  expect([pig.ids, pig.t, pig.o?.goal === pig.rift]).toEqual([['pimbrel'], 15.5, false])
})

test('a wave is announced by whoever comes in it', () => {
  const A = arenaOf(['grobrax'], { threats: ['automaton', 'voma'] })
  // waveLabel needs only the number of the wave, no started one. Where both threats come, as in
  // wave 14, both names are joined.
  expect([1, 10, 11, 14, 20, 99].map((wave) => A.waveLabel(wave))).toEqual([
    'Автоматоны',
    'Автоматоны',
    'Вома',
    'Автоматоны и Вома',
    'Вома',
    'Автоматоны',
  ])
})

test('the smallest and the largest foes find their way from every rift to the train', () => {
  const late: string[] = []
  for (const id of ['zarnip', 'grodhak', 'gorvanel']) {
    for (const rift of RIFTS) {
      // A new arena for each foe and rift, since one leak would end the loop for all that follow.
      // The towers are at zero and the hero stays dead, so that nothing stops the foe.
      const A = field(arenaOf(['grobrax'], { towers: [0, 0, 0] }))
      Object.assign(A.heroes[0], { dead: true, respawn: Infinity })
      A.spawnFoe(id, rift)
      for (let step = 0; step < 20 * TUN.hz && !A.leaked; step++) A.step()
      // Names are gathered instead of failing at once, so one run shows every route that takes too
      // long.
      if (!A.leaked) late.push(`${id} from ${rift}`)
    }
  }
  expect(late).toEqual([])
})

test('a piggy bank reaches its rift and is gone without a reward', () => {
  const A = field(arenaOf(['grobrax'], { towers: [0, 0, 0] }))
  const { gold } = A.heroes[0]
  const pig = A.spawnFoe('pimbrel', 'w', { goal: 'e' })
  for (let step = 0; step < 20 * TUN.hz && !pig.dead; step++) A.step()
  // The piggy bank ends as dead without counting as a kill. Gold may still grow a little
  // meanwhile, hence a limit of 20 and not equality.
  expect([pig.dead, A.stats.kills, A.heroes[0].gold - gold < 20]).toEqual([true, 0, true])
})

test('every foe has the skills that its habits name, and its place in the shared table stays out of the lists', () => {
  const missing: string[] = []
  for (const [id, { nthSkill = 0, ...def }] of Object.entries(FOES)) {
    const named = [def.skill, def.lock, def.stomp, def.zone, def.near, def.shield, def.rally, def.bomb]
    // A habit that is absent counts as skill 0, so every foe needs at least a first skill.
    const used = [nthSkill, def.lock?.next ?? 0, ...named.map((habit) => habit?.i ?? 0)]
    if (used.some((i) => !ENEMIES[id]?.skills[i])) missing.push(id)
  }
  expect(missing).toEqual([])
  // Object.values sees only enumerable entries. Entries marked arena can thus be found by id, as
  // above, and still must not turn up in a listing.
  expect(Object.values(ENEMIES).filter(({ arena }) => arena)).toEqual([])
})
