// Watches the written maps from the chart's side: each has its area, and a teleport ends where one could have walked.
import { expect, test } from 'vitest'
import '../src/rules.ts'
import { DESTINATIONS, EXPRESS_AREAS, WORLDS } from '../src/core/content/worlds.ts'
import { mapLayout, tileKey } from '../src/world/field/layout.ts'
import { placePlayer } from '../src/world/field/loading.ts'
import { Game } from '../src/world/game.ts'
import { DIRS, type Tile } from '../src/world/map-def.ts'
import { playOn } from '../src/world/stories/test-story.ts'
import { MAPS } from '../src/world/tables.ts'
import { richGame } from '../src/world/test-rich-save.ts'
import { areaOf } from '../src/world/travel/areas.ts'
import { destinations, travel } from '../src/world/travel/travel.ts'

const areas = [...EXPRESS_AREAS, ...WORLDS.flatMap(({ groups }) => groups.flatMap((group) => group.areas))]
const charted = areas.map(({ map }) => map).filter((map) => MAPS[map])
const anchorKeys = charted.flatMap((map) => mapLayout(map)!.anchors.map(({ key }) => key))

test('every map has one area with a name and a description, but those of runs and those that only the story enters', () => {
  const described = (map: string) => areas.filter((area) => area.map === map && area.name && area.text).length === 1
  expect(Object.keys(MAPS).filter((map) => !MAPS[map].quov && !MAPS[map].sealed && !described(map))).toEqual([])
})

/** Whether the hero stands free, at most three steps from the tile or a neighbour of it, and can walk on from there. */
function standsBy(game: Game, goal: Tile): boolean {
  const { x, y } = game.player
  const reached = new Map([[tileKey(x, y), { x, y, steps: 0 }]])
  let near = false
  for (const { x, y, steps } of reached.values()) {
    if (game.blocked(x, y)) continue
    near ||= steps <= 3 && Math.abs(x - goal.x) + Math.abs(y - goal.y) <= 1
    if (steps > 8) return near
    for (const [dx, dy] of Object.values(DIRS)) {
      const key = tileKey(x + dx, y + dy)
      if (!reached.has(key)) reached.set(key, { x: x + dx, y: y + dy, steps: steps + 1 })
    }
  }
  return false
}

test.each([
  ['as they are at the start', () => new Game({ seed: 1 })],
  ['after the story', richGame],
])('every anchor and landing sets the hero down on its own side of walls and doors, %s', (_, begin) => {
  const game = begin()
  const astray: string[] = []
  for (const map of charted) {
    mapLayout(map)!.anchors.forEach((anchor, idx) => {
      travel(game, { kind: 'anchor', map, key: anchor.key, idx, name: '', ok: true })
      if (game.state.map !== map || !standsBy(game, anchor)) astray.push(anchor.key)
    })
  }
  for (const { map, at, name } of DESTINATIONS.filter((row) => MAPS[row.map])) {
    travel(game, { kind: 'map', map, at, name, ok: true })
    if (!standsBy(game, mapLayout(map)!.marks[at][0])) astray.push(name)
  }
  expect(astray).toEqual([])
})

test('no teleport leads into a world that is not open', () => {
  const game = new Game({ seed: 1 })
  game.state.anchors = anchorKeys
  Object.assign(game.state.flags, { doom: true, express_intro: true })
  const worlds = destinations(game).flatMap(({ map }) => areaOf(map)?.world.id ?? [])
  expect([...new Set(worlds)]).toEqual(['kaiskyn'])
})

test('whoever comes back to the star hall before the lift has power finds another way down', () => {
  const game = new Game({ seed: 1 })
  Object.assign(game.state.flags, { chaos: true, intro: true })
  game.loadMap('vo_base')
  const { x, y } = game.map.marks.u[0]
  placePlayer(game, x, y + 1)
  game.player.dir = 'up'
  game.interact()
  playOn(game)
  expect(game.map.id).toBe('vo_storage')
})

test.each([
  ['in the lift itself', 'e', 'down'],
  ['through the door', 'g', 'up'],
] as const)('whoever comes to the guarded lift %s is stopped within two steps', (_, from, dir) => {
  const game = new Game({ seed: 1 })
  Object.assign(game.state.flags, { chaos: true, intro: true, vo_cargo_ok: true, lift: true })
  game.loadMap('vo_storage', from)
  for (let i = 0; i < 15 && !game.busy(); i++) game.update(1 / 30, { dir, hidden: true })
  expect(game.script?.name).toBe('vo_peretrain')
  playOn(game)
  expect([game.state.flags.storm, game.busy()]).toEqual([true, false])
})
