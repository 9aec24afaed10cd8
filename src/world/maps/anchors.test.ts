import { expect, test } from 'vitest'
import '../../rules.ts'
import { mapLayout } from '../field/layout.ts'
import { Game } from '../game.ts'
import { MAPS } from '../tables.ts'

/** Steps within which a foe notices the hero. */
const SIGHT = 4

test('no foe at home sees who arrives at an anchor', () => {
  const game = new Game({ seed: 1 })
  const met: string[] = []
  for (const id of Object.keys(MAPS)) {
    for (const { x, y, name } of mapLayout(id)!.anchors) {
      game.loadMap(id, null, { x, y, silent: true })
      const { player, map } = game
      for (const foe of map.ents) {
        if (foe.kind !== 'enemy') continue
        const steps = Math.abs(foe.x - player.x) + Math.abs(foe.y - player.y)
        if (steps <= SIGHT) met.push(`${id}, ${name}: ${steps} steps to the foe at ${foe.x}, ${foe.y}`)
      }
    }
  }
  expect(met).toEqual([])
})
