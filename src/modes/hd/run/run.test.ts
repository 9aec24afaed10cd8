/*
 * Plays solo arena games through the same functions that a real game calls, from `newRun` and the
 * draft through offers of pieces and gifts to whole fights and `hdFinish`. Rolls hang on seeds, so
 * loops over many seeds check rules that must hold for each of them, and one snapshot pins the
 * exact picks of a single seed. The storing test drives a game and its reloaded copy side by side
 * and demands equal answers, equal states and equal fight hashes. The last tests compare piece
 * texts with the kits' own and check that drafts reach each hero in the table.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { makeRandom } from '../../../core/random.ts'
import { Game } from '../../../world/game.ts'
import type { Arena } from '../arena/arena.ts'
import { PARTS, takenOf } from '../arena/holdings.ts'
import { playHeroes } from '../heroes/test-player.ts'
import { GIFTS, KITS, PIECES } from '../registry.ts'
import { shopAround } from '../shop/test-customer.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdHolder, HdRun } from '../types.ts'
import { draftRefresh, draftSwap, heroesOf } from './draft.ts'
import { newRun, rollThreats } from './new-run.ts'
import { giftPool, makeRoll, rollFresh, rollNext, rollRefresh, rollSwap, rollTake } from './offers.ts'
import { pieceAlone, pieceCd, pieceLinks, pieceScale, pieceText } from './piece-texts.ts'
import { hdFinish } from './results.ts'
import { hdArena, hdBreak, hdNew, hdRefresh, hdRollRefresh, hdRollTake, hdRun, hdSync, hdTake } from './solo.ts'

/**
 * Seed and clock are fixed, so a game and its reloaded copy differ only if the state passed in
 * differs.
 */
const gameOf = (state?: unknown): Game => new Game({ seed: 3, state, clock: () => Date.UTC(2027, 0, 1) })

test('a new game passes over what is unknown', () => {
  const known = {
    seed: 12,
    diff: 'hard',
    threats: ['winter', 'voma'],
    heroes: ['vegyx', 'nobody', 'nemok', 'fogor', 'lablun', 'dashas'],
  }
  // Of the six ids 'nobody' is dropped, which leaves five; a run seats four of them, so 'dashas'
  // falls off the end.
  const run = newRun(known)
  expect(run).toMatchObject({ seed: 12, diff: 'hard', threats: ['winter', 'voma'], phase: 'break', wave: 1, base: { hp: 3000 } })
  expect(run.players.map(({ hero }) => hero)).toEqual(['vegyx', 'nemok', 'fogor', 'lablun'])
  // A list that is too short, holds a threat twice or names an unknown one is not repaired but
  // replaced as a whole by the roll of the seed. 'constructor' is there because plain objects
  // inherit a property of that name, which a careless table lookup would find.
  for (const threats of [['voma'], ['voma', 'voma'], ['voma', 'constructor']])
    expect(newRun({ seed: 12, threats }).threats).toEqual(rollThreats(12))
  expect(newRun({ seed: 1, hero: 'vegyx' })).toMatchObject({ phase: 'break', diff: 'normal', players: [{ hero: 'vegyx' }] })

  // In the build mode a lone `hero` does not skip the draft, but a `heroes` list does: that seat
  // has its body and an empty kit, and the phase stays 'draft' because its pieces are still to be
  // chosen.
  const built = newRun({ seed: 1, hero: 'vegyx', mode: 'custom' })
  expect([built.phase, built.players[0].hero, built.draft?.cards.length]).toEqual(['draft', undefined, 3])
  expect(newRun({ seed: 1, heroes: ['vegyx'], mode: 'custom' })).toMatchObject({
    phase: 'draft',
    players: [{ hero: 'vegyx', kit: {} }],
  })
})

test('everybody rolls the same from a seed', () => {
  const run = newRun({ seed: 987654321, mode: 'custom' })
  draftRefresh(run, 1)
  const [seat] = run.players
  seat.hero = 'rotodram'
  // Two slots are queued: the first `rollNext` opens q, `rollTake` closes it, and the second opens
  // r. The q offer in the snapshot also holds 'skofyblak.e', since pieces are offered by kind and
  // not by letter.
  seat.rollQ = ['q', 'r']
  rollNext(run.seed, 2, seat)
  const shown = seat.roll!.cards.map(({ id }) => id)
  rollTake(seat, 0)
  rollNext(run.seed, 2, seat)
  expect([
    run.threats,
    run.draft!.cards.map(({ hero }) => hero),
    shown,
    seat.roll!.cards.map(({ id }) => id),
  ]).toMatchInlineSnapshot(`
    [
      [
        "voma",
        "automaton",
      ],
      [
        "dashas",
        "gabesku",
        "klehogyth",
      ],
      [
        "skofyblak.e",
        "bigroth.q",
        "gabesku.q",
      ],
      [
        "lablun.r",
        "dashas.r",
        "greplek.r",
      ],
    ]
  `)
})

test('a draft shows three Paths, and each card has two more heroes', () => {
  for (let seed = 1; seed < 60; seed++) {
    const run = newRun({ seed })
    const { cards } = run.draft!
    expect(new Set(cards.map(({ path }) => path)).size).toBe(3)
    // A card allows two refreshes, so the third is refused. The first hero and the two that
    // followed make up its whole Path.
    expect([draftRefresh(run, 0), draftRefresh(run, 0), draftRefresh(run, 0)]).toEqual([true, true, false])
    expect(new Set(cards[0].seen)).toEqual(new Set(heroesOf(cards[0].path)))

    const { path, hero } = cards[0]
    // A swap works though no refresh is left, and gives none back. It stays within the Path while
    // a hero there is free; once all of them are taken, the card moves to another Path.
    draftSwap(run, cards[0], [hero])
    expect([cards[0].path, cards[0].hero === hero, cards[0].left]).toEqual([path, false, 0])
    draftSwap(run, cards[0], heroesOf(path))
    expect(cards[0].path).not.toBe(path)
  }
  const run = newRun({ seed: 5 })
  const { path, hero } = run.draft!.cards[2]
  const taken = heroesOf(path).filter((id) => id !== hero)
  expect([draftRefresh(run, 2, taken), run.draft!.n]).toEqual([false, 1])
})

test('offers never show what somebody holds', () => {
  // Built anew on each call, because taking a card changes the kit, levels and gifts of its
  // holder.
  const owner = (): HdHolder & { hero: string } => ({
    hero: 'grobrax',
    abil: { q: 0, e: 0, t: 0, r: 0 },
    kit: {},
    gifts: [],
    rollQ: [],
    rollN: 0,
  })
  for (let seed = 1; seed < 80; seed++) {
    const seats = [owner(), owner()]
    // The four parts come before the two gifts, since a gift can only be offered to a holder of
    // the parts it needs.
    for (const slot of ['q', 'e', 't', 'r', 'g', 'g'] as const) {
      for (const [i, seat] of seats.entries()) {
        seat.roll = makeRoll(seed, i, seat, slot, takenOf(seats, i))
        const { cards } = seat.roll
        expect(cards.length).toBe(3)
        if (slot !== 'g') expect(new Set(cards.map(({ path }) => path)).size).toBe(3)
        const held = [...takenOf(seats, i), ...takenOf(seats, 1 - i)]
        const ids = cards.map(({ id }) => id)
        // Read before the refresh, which replaces the card: the refresh must succeed exactly when
        // this list has something in it. Spare gifts are exempt from the check on held ids below,
        // as they may come up again.
        const fresh = rollFresh(seat, 0, takenOf(seats, i))
        expect(rollRefresh(seed, i, seat, 0, takenOf(seats, i))).toBe(fresh.length > 0)
        if (fresh.length) expect(fresh).toContain(cards[0].id)
        for (const id of [...ids, ...fresh]) expect(held.includes(id) && !id.startsWith('spare')).toBe(false)
      }
      // Noted before seat 0 takes its card. Seat 1 must swap only if that very card lay in its own
      // offer, and a spare gift never forces a swap.
      const other = seats[1].roll!.cards.map(({ id }) => id)
      const taken = rollTake(seats[0], 0)!
      expect(rollSwap(seed, 1, seats[1], takenOf(seats, 1))).toBe(other.includes(taken.id) && !taken.id.startsWith('spare'))
      rollTake(seats[1], 1)
    }
    for (const { kit, abil, gifts } of seats) {
      expect([PARTS.map((slot) => PIECES[kit![slot]!].kind), Object.values(abil), gifts!.length]).toEqual([
        ['act', 'act', 'pas', 'ult'],
        [1, 1, 1, 1],
        2,
      ])
    }
  }
  // A gift needs its parts, and where none is left the spare ones come in.
  const seat = { ...owner(), kit: { q: 'quainyk.q' } }
  expect(giftPool(seat)).toEqual(['quainyk.tr0', 'quainyk.tr1'])
  // With both fitting gifts taken the offer is filled with the three spare ones, and their `left`
  // is 0.
  const { cards } = makeRoll(1, 0, seat, 'g', ['quainyk.tr0', 'quainyk.tr1'])
  expect(cards.map(({ id, left }) => [id, left])).toEqual([
    ['spare.forge', 0],
    ['spare.temper', 0],
    ['spare.seam', 0],
  ])
})

/** What a save slot makes of the game. */
const reload = (game: Game): Game => gameOf(JSON.parse(JSON.stringify(game.state)))

/**
 * Plays until the arena is over or `until` says stop, and returns the state hashes of every 300th
 * tick joined together. Two fights that drift apart midway are thus told apart even if their ends
 * look alike; the last hash covers stretches of under 300 ticks.
 */
function fight(A: Arena, seed: number, until: (A: Arena) => boolean): string {
  const rng = makeRandom(seed)
  let told = ''
  while (!A.over && !until(A)) {
    playHeroes(A, { hasty: A.breakT < 20 })
    shopAround(A, rng)
    A.step()
    A.events.length = 0
    if (A.tick % 300 === 0) told += A.stateHash()
  }
  return told + A.stateHash()
}

test.each([undefined, 'custom'])(
  'a game that was stored in a break goes on as it would have (%s)',
  (mode) => {
    let game = gameOf()
    hdNew(game, { seed: 77, mode, diff: 'easy' })
    // Does a step both in the live game and in a copy reloaded before it, compares the answers and
    // what a save keeps of each, then goes on with the copy. Each later step therefore rests on
    // one more save and load.
    const taking = (step: (game: Game) => unknown): void => {
      const other = reload(game)
      expect(step(other)).toEqual(step(game))
      expect(reload(game).state.hd).toEqual(reload(other).state.hd)
      game = other
    }
    taking((own) => hdRefresh(own, 1))
    taking((own) => hdTake(own, 1))
    if (mode) {
      // A second hero is refused while the pieces are still open. The two takes below empty the
      // opening queue, which moves the phase to 'break'.
      expect([hdTake(game, 0), hdRun(game)!.phase]).toEqual([false, 'draft'])
      taking((own) => hdRollRefresh(own, 2))
      taking((own) => hdRollTake(own, 2))
      taking((own) => hdRollTake(own, 0))
    }
    expect([hdRun(game)!.phase, hdRollTake(game, 0)]).toEqual(['break', undefined])

    for (let n = 1; n <= (mode ? 8 : 3); n++) {
      const other = reload(game)
      expect(other.state.hd!.run).toEqual(JSON.parse(JSON.stringify(game.state.hd!.run)))
      const [A, B] = [game, other].map((own) => {
        const arena = hdArena(own)!
        arena.onBreak = (at) => hdBreak(own, at)
        arena.onWave = (at) => hdSync(own, at)
        return arena
      })
      // Stops as soon as the wave counter passes `n`, so each round covers one wave, and the next
      // starts from the reloaded copy.
      const over = (at: Arena): boolean => at.wave > n
      expect(fight(A, n, over)).toBe(fight(B, n, over))
      expect(A.over).toBe(undefined)
      game = other
    }
    const [seat] = hdRun(game)!.players
    if (mode) expect([Object.keys(seat.kit!).length, seat.roll?.slot ?? seat.gifts!.length]).toEqual([4, expect.anything()])

    // Left during a wave, it is back in the break before it.
    const A = hdArena(game)!
    A.startWave()
    hdSync(game, A)
    // The first phase is read straight from the state, because `hdRun` itself turns 'wave' into
    // 'break'.
    expect([game.state.hd!.run!.phase, hdRun(reload(game))!.phase]).toEqual(['wave', 'break'])

    // The shares of a build add up to all that was dealt before and after.
    const { byFrom = {}, dmg } = hdFinish(game, A)!
    // `dmg` is rounded in the summary and the shares are not, so their ratio is only close to 1.
    if (mode) expect(Object.values(byFrom).reduce((sum, n) => sum + n, 0) / dmg).toBeCloseTo(1)
  },
  30000,
)

test('texts of pieces fit every body', () => {
  for (const id of [...Object.keys(PIECES), ...Object.keys(GIFTS)]) {
    const [kit, part] = id.split('.')
    const text = pieceText(id, 0.6)
    expect(text).not.toContain(CHARS[kit].name)
    const own = GIFTS[id]?.text ?? KITS[kit].text[part as 'q'](0.6)
    // Only words change: numbers stay, but for the one that the build mode adds.
    const numbers = (of: string): string[] => of.match(/\d+/g) ?? []
    // 'vegyx.t' gains a 12 in the build mode; it is left out so that the other numbers can be
    // compared in order.
    expect(numbers(text).filter((n) => id !== 'vegyx.t' || n !== '12')).toEqual(numbers(own))
  }
  const changed = [
    'skofyblak.q',
    'quainyk.e',
    'lablun.t',
    'veklaith.t',
    'gabesku.t',
    'gabesku.q',
    'vegyx.t',
    'dashas.t',
    'fogor.tr1',
    'gabesku.ei1',
    'rotodram.t',
    'rotodram.ei1',
  ]
  for (const id of changed) {
    const [kit, part] = id.split('.')
    expect(pieceText(id)).not.toBe(GIFTS[id]?.text ?? KITS[kit].text[part as 'q'](1))
  }
  expect(Object.keys(PIECES).filter((id) => pieceAlone(id))).toHaveLength(21)
  expect([pieceAlone('klehogyth.e'), pieceAlone('skazhegy.q')]).toEqual([
    'Без таланта Зантрувел сразу наносит 6 ударов.',
    'Без таланта отдаёт 15% HP, а взмахи ничего не стоят.',
  ])
  expect([pieceLinks('klehogyth.t'), pieceLinks('vegyx.t')]).toEqual([
    ['klehogyth.q', 'klehogyth.e', 'klehogyth.r'],
    ['vegyx.q', 'vegyx.e'],
  ])
  expect([pieceCd('zhiragan.q'), pieceScale('nemok.r'), pieceScale('grobrax.q'), pieceScale('grobrax.e')]).toEqual([
    12,
    'hp',
    'atk',
    undefined,
  ])
})

test('every body can be drafted', () => {
  const seen = new Set<string>()
  // 199 seeds with three cards each show 597 cards, and together they must cover the whole hero
  // table.
  for (let seed = 1; seed < 200; seed++) for (const { hero } of (newRun({ seed }) as Required<HdRun>).draft.cards) seen.add(hero)
  expect(seen.size).toBe(Object.keys(HEROES).length)
})
