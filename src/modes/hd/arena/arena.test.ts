import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest'
import '../../../rules.ts'
import { setLang } from '../../../core/english/switch.ts'
import { FNV_START, hex, mix } from '../math/fnv.ts'
import { KITS } from '../registry.ts'
import { Arena } from './arena.ts'
import { arenaOf, pass, play, runOf, seat } from './test-arena.ts'
import { useTestKits } from './test-kits.ts'

const CREW = ['grobrax', 'quainyk', 'vegyx', 'fogor']
let restore: () => void
beforeAll(() => {
  restore = useTestKits(...CREW)
})
afterAll(() => restore())

/** Plays on; the fingerprint of every tenth second. */
function hashes(A: Arena, seconds: number, meddle?: (A: Arena) => void): string[] {
  const seen: string[] = []
  for (let i = 1; i <= seconds * 30; i++) {
    play(A)
    if (i === 900) meddle?.(A)
    A.step()
    if (i % 300 === 0) seen.push(A.stateHash())
  }
  return seen
}

test('four heroes play the same waves twice, and one more order changes them', () => {
  const A = arenaOf(CREW)
  const first = hashes(A, 120)
  expect(A.wave).toBeGreaterThan(2)
  expect(A.stats.kills).toBeGreaterThan(20)
  expect(A.heroes.every((h) => h.lvl > 1 && h.st.dmg > 0)).toBe(true)
  expect(A.events.length).toBeLessThanOrEqual(600)
  expect(hashes(arenaOf(CREW), 120)).toEqual(first)

  const other = hashes(arenaOf(CREW), 120, (arena) => arena.cmd({ t: 'move', p: 2, dx: 0, dy: 1 }))
  expect(other.slice(0, 2)).toEqual(first.slice(0, 2))
  expect(new Set([...other, ...first]).size).toBe(other.length + first.length - 2)
})

test('the game is the same in English', () => {
  const russian = hashes(arenaOf(CREW), 90)
  setLang('en')
  onTestFinished(() => void setLang('ru'))
  const A = arenaOf(CREW)
  expect(hashes(A, 90)).toEqual(russian)
  A.say(A.hero, 'Поражение')
  expect(A.events.at(-1)).toMatchObject({ t: 'say', text: expect.stringMatching(/^[^а-яё]+$/i) })
})

test('the fingerprint mixes the words of doubles', () => {
  const told = (...values: (number | undefined)[]) => hex(values.reduce<number>(mix, FNV_START))
  expect([told(1), told(0), told(1, 2)]).toEqual(['fa4697cd', '117697cd', '28e5f515'])
  expect([told(-0), told(undefined), told(NaN)]).toEqual(['117697cd', '117697cd', '117697cd'])
})

test('who is away counts in the fingerprint of a table only', () => {
  for (const [crew, changes] of [
    [['grobrax'], false],
    [['grobrax', 'vegyx'], true],
  ] as const) {
    const A = arenaOf(crew)
    const before = A.stateHash()
    A.heroes[0].away = true
    expect(A.stateHash() !== before).toBe(changes)
    A.heroes[0].gold++
    expect(A.stateHash()).not.toBe(before)
  }
})

test('a game goes on from its record in the break before its wave', () => {
  const A = arenaOf(['grobrax', 'vegyx'])
  hashes(A, 60)
  const h = A.heroes[1]
  h.items[2] = { id: 'medkit', n: 2, paid: 120, at: 1, phase: 'break', cdT: 7 }
  h.gold = 77
  A.hit(undefined, A.turrets[1], { amt: 1e6 })
  A.turrets[0].hp = 0.2
  const run = A.toRun(runOf(['grobrax', 'vegyx']))
  expect(run.towers.slice(0, 2)).toEqual([1, 0])
  expect(run.players[1]).toMatchObject({ hero: 'vegyx', gold: 77, lvl: h.lvl, st: h.st })
  expect(run.players[1].items[2]).toEqual({ id: 'medkit', n: 2, paid: 120 })

  const B = new Arena({ run: JSON.parse(JSON.stringify(run)) })
  expect([B.phase, B.wave, B.turrets[1].dead, B.turrets[2].dead, B.heroes[1].gold]).toEqual(['break', A.wave, true, false, 77])
  expect(B.heroes[1].hp).toBe(B.heroes[1].hpMax)

  A.base.hp = 0
  A.step()
  expect([A.over, A.toRun(run).phase]).toEqual(['lose', 'done'])
  const done = new Arena({ run })
  done.step()
  expect(done.tick).toBe(0)
})

test('the last wave wins, and a debug jump picks the next one', () => {
  const A = arenaOf(['grobrax'], { wave: 19 })
  A.jumpTo = 25
  A.clearWave()
  expect([A.wave, A.phase, A.breakNo, A.over]).toEqual([20, 'break', 1, undefined])
  A.startWave()
  A.clearWave()
  expect([A.phase, A.over]).toEqual(['done', 'win'])
})

test('a wave whose last foe blows itself up with the base is cleared and lost', () => {
  const A = arenaOf(['grobrax'])
  A.startWave()
  A.sched = []
  A.place(A.spawnFoe('nibbash', 'n'), { x: A.base.x, y: A.base.y - 60 })
  A.base.hp = 1
  while (!A.over) A.step()
  expect([A.wave, A.over, A.events.some(({ t }) => t === 'cleared')]).toEqual([2, 'lose', true])
})

test('a seat that is away or silent counts no more', () => {
  const A = arenaOf(CREW)
  pass(A, 2)
  for (const p of [0, 1, 2]) A.cmd({ t: 'stop', p })
  pass(A, 1)
  A.time = 61
  A.cmd({ t: 'away', on: true, p: 1 })
  pass(A, 0.1)
  expect(A.activeHeroes().map(({ pl }) => pl)).toEqual([0, 2])
  A.startWave()
  expect([A.waveN, A.coopK('groups'), A.coopHp(false)]).toEqual([2, 1.25, 1.5])
  A.time = 999
  expect(A.activeHeroes()).toHaveLength(4)
})

test('every hook bag of a hero has a state, and a seat of the build mode carries the kits of its pieces', () => {
  const A = arenaOf([seat('grobrax', { kit: { q: 'vegyx.q', e: 'quainyk.q', r: 'vegyx.r' }, gifts: [], rollQ: [], rollN: 0 })], {
    mode: 'custom',
  })
  const h = A.hero
  expect(h.mods).toEqual([KITS.vegyx, KITS.quainyk])
  expect(h.tals).toEqual({ vegyx: {}, quainyk: {} })
  expect([A.kitOf(h, 'e'), A.pieceOf(h, 'e'), A.pieceOf(h, 't')]).toEqual(['quainyk', KITS.quainyk.q, undefined])
})
