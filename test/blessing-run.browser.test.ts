// The first blessing run, played in the real page from the machine in the office to its report. Pictures lie in .look/dive.
import { expect, test, vi } from 'vitest'
import '../src/load.ts'
import { readSaveFile } from '../src/shell/saves/slot-records.ts'
import type { FieldEnt } from '../src/world/field.ts'
import { Game } from '../src/world/game.ts'
import { Player } from './player.ts'
import played from './saves/2026-12-26-snow-planet.json?raw'
import { sitDown } from './sitting.ts'

const MOST_TURNS = 6000

/** What is done first in a domain. */
const ORDER: readonly FieldEnt['kind'][] = ['destr', 'quov_frame', 'quov_tp', 'npc', 'enemy', 'quov_heal', 'portal']

class Diver extends Player {
  private done = new Set<FieldEnt>()

  protected override explore(): void {
    const { map, state } = this.game
    if (!this.way.length) {
      const open = map.ents.filter((ent) => this.game.visible(ent) && !this.done.has(ent))
      const [thing] = state.quov
        ? open.filter(({ kind }) => ORDER.includes(kind)).sort((a, b) => ORDER.indexOf(a.kind) - ORDER.indexOf(b.kind))
        : open.filter((ent) => ent.kind === 'prop' && ent.def.obj === 'quov_machine')
      if (!thing) throw new Error(`Nothing is left to do in ${map.id}`)
      // A portal may have opened under the hero, and an enemy may be stepping onto his tile: he makes room.
      if (!this.goTo([thing]) && !this.goTo(map.marks.s)) throw new Error(`Nothing leads to ${thing.kind} in ${map.id}`)
      // Whatever needs no steps was used. A frame tells until its event is over.
      if (!this.way.length && (thing.kind !== 'quov_frame' || state.quov?.dom.cleared)) this.done.add(thing)
    }
    const [dir] = this.way
    if (dir) this.step(dir)
  }
}

test('the first run leads from the machine to the credits', async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, player, photo } = sitDown('dive')
  const game = new Game({ seed: 1, state: readSaveFile(played)?.auto?.state })
  const { quests } = game.state
  quests.quov_beta = 'enter'
  game.loadMap('vo_office', 'u')
  ui.game = game
  ui.enterField()
  const diver = new Diver(ui, player.habits)
  let shown = ''
  for (let turn = 0; turn < MOST_TURNS && quests.quov_beta !== 'done'; turn++) {
    diver.turn()
    const scene = `${game.state.quov?.d ?? 'office'}-${ui.mode === 'battle' ? 'battle' : (ui.top()?.name ?? game.state.quov?.dom.type ?? '')}`
    if (scene === shown) continue
    shown = scene
    await photo(scene.replaceAll(' ', '-'))
  }
  expect([quests.quov_beta, game.state.quov, game.state.quovPaths, errors.mock.calls]).toEqual([
    'done',
    null,
    ['glaiqua', 'vagren'],
    [],
  ])
})
