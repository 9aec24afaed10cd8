import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { KIT } from '../../../../map/train/kit.ts'
import type { Game } from '../../../../world/game.ts'
import { DIRS } from '../../../../world/map-def.ts'
import { MAPS } from '../../../../world/tables.ts'
import { ALL_BUILDS, withRoom } from '../test-room.ts'
import '../art/furniture/index.ts'
import { placePlayer } from '../../../../world/field/loading.ts'
import { FOOTPRINTS, ROOM_MAP } from './map-decor.ts'

const OFF_THE_FLOOR = /^(rm_(pillow|wallart|sill|neon|trophy|mat|bathmat|rug)|spot|curtain|baggage)$/

test('every piece has a picture, and takes the tiles that it covers', () => {
  for (const [kind] of MAPS[ROOM_MAP].decor!) {
    if (KIT.LAYER[kind]) continue
    const { w, h } = KIT.DECOR[kind]!
    expect(FOOTPRINTS.get(kind), kind).toEqual(OFF_THE_FLOOR.test(kind) ? undefined : [w, h])
  }
})

/** The tiles that the hero can walk to, and those that can be faced from them. */
function within(game: Game): Set<string> {
  const reached = new Set([`${game.player.x},${game.player.y}`])
  for (const key of reached) {
    const [x, y] = key.split(',').map(Number)
    if (!game.blocked(x, y)) for (const [dx, dy] of Object.values(DIRS)) reached.add(`${x + dx},${y + dy}`)
  }
  return reached
}

test.each([0, 1, 3, 5])('with %i builds a zone, all floor and everybody can be reached', (each) => {
  const game = withRoom({ built: ALL_BUILDS.filter((id) => Number(id.at(-1)) <= each) })
  game.state.quests.room_home = each === 5 ? 'party' : 'build'
  game.loadMap(ROOM_MAP, 'v')
  const reached = within(game)
  const free = game.map.tiles.flatMap((row, y) => [...row].flatMap((_, x) => (game.blocked(x, y) ? [] : `${x},${y}`)))
  expect(free.filter((tile) => !reached.has(tile))).toEqual([])
  const marks = (ents: typeof game.map.ents) => new Set(ents.map((ent) => 'ch' in ent && ent.ch))
  const shown = game.map.ents.filter((ent) => game.visible(ent))
  expect(marks(shown.filter(({ x, y }) => reached.has(`${x},${y}`)))).toEqual(marks(shown))
})

test('boxes make way for furniture, and the hero steps out of it on the same side of the wall', () => {
  const game = withRoom({ fund: 1e6 })
  game.loadMap(ROOM_MAP, 'v')
  placePlayer(game, 12, 3)
  expect(game.blocked(15, 4)).toBe(true)
  game.buildRoomItem('bath_1')
  expect(game.blocked(15, 4)).toBe(false)
  expect(game.player).toMatchObject({ x: 12, y: 5 })
})
