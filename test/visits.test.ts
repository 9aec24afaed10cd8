// A guest on the trains of earlier days (saves/): tries all that stands in the cars, and neither gets off nor gets anything.
import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import '../src/rules.ts'
import { type Received, readMessage } from '../src/link/messages.ts'
import { NET } from '../src/online/train/net.ts'
import { netExpress } from '../src/online/train/payloads.ts'
import { visitGame } from '../src/online/visits/guest-game.ts'
import { readSaveFile } from '../src/shell/saves/slot-records.ts'
import { placePlayer } from '../src/world/field/loading.ts'
import { useExit } from '../src/world/field/obstacles.ts'
import type { FieldEnt } from '../src/world/field.ts'
import { Game } from '../src/world/game.ts'
import { DIRS, type Dir } from '../src/world/map-def.ts'

const FOLDER = new URL('saves/', import.meta.url)
const SCREENS = ['book', 'databank', 'coatroom']
/** Of each question in turn, so that every way is taken. */
const ANSWERS = [0, 1, 2]

function act(game: Game, ent: FieldEnt): void {
  if (ent.kind === 'exit') return useExit(game, ent)
  if (ent.kind === 'trigger') return game.runScript(ent.def.script)
  for (const [dir, [dx, dy]] of Object.entries(DIRS)) {
    if (game.blocked(ent.x - dx, ent.y - dy)) continue
    placePlayer(game, ent.x - dx, ent.y - dy)
    game.player.dir = dir as Dir
    game.interact()
    return
  }
}

test.each(readdirSync(FOLDER))('a guest on the train of %s', (name) => {
  for (const { state, at } of Object.values(readSaveFile(readFileSync(new URL(name, FOLDER), 'utf8')) ?? {})) {
    const clock = () => at ?? 0
    const express = netExpress(new Game({ seed: 1, clock, state }))
    const visit = readMessage(JSON.stringify({ op: 'visit', uid: '712345678', express })) as unknown as Received['visit']
    const game = visitGame(visit, new Game({ seed: 2, clock }))
    /** What remembers where the guest was and what was said. */
    const had = () => ({ ...structuredClone(game.state), map: '', x: 0, y: 0, visited: {}, flags: {}, days: {} })
    const before = had()
    for (const car of NET.CARS) {
      game.loadMap(car, null, { silent: true })
      for (const ent of game.map.ents.filter((one) => game.visible(one))) {
        for (const answer of ANSWERS) {
          act(game, ent)
          while (game.pending) {
            if (game.pending.type === 'ui') expect(SCREENS).toContain(game.pending.ui)
            game.resume(answer)
          }
          expect([game.busy(), NET.CARS.includes(game.map.id)], `${car} ${ent.x},${ent.y}`).toEqual([false, true])
          if (game.map.id !== car) game.loadMap(car, null, { silent: true })
        }
      }
    }
    expect(had()).toEqual(before)
    expect(new Set(game.events.map(({ t }) => t))).toEqual(new Set(['toast', 'sfx', 'map']))
  }
})
