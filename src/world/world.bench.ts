// A frame of a crowded field, and loading and storing the save of a player who has everything.

import type { Benches } from '../bench.ts'
import { CONES } from '../core/content/cones.ts'
import { CHARS } from '../core/content/heroes.ts'
import { RELIC_SETS } from '../core/content/relics.ts'
import { ELEM_MAINS, type StatKey } from '../core/content/stats.ts'
import { Game } from './game.ts'
import type { Dir, MapDef } from './map-def.ts'
import { type GameState, newRosterEntry, newState } from './state.ts'
import { MAPS } from './tables.ts'

const many = <T>(n: number, make: (i: number) => T): T[] => Array.from({ length: n }, (_, i) => make(i))

/** A plain of 60 by 40 tiles with some hundred people, foes and crates. */
function crowdedMap(): MapDef {
  const at = (x: number, y: number): string => {
    if (x === 0 || y === 0 || x === 59 || y === 39) return '#'
    if (x % 9 === 4 && y % 5 === 2) return 'n'
    return x % 11 === 5 && y % 7 === 3 ? '1' : x % 13 === 3 && y % 6 === 1 ? 'd' : '.'
  }
  return {
    name: 'Bench: Plain',
    rows: many(40, (y) => many(60, (x) => at(x, y)).join('')),
    land: 'bench',
    marks: { n: { type: 'npc', who: 'townsman', if: 'flag5&!none', wander: 3, bark: ['|...'] } },
    enemies: { 1: { g: ['reaver'], lvl: 1, if: 'flag6' } },
  }
}

function fullState(): GameState {
  const state = newState()
  const subs = (): [StatKey, number][] => many(4, (i) => [ELEM_MAINS[i], i])
  const slots = ['head', 'hands', 'body', 'feet', 'sphere', 'rope']
  const cones = Object.keys(CONES)
  const sets = Object.keys(RELIC_SETS)
  Object.keys(CHARS).forEach((hero, i) => {
    state.roster[hero] = {
      ...newRosterEntry(80),
      relics: Object.fromEntries(slots.map((slot, at) => [slot, 1500 + i * 6 + at])),
    }
  })
  state.inv.cones = many(1500, (uid) => ({ uid, id: cones[uid % cones.length], sup: 1, lvl: 80, exp: 0, asc: 6, lock: true }))
  state.inv.relics = many(3000, (i) => {
    return {
      uid: 1500 + i,
      set: sets[i % sets.length],
      slot: slots[i % 6],
      main: 'hpF',
      mv: 12,
      subs: subs(),
      lvl: 15,
      lock: false,
      trash: false,
    }
  })
  for (let i = 0; i < 3000; i++) state.flags[`flag${i}`] = true
  return { ...state, uid: 4500, map: 'bench' }
}

const DIRS: readonly Dir[] = ['up', 'left', 'down', 'right']

export default {
  'world, a frame of the field': () => {
    MAPS.bench = crowdedMap()
    const game = new Game({ seed: 1, state: { ...newState(), map: 'bench', flags: { flag5: true, flag6: true } } })
    game.encounter = () => {}
    return many(3000, (i) => () => game.update(1 / 60, { dir: DIRS[(i >> 6) & 3] }))
  },
  'world, loading a full save': () => {
    MAPS.bench = crowdedMap()
    const text = JSON.stringify(fullState())
    return many(8, () => JSON.parse(text)).map((state) => () => new Game({ seed: 1, state }))
  },
} satisfies Benches
