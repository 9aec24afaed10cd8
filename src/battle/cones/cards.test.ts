/*
 * Plays the same seeded fight twice, with the rules as they are and with one number changed, and
 * calls the number silent if no fight comes out differently. `course` plays a fight and writes it
 * down as a string; `shows` compares the strings over many seeds and heroes. The two tests feed it
 * the parameters of cones, then the bonuses and conditions of relic sets. The changes are written
 * straight into the shared tables, and one `game` serves all fights, so a change has to be taken
 * back before the next is tried.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { RELIC_SETS } from '../../core/content/relics.ts'
import { writeNote } from '../../packs/crew/fytry/rules.ts'
import { Game } from '../../world/game.ts'
import type { Relic } from '../../world/goods.ts'
import { equipCone } from '../../world/roster/cones.ts'
import { newRosterEntry } from '../../world/state.ts'
import { Battle } from '../battle.ts'
import { autoStep } from '../turns/auto.ts'

/** It strengthens heals, and the heroes of its Path have none of their own. */
const QUIET = ['feglax']

/** "Half of the health" is a rule of its own. */
const AMBER_HALF = 1

/** Friends with summons, thefts, shields, debuffs and heals. */
const FRIENDS = ['fytry', 'pugrigre', 'dashas', 'lablun', 'zibek', 'trikeshal']
const FOES = ['blyhynir:30', 'quaine:30', 'spider:30', 'direwolf:30']
/** Fights that are tried before something counts as silent, and for what is known to be. */
const ENOUGH = 60
const FEW = 6

const heroes = Object.keys(CHARS).filter((id) => id !== 'grobrax_p')
const game = new Game({ seed: 1 })
for (const key of heroes) game.state.roster[key] = { ...newRosterEntry(), lvl: 30 }

/** What becomes of everybody in a fight of the hero, move by move. */
function course(hero: string, seed: number): string {
  // A companion of the same Path gives cones that ask for one a chance to work. `hook` steps in
  // where the Path has nobody else.
  const friend = heroes.find((id) => id !== hero && CHARS[id].path === CHARS[hero].path) ?? 'hook'
  // The set drops repeats, as when the hero is one of the friends too, so the party may have fewer
  // than four.
  game.state.party = [...new Set([hero, FRIENDS[seed % 6], FRIENDS[(seed + 1) % 6], friend])]
  const party = game.partySpecs()
  // Odd seeds begin with the hero at 40% of the health, even ones as the roster gives it, so that
  // rules for the wounded and for the healthy both get their fights.
  if (seed % 2) party[0].hp = Math.round(party[0].stats.hp * 0.4)
  party[0].stats.critR = (party[0].stats.critR ?? 0) + 0.2
  // The first wave shrinks with the seed: four foes at seed 0, only the last of the list at seed
  // 3.
  const battle = new Battle({ party, waves: [FOES.slice(seed % 4), FOES], seed })
  for (const foe of battle.enemies) {
    // From the first move there is a buff to take away and a debuff to count.
    foe.buffs.push({ s: 'atkP', v: 0.1, turns: 9, name: '+' }, { s: 'spdP', v: -0.1, turns: 9, name: '-', debuff: true })
  }
  battle.start()
  const singer = battle.ally('fytry')
  for (let n = 0; singer && n < 6; n++) writeNote(battle, singer, 'wind')
  let told = ''
  for (let n = 0; n < 32 && !battle.over; n++) {
    // Half of the fights keep the ultimates.
    if (seed % 4 < 2) autoStep(battle)
    else battle.act(n % 3 ? 'basic' : 'skill', seed % 3 ? battle.allies[1] : null) || battle.act('basic')
    // A change is noticed only through these three numbers. One that alters nothing but a buff has
    // to reach health, energy or shields within the 32 moves.
    for (const { hp, energy, shield } of [...battle.allies, ...battle.enemies]) told += `${hp} ${energy} ${shield},`
  }
  return told
}

/** Whether a change of the rules shows in any fight of these wearers. `change` makes it and returns what takes it back. */
function shows(
  wearers: readonly string[],
  wear: (hero: string) => void,
  changes: ((seed: number) => () => void)[],
  most = ENOUGH,
): boolean {
  // A change leaves the set at the first fight that differs, so loud ones cost few fights and an
  // empty set ends the search early.
  const left = new Set(changes)
  for (let seed = 0; seed < most && left.size; seed++) {
    const hero = wearers[seed % wearers.length]
    wear(hero)
    // The hero is dressed first and the untouched fight is played once per seed; the remaining
    // changes are all held against it.
    const before = course(hero, seed)
    for (const change of left) {
      const back = change(seed)
      if (course(hero, seed) !== before) left.delete(change)
      back()
    }
  }
  return !left.size
}

test('every number that a cone promises changes battles', () => {
  const silent: string[] = []
  for (const [id, { p, path, sig = '' }] of Object.entries(CONES)) {
    const [row] = p ?? []
    const wearers = CHARS[sig] ? [sig] : heroes.filter((hero) => CHARS[hero].path === path)
    const wear = (hero: string) => {
      game.state.inv.cones = []
      equipCone(game, hero, game.addCone(id).uid)
    }
    // Seeds divisible by three triple the number, the others set it to zero: 0.12 becomes 0.36 at
    // seed 0 and 0 at seeds 1 and 2. Some rules show only when stronger, for instance where a
    // limit hides the loss.
    const changes = row.map((v, n) => (seed: number) => {
      row[n] = seed % 3 ? 0 : 3 * v
      return () => {
        row[n] = v
      }
    })
    // Cut out after the mapping, so the remaining changes keep their own places in `row`.
    if (id === 'amber') changes.splice(AMBER_HALF, 1)
    const spoken = shows(wearers, wear, changes, QUIET.includes(id) ? FEW : ENOUGH)
    if (!spoken) silent.push(id)
  }
  // Works in both directions: a cone that falls silent fails the test, and so does a quiet one
  // that begins to show.
  expect(silent.sort()).toEqual(QUIET.sort())
})

test('every bonus of a relic set changes battles, and so does what it adds to fast and sharp heroes', () => {
  game.state.inv.cones = []
  const silent: string[] = []
  for (const [id, set] of Object.entries(RELIC_SETS)) {
    const slots = ['sphere', 'rope', 'head', 'feet'] as const
    const wear = (hero: string) => {
      // Everybody is undressed, because the hero of the previous seed still wears the same four
      // pieces.
      for (const entry of Object.values(game.state.roster)) entry.relics = {}
      const piece = { set: id, main: 'spd', mv: 12, subs: [['critR', 0.07]], lvl: 0 }
      game.state.inv.relics = slots.map((slot, uid) => ({ ...piece, slot, uid: uid + 1 }) as unknown as Relic)
      game.state.roster[hero].relics = Object.fromEntries(slots.map((slot, uid) => [slot, uid + 1]))
    }
    for (const stat of Object.keys(set.bonus) as (keyof typeof set.bonus)[]) {
      const v = set.bonus[stat]
      const without = () => {
        set.bonus[stat] = 0
        return () => {
          set.bonus[stat] = v
        }
      }
      if (!shows(heroes, wear, [without])) silent.push(`${id} ${stat}`)
    }
    // Here the bonuses stay and `planar` is switched off for the run. A set with a condition has
    // to fight differently without it.
    const alone = () => {
      const { planar } = set
      set.planar = false
      return () => {
        set.planar = planar
      }
    }
    if (set.cond && !shows(heroes, wear, [alone])) silent.push(id)
  }
  expect(silent).toEqual([])
})
