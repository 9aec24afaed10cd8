// A frame of a crowded field, and loading and storing the save of a player who has everything.
import type { Benches } from '../bench.ts'
import { Game } from './game.ts'
import type { Dir, MapDef } from './map-def.ts'
import { newState } from './state.ts'
import { MAPS } from './tables.ts'
import { richState } from './test-rich-save.ts'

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

const DIRS: readonly Dir[] = ['up', 'left', 'down', 'right']

export default {
  'world, a frame of the field': () => {
    MAPS.bench = crowdedMap()
    const game = new Game({ seed: 1, state: { ...newState(), map: 'bench', flags: { flag5: true, flag6: true } } })
    game.encounter = () => {}
    return many(3000, (i) => () => game.update(1 / 60, { dir: DIRS[(i >> 6) & 3] }))
  },
  'world, loading a full save': () => {
    const text = JSON.stringify(richState())
    return many(8, () => JSON.parse(text)).map((state) => () => new Game({ seed: 1, state }))
  },
} satisfies Benches
